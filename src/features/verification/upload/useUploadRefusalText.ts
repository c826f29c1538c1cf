import { useFormatMoment } from '@/core/base/format/useFormatMoment'
import { getRefusalText } from '@/i18n/getRefusalText'
import { useTranslation } from '@/i18n/useTranslation'
import { getReason } from '@/store/helpers/getReason'
import type { UploadVerificationFileError } from '@/store/operations/account'

export const uploadRefusal = { group: 'profile.verifications.uploadVerificationFileErrorReason' } as const

/** Gives the words for a refused document, with the moment from which a new one may be sent. */
export function useUploadRefusalText() {
  const { t } = useTranslation()
  const formatMoment = useFormatMoment()

  return (error: unknown) => {
    const reason = getReason(error)
    const date = formatMoment((Object(error) as UploadVerificationFileError).canUpdateVerificationFileDateAgain)
    return reason === 'CooldownNotPassed' && date
      ? t('profile.verifications.uploadVerificationFileErrorReason.cooldownNotPassedUntil', { date })
      : getRefusalText(reason, uploadRefusal)
  }
}
