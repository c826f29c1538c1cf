import { refreshVerifications } from '@/core/reading/refreshes'
import { useWrite } from '@/core/writing/useWrite'
import { useTranslation } from '@/i18n/useTranslation'
import type { MicroblinkResult } from '@/platform/documentScanner.types'
import { useSubmitMicroblinkVerificationHook } from '@/store/api/microblink'
import type { MicroblinkSubmitAnswer } from '@/store/operations/microblink'
import { resolveSubmitOutcome } from './scanPhases'

const toFormDataBlob = (base64?: string | null) =>
  base64 ? { uri: `data:image/jpeg;base64,${base64}`, type: 'image/jpeg', name: 'image.jpg' } : null

type Submission = {
  sessionId: string
  result: MicroblinkResult
  countryCode?: string
  /** Without an answer where the pictures did not arrive. */
  onAnswer: (answer?: MicroblinkSubmitAnswer) => void
}

/** Sends the pictures of a document. That it was accepted the player learns also after leaving the scanner. */
export function useSubmitScan() {
  const { t } = useTranslation()
  const submit = useSubmitMicroblinkVerificationHook()

  return useWrite({
    changes: ['identity'],
    getPart: ({ sessionId }: Submission) => sessionId,
    async run({ sessionId, result, countryCode = '' }: Submission) {
      const data = {
        imageFront: toFormDataBlob(result.firstInputImage),
        imageBack: toFormDataBlob(result.secondInputImage),
        imageBarcode: toFormDataBlob(result.barcodeImage),
        captureSessionId: '',
        countryCode,
      }
      // The scanner shows a failure like any other verdict, in a sheet of its own.
      return submit(sessionId, data).then(
        answer => answer ?? {},
        () => undefined,
      )
    },
    toastId: 'MicroblinkSuccessToast',
    success: answer =>
      answer && resolveSubmitOutcome(answer).phase === 'accepted'
        ? t('profile.verifications.identity.microblinkVerification.processVerificationSuccessMessage')
        : undefined,
    refresh: refreshVerifications,
    onSuccess: (answer, { onAnswer }) => onAnswer(answer),
  }).run
}
