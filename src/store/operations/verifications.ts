import { postRead, read, write } from '@/store/operation'
import type {
  CanStartCheckinVerificationResult,
  CreateVeridasAccessTokenRequest,
  CurrentDomicileVerification,
  CurrentFinancialVerification,
  CurrentIdentityVerification,
  ProcessVeridasVerificationRequest,
  SaveCheckinVerificationRequest,
  StartCheckinVerificationRequest,
  TryVerifyAddressCddnRequest,
  TryVerifyAddressCddnResult,
  UpdateVeridasAttemptLogStateRequest,
  UserVerifications,
  VeridasAccessToken,
  VerificationStatusItem,
} from '@/store/records/verifications'

export const verifications = {
  GetVerifications: read('/verifications').answer<UserVerifications>(),
  GetVerificationStatuses: read('/verifications/status').answer<VerificationStatusItem[]>(),
  GetCurrentIdentityVerification: read('/verifications/identity').answer<CurrentIdentityVerification>(),
  GetCurrentDomicileVerification: read('/verifications/address').answer<CurrentDomicileVerification>(),
  GetCurrentFinancialVerification: read('/verifications/financial').answer<CurrentFinancialVerification>(),
  GetVerificationDocuments: read('/verifications/documents').query<Record<string, never>>().answer<unknown>(),
  GetVerificationDocumentById: read('/verifications/documents/{documentId}').answer<unknown>(),
  TryVerifyAddressCddn: write('POST', '/verifications/verify-address-cddn')
    .body<TryVerifyAddressCddnRequest>()
    .answer<TryVerifyAddressCddnResult>(),

  CanStartCheckinVerification: read('/verifications/checkin/can-start').answer<CanStartCheckinVerificationResult>(),
  StartCheckinVerification: postRead('/verifications/checkin/start')
    .body<StartCheckinVerificationRequest>()
    .answer<unknown>(),
  SaveCheckinVerification: write('POST', '/verifications/checkin').body<SaveCheckinVerificationRequest>(),
  CanStartCheckinVerificationForRegistration: write('POST', '/verifications/checkin/can-start/registration')
    .body<object>()
    .answer<unknown>(),
  StartCheckinVerificationForRegistration: write('POST', '/verifications/checkin/start/registration')
    .body<object>()
    .answer<unknown>(),

  CreateVeridasAccessTokenForVerification: postRead('/verifications/veridas/token/verification')
    .body<CreateVeridasAccessTokenRequest>()
    .answer<VeridasAccessToken>(),
  ProcessVeridasVerificationForVerification: write(
    'POST',
    '/verifications/veridas/process/verification',
  ).body<ProcessVeridasVerificationRequest>(),
  UpdateVeridasAttemptLogState: write(
    'PUT',
    '/verifications/veridas/attemptLogState',
  ).body<UpdateVeridasAttemptLogStateRequest>(),
  CreateVeridasAccessTokenForRegistration: write('POST', '/verifications/veridas/token/registration')
    .body<object>()
    .answer<unknown>(),
  GetExistingVeridasAccessTokenForQr: write('POST', '/verifications/veridas/token/qr').body<object>().answer<unknown>(),
  ProcessVeridasVerificationForRegistration: write('POST', '/verifications/veridas/process/registration')
    .body<object>()
    .answer<unknown>(),
  SaveVeridasPostMessageError: write('PUT', '/verifications/veridas/savePostMessageError')
    .body<object>()
    .answer<unknown>(),
  GetVeridasScanStatus: read('/verifications/veridas/scanning-status').query<Record<string, never>>().answer<unknown>(),
}
