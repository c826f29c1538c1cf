import { useQueryClient } from '@tanstack/react-query'
import { refreshVerifications } from '@/core/reading/refreshes'
import { holdLogin } from '@/core/session/login'
import { useToasts } from '@/design-system/toasts/useToasts'
import { useTranslation } from '@/i18n/useTranslation'
import type { MicroblinkResult } from '@/platform/documentScanner.types'
import { useSubmitMicroblinkVerification } from '@/store/api/microblink'
import type { MicroblinkSubmitAnswer } from '@/store/records/microblink'
import { resolveSubmitOutcome } from './scanPhases'

const toFormDataBlob = (base64?: string | null) =>
  base64 ? { uri: `data:image/jpeg;base64,${base64}`, type: 'image/jpeg', name: 'image.jpg' } : null

type Submission = {
  sessionId: string
  result: MicroblinkResult
  countryCode?: string
  onAnswer: (answer: MicroblinkSubmitAnswer) => void
}

/** Sends the pictures of a document. That it was accepted the player learns also after leaving the scanner. */
export function useSubmitScan() {
  const { t } = useTranslation()
  const client = useQueryClient()
  const { mutateAsync } = useSubmitMicroblinkVerification()

  return async function submitScan({ sessionId, result, countryCode = '', onAnswer }: Submission) {
    const isSameLogin = holdLogin()
    const data = {
      imageFront: toFormDataBlob(result.firstInputImage),
      imageBack: toFormDataBlob(result.secondInputImage),
      imageBarcode: toFormDataBlob(result.barcodeImage),
      captureSessionId: '',
      countryCode,
    }
    const answer = (await mutateAsync({ sessionId, data })) ?? {}
    const isAccepted = resolveSubmitOutcome(answer).phase === 'accepted' && isSameLogin()
    if (isAccepted) {
      const description = t('profile.verifications.identity.microblinkVerification.processVerificationSuccessMessage')
      useToasts.getState().show({ description }, { type: 'success', id: 'MicroblinkSuccessToast' })
    }
    onAnswer(answer)
    if (isAccepted) void refreshVerifications(client)
  }
}
