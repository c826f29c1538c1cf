import { useEffect, useEffectEvent } from 'react'
import { useUnistyles } from 'react-native-unistyles'
import { useIsAppOutdated } from '@/core/settings/useIsAppOutdated'
import { translate } from '@/i18n/useTranslation'
import { showAlert } from '@/platform/alert'
import type { AlertRequest } from '@/platform/alert.types'
import { ApkDownloadError } from '@/platform/ApkDownloadError'
import { openAndroidPlayStore, openAppStore } from '@/platform/appUpdate'
import { usePrompt } from './usePrompt'

type Appearance = AlertRequest<string>['appearance']

async function update(appearance: Appearance): Promise<unknown> {
  try {
    return await openAppStore()
  } catch (error) {
    if (!(error instanceof ApkDownloadError)) return undefined
  }
  const answer = await showAlert({
    title: translate('common.updateAlert.downloadFailed.title'),
    message: translate('common.updateAlert.downloadFailed.message'),
    buttons: [
      { key: 'playStore', label: translate('common.updateAlert.downloadFailed.playStoreButton') },
      { key: 'retry', label: translate('common.updateAlert.downloadFailed.retryButton') },
    ],
    appearance,
  })
  if (answer === 'playStore') await openAndroidPlayStore().catch(() => {})
  return answer === 'retry' ? update(appearance) : undefined
}

async function askForUpdate(appearance: Appearance) {
  const answer = await showAlert({
    title: translate('common.updateAlert.title'),
    message: translate('common.updateAlert.message'),
    buttons: [{ key: 'update', label: translate('common.updateAlert.button') }],
    appearance,
  })
  if (answer) await update(appearance)
}

/** Keeps an alert over a version that the back end no longer approves, until the player has updated it. */
export function useUpdateAlert() {
  const isOutdated = useIsAppOutdated()
  const { appearance } = useUnistyles().theme
  const ask = useEffectEvent(() => askForUpdate(appearance))
  // This prompt never opens. It only holds back other prompts, which would open unseen beneath the alert.
  usePrompt('update', isOutdated, () => {}, Infinity)

  useEffect(() => {
    let isDue = isOutdated
    const insist = async () => {
      // In development React runs the effect twice at once; only the second run goes on.
      await undefined
      while (isDue) await ask()
    }
    void insist()
    return () => {
      isDue = false
    }
  }, [isOutdated])
}
