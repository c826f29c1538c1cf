import { useZendeskMessaging } from '@/common/support/useZendeskMessaging'
import { useAnnouncement } from '@/design-system/hooks/useAnnouncement'
import { useTranslation } from '@/i18n/useTranslation'
import { DepositNote } from './DepositNote'

/** Says that this player can't deposit now, with the way to support while its chat is there. */
export function DepositNotAllowedNote() {
  const { t } = useTranslation()
  const { isInitialized, openZendeskMessagingView } = useZendeskMessaging()
  const description = t('profile.deposit.depositNotAllowedNoteDescription')
  useAnnouncement(description)
  return (
    <DepositNote
      variant="error"
      description={description}
      button={isInitialized ? t('profile.deposit.depositNotAllowedNoteButton') : undefined}
      onPress={openZendeskMessagingView}
    />
  )
}
