import { getRefusalText } from '@/i18n/getRefusalText'
import { useFormatMoment } from '@/i18n/useFormatMoment'
import { getReason } from '@/store/helpers/getReason'
import type { UploadVerificationFileError } from '@/store/operations/account'

export const uploadRefusal = { group: 'profile.verifications.uploadVerificationFileErrorReason' } as const

/** Gives the words for a refused document, with the moment from which a new one may be sent. */
export function useUploadRefusalText() {
  const formatMoment = useFormatMoment()

  return (error: unknown, subject?: string) => {
    const reason = getReason(error)
    const date = formatMoment((Object(error) as UploadVerificationFileError).canUpdateVerificationFileDateAgain)
    const isDated = reason === 'CooldownNotPassed' && !!date
    return getRefusalText(isDated ? 'CooldownNotPassedUntil' : reason, { ...uploadRefusal, values: { date }, subject })
  }
}
