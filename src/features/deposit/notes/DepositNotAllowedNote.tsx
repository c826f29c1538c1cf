import { SupportNote } from '@/common/support/SupportNote'
import { useTranslation } from '@/i18n/useTranslation'

/** Says that this player can't deposit now. */
export function DepositNotAllowedNote() {
  const { t } = useTranslation()
  return <SupportNote description={t('profile.deposit.depositNotAllowedNoteDescription')} />
}
