import { read, write } from '@/store/operation'
import type {
  CreateMicroblinkSessionRequest,
  CreateMicroblinkSessionResult,
  MicroblinkSdkErrorReport,
  MicroblinkSessionDetails,
  MicroblinkSubmitAnswer,
  MicroblinkVerificationSubmission,
} from '@/store/records/microblink'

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
