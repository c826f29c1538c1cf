import { useZendeskMessaging } from '@/common/support/useZendeskMessaging'
import { useTranslation } from '@/i18n/useTranslation'
import { DepositNote } from './DepositNote'

/** Says that this player can't deposit now, with the way to support while its chat is there. */
export function DepositNotAllowedNote() {
  const { t } = useTranslation()
  const { isInitialized, openZendeskMessagingView } = useZendeskMessaging()
  return (
    <DepositNote
      variant="error"
      description={t('profile.deposit.depositNotAllowedNoteDescription')}
      button={isInitialized ? t('profile.deposit.depositNotAllowedNoteButton') : undefined}
      onPress={openZendeskMessagingView}
    />
  )
}
