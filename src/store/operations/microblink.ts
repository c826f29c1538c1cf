import type {
  EIdVerificationSource,
  EMicroblinkApiMessage,
  EMicroblinkProcessingError,
  EMicroblinkSessionStatus,
  EMicroblinkVerificationOutcome,
} from '@/base/enums'
import { read, write } from '@/store/operation'
import type { FilePart } from '@/store/toFormData'

export type CreateMicroblinkSessionRequest = {
  email: string | null
  source: EIdVerificationSource
  /** Empty when the scanner does not know the player's country. */
  countryCode: string
}

export type CreateMicroblinkSessionResult = {
  sessionId: string
}

export type MicroblinkSessionDetails = {
  status: EMicroblinkSessionStatus | (string & {})
}

/** The parts travel in this order; pictures that are null are left out. */
export type MicroblinkVerificationSubmission = {
  imageFront: FilePart | null
  imageBack: FilePart | null
  imageBarcode: FilePart | null
  captureSessionId: string
  countryCode: string
}

export type MicroblinkSubmitAnswer = {
  /** Absent: the submission failed. */
  result?: MicroblinkVerificationResult
}

export type MicroblinkVerificationResult = {
  outcome: EMicroblinkVerificationOutcome | (string & {})
  processingError?: EMicroblinkProcessingError | (string & {})
  apiMessages?: (EMicroblinkApiMessage | (string & {}))[]
}

export type MicroblinkSdkErrorReport = {
  /** The scanner's code, a colon, a blank and its message. */
  error: string
}

export const microblink = {
  CreateMicroblinkSession: write('POST', '/microblink/sessions')
    .body<CreateMicroblinkSessionRequest>()
    .answer<CreateMicroblinkSessionResult>(),
  GetActiveMicroblinkSession: read('/microblink/sessions/active').query<Record<string, never>>().answer<unknown>(),
  GetMicroblinkSessionDetails: read('/microblink/sessions/{sessionId}').answer<MicroblinkSessionDetails>(),
  InitialiseMicroblinkSession: write('POST', '/microblink/sessions/{sessionId}/init'),
  CancelMicroblinkSession: write('POST', '/microblink/sessions/{sessionId}/cancel'),
  SubmitMicroblinkVerification: write('POST', '/microblink/sessions/{sessionId}/submit')
    .form<MicroblinkVerificationSubmission>()
    .answer<MicroblinkSubmitAnswer>(),
  LogMicroblinkSdkError: write('POST', '/microblink/sessions/{sessionId}/sdk-errors').body<MicroblinkSdkErrorReport>(),
}
