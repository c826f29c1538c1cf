import { Note } from '@/design-system/components/Note'
import { getRefusalText } from '@/i18n/getRefusalText'
import { useFormatMoment } from '@/i18n/useFormatMoment'
import { useTranslation } from '@/i18n/useTranslation'
import type { VerificationFileUploadPermission } from '@/store/operations/account'

/** Why no new document can be sent yet, and from when on one can. */
export function CooldownNote({ canNotUploadReason, canUploadAgainDate }: Partial<VerificationFileUploadPermission>) {
  const { t } = useTranslation()
  const date = useFormatMoment()(canUploadAgainDate)
  const reason = getRefusalText(canNotUploadReason, {
    group: 'profile.verifications.financial.reasonNotAllowedToUpload',
  })
  return (
    <Note
      variant="warning"
      title={t('profile.verifications.financial.noteCannotUploadTitle')}
      description={
        date
          ? t('profile.verifications.financial.cannotUploadUntilErrorMessage', { reason, date })
          : t('profile.verifications.financial.cannotUploadErrorMessage', { reason })
      }
    />
  )
}
