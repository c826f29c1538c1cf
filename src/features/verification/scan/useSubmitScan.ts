import { refreshVerifications } from '@/core/reading/refreshes'
import { useWrite } from '@/core/writing/useWrite'
import { useTranslation } from '@/i18n/useTranslation'
import type { MicroblinkResult } from '@/platform/documentScanner.types'
import { useSubmitMicroblinkVerificationHook } from '@/store/api/microblink'
import type { MicroblinkSubmitAnswer } from '@/store/operations/microblink'
import { isOutage } from '@/store/outage'
import { noteMissingPhoto } from '../identity/missingPhoto'
import { useIdentityLookUp } from '../identity/useIdentityLookUp'
import { resolveSubmitOutcome } from './scanPhases'

const toFormDataBlob = (base64?: string | null) =>
  base64 ? { uri: `data:image/jpeg;base64,${base64}`, type: 'image/jpeg', name: 'image.jpg' } : null

const isAccepted = (answer?: MicroblinkSubmitAnswer) => !!answer && resolveSubmitOutcome(answer).phase === 'accepted'

type Submission = {
  sessionId: string
  result: MicroblinkResult
  countryCode?: string
  /** Called without an answer if the back end has refused the pictures. */
  onAnswer: (answer?: MicroblinkSubmitAnswer) => void
  /** Called if it is unknown whether the pictures have arrived. */
  onLost: () => void
}

/** Sends the pictures of a document. The player is told if it is accepted, even after leaving the scanner. */
export function useSubmitScan() {
  const { t } = useTranslation()
  const submit = useSubmitMicroblinkVerificationHook()
  const { before, find } = useIdentityLookUp()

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
      // The scanner shows a refusal like any other verdict, in a sheet of its own.
      return submit(sessionId, data).then(
        answer => answer ?? {},
        error => {
          if (isOutage(error)) throw error
          return undefined
        },
      )
    },
    lookUp: {
      before,
      find: async (_, state) => (await find(_, state)) && { result: { outcome: 'ManualReview' as const } },
    },
    toastId: 'MicroblinkSuccessToast',
    success: answer =>
      isAccepted(answer)
        ? t('profile.verifications.identity.microblinkVerification.processVerificationSuccessMessage')
        : undefined,
    refresh: refreshVerifications,
    onSuccess(answer, { onAnswer }) {
      // The scan has all sides of the document.
      if (isAccepted(answer)) noteMissingPhoto()
      onAnswer(answer)
    },
    onFailure: (kind, { onAnswer, onLost }) => (kind === 'unknown' ? onLost() : onAnswer()),
  }).run
}
