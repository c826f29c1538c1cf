import { useRef, useState } from 'react'
import { createLogger } from '@/base/createLogger'
import { config } from '@/brands/config'
import { useCheckinSettings } from '@/common/account/useCheckinSettings'
import { UserAuthenticationWrapper } from '@/common/account/UserAuthenticationWrapper'
import { ErrorStateActions } from '@/common/reads/ErrorStateActions'
import { ReadContent } from '@/common/reads/ReadContent'
import { useProfile } from '@/core/account/useProfile'
import { joinReads } from '@/core/reading/joinReads'
import { useOwnScreen } from '@/core/screens/useOwnScreen'
import { useConfigurationSettingsRead } from '@/core/settings/useConfigurationSettings'
import { ActivityIndicator } from '@/design-system/atoms/ActivityIndicator'
import { useToasts } from '@/design-system/toasts/useToasts'
import { getRefusalText } from '@/i18n/getRefusalText'
import { useTranslation } from '@/i18n/useTranslation'
import { useSaveCheckinVerificationHook, useStartCheckinVerification } from '@/store/api/verifications'
import { getReason } from '@/store/helpers/getReason'
import { LAUNCH_OPTIONS } from '@/store/helpers/launchOptions'
import type { SaveCheckinVerificationRequest } from '@/store/operations/verifications'
import { readCheckinMessage } from './checkMessages'
import { createCheckinPage } from './createCheckinPage'
import { IdentityCheckPage } from './IdentityCheckPage'
import { useCheckOutcome } from './useCheckOutcome'

const logger = createLogger('🪪 Checkin')
const baseUrl = `https://${config.HOSTNAME}/`
const toastId = 'SaveCheckinVerificationToast'

export const CheckinVerificationScreenWithAuthentication = () => (
  <UserAuthenticationWrapper>
    <CheckinVerificationScreen />
  </UserAuthenticationWrapper>
)

/** The check compares the document with what is known of the player, and differs by country. */
function CheckinVerificationScreen() {
  const read = joinReads({ profile: useProfile(), settings: useConfigurationSettingsRead() })
  return (
    <ReadContent read={read} loader={<ActivityIndicator />}>
      {() => <CheckinVerification />}
    </ReadContent>
  )
}

function CheckinVerification() {
  const { t } = useTranslation()
  const { close } = useOwnScreen()
  const { externalId, ...settings } = useCheckinSettings()
  // Another text would begin the check anew.
  const [html] = useState(() => createCheckinPage(settings))
  const start = useStartCheckinVerification({ externalId }, { query: { ...LAUNCH_OPTIONS, staleTime: Infinity } })
  const save = useSaveCheckin(close)
  const hasEnded = useRef(false)

  async function end(result?: Omit<SaveCheckinVerificationRequest, 'id'>) {
    if (hasEnded.current) return
    hasEnded.current = true
    if (result) await save.run({ ...result, id: externalId })
    close()
  }

  function handleMessage(text: string) {
    try {
      const message = readCheckinMessage(text)
      if (message?.type === 'incomplete') {
        const description = t('profile.verifications.identity.checkinVerification.saveCheckinVerificationErrorMessage')
        useToasts.getState().show({ description }, { type: 'error', id: toastId })
      }
      if (message) void end(message.type === 'completed' ? message.result : undefined)
    } catch (error) {
      logger.error('Failed to parse checkin event', error)
    }
  }

  if (start.isError) {
    return (
      <ErrorStateActions
        header={t('profile.verifications.identity.checkinVerification.errorStateHeader')}
        informationText={getRefusalText(getReason(start.error), {
          group: 'profile.verifications.identity.canNotStartCheckinVerificationReason',
          general: 'profile.verifications.identity.canNotStartCheckinVerificationReason.none',
        })}
        goBack={close}
      />
    )
  }
  if (start.isPending || save.isRunning) return <ActivityIndicator />
  return <IdentityCheckPage source={{ html, baseUrl }} onMessage={handleMessage} />
}

function useSaveCheckin(onRefreshed: () => void) {
  const { t } = useTranslation()
  const send = useSaveCheckinVerificationHook()
  return useCheckOutcome<SaveCheckinVerificationRequest>({
    run: data => send(data),
    onRefreshed,
    toastId,
    success: t('profile.verifications.identity.checkinVerification.saveCheckinVerificationSuccessMessage'),
    refusal: {
      general: 'profile.verifications.identity.checkinVerification.saveCheckinVerificationErrorMessage',
    },
  })
}
