import { type ReactNode, useState } from 'react'
import { format } from '@/base/format/format'
import { ResourceType } from '@/core/contentful/resourceKeys'
import { useContentfulResourceByCodename } from '@/core/contentful/useContentfulResourceByCodename'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import { getTranslation } from '@/store/helpers/getTranslation'
import type { UserNotification } from '@/store/operations/notifications'
import { JackpotWonModal } from './JackpotWonModal'

type JackpotWonPopupProps = {
  win: Extract<UserNotification, { templateName: 'WonOperatorJackpot' }>['templateArgumentsV2']
  dismiss: () => void
  /** Stands in for an animation that is missing. */
  children: ReactNode
}

export function JackpotWonPopup({ win, dismiss, children }: JackpotWonPopupProps) {
  const { appLanguage } = useAppLanguage()
  const { data: files } = useContentfulResourceByCodename({ codename: ResourceType.Jackpots })
  const [hasFailed, setHasFailed] = useState(false)
  const riveSrc = win && files[`jackpotWonRiveConfigId${win.configId}`]?.asset

  if (!riveSrc || win.amount === undefined || hasFailed) return children
  return (
    <JackpotWonModal
      riveSrc={riveSrc}
      amount={format(win.amount, appLanguage)}
      jackpotName={getTranslation(win.jackpotTranslatableName, appLanguage)}
      dismiss={dismiss}
      onError={() => setHasFailed(true)}
    />
  )
}
