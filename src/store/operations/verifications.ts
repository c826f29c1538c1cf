import type {
  ECanNotStartCheckinVerificationReason,
  ELanguage,
  EPlatformType,
  EVeridasScanState,
  EVerificationStatus,
  EVerificationType,
} from '@/base/enums'
import { postRead, read, write } from '@/store/operation'
import type { UnixSeconds } from '@/store/records/common'

export type VerificationStatusItem = {
  type: EVerificationType
  status: EVerificationStatus
}

export type UserVerifications = {
  /** Absent when no identity document is asked for. */
  identity?: { status: EVerificationStatus; identity?: UserIdentityByRegulator }
  bankAccounts?: BankAccountVerificationEntry[]
  wallets?: WalletVerificationEntry[]
}

/** The verification of a bank account; for payments it is a `BankAccountOverviewItem`. */
export type BankAccountVerificationEntry = {
  bankAccountNumber?: string
  status: EVerificationStatus
  documentCount: number
  hasReachedMaxAmountOfDocuments: boolean
}

export type WalletVerificationEntry = {
  /** Travels whole with the wallet's document. */
  wallet?: { walletId: string; walletEmail: string }
  status: EVerificationStatus
}

/** The identity document, in the record of the player's regulator. */
export type UserIdentityByRegulator = {
  bgcUserIdentity?: { passportNumber?: string; nationalNumberV2?: string; expirationDate?: UnixSeconds }
  dgojUserIdentity?: { nationalNumber?: string; expirationDate?: UnixSeconds }
  ksaUserIdentity?: { identityCardNumber?: string; expirationDate?: UnixSeconds }
}

export type CurrentIdentityVerification = {
  status?: EVerificationStatus
  /** Absent when no identity verification is asked for. */
  identity?: UserIdentityByRegulator
  userVerificationIdentityDocuments?: { documentItems?: { creationDate: UnixSeconds }[] }
}

export type CurrentDomicileVerification = {
  status?: EVerificationStatus
  /** Absent when no address verification is asked for. */
  domicile?: {
    street: string
    houseNumber: string
    box?: string
    postalCode: string
    city: string
    countryCode: string
  }
}

export type CurrentFinancialVerification = {
  status?: EVerificationStatus
}

export type TryVerifyAddressCddnRequest = {
  /** The text "true" after the return from the bank's page; absent on a first attempt. */
  isIdinRetry?: string
  idinCallbackUrl: string
}

export type TryVerifyAddressCddnResult = {
  /** The bank's page. Present but empty: the address did not match. Absent: nothing to do. */
  idinCheckUrl?: string | null
}

export type CanStartCheckinVerificationResult = {
  canStart: boolean
  canNotStartReason?: ECanNotStartCheckinVerificationReason
}

export type StartCheckinVerificationRequest = {
  /** New for every opening of the check; its result is saved under the same id. */
  externalId: string
}

export type SaveCheckinVerificationRequest = {
  id: string
  jwt: string
  resultUrl: string
}

export type CreateVeridasAccessTokenRequest = {
  platformType: EPlatformType
  language: ELanguage
  mobileRedirectionUrl: null
  customThemeStyles: null
  countryOfResidence: string
}

export type VeridasAccessToken = {
  iframeUrl?: string
  validationId?: string
}

export type ProcessVeridasVerificationRequest = {
  validationId: string
}

export type UpdateVeridasAttemptLogStateRequest = {
  validationId: string
  error: string
  state: EVeridasScanState
}

export const verifications = {
  GetVerifications: read('/verifications').answer<UserVerifications>(),
  GetVerificationStatuses: read('/verifications/status').list<VerificationStatusItem>(),
  GetCurrentIdentityVerification: read('/verifications/identity').answer<CurrentIdentityVerification>(),
  GetCurrentDomicileVerification: read('/verifications/address').answer<CurrentDomicileVerification>(),
  GetCurrentFinancialVerification: read('/verifications/financial').answer<CurrentFinancialVerification>(),
  GetVerificationDocuments: read('/verifications/documents').query<Record<string, never>>().answer<unknown>(),
  GetVerificationDocumentById: read('/verifications/documents/{documentId}').answer<unknown>(),
  TryVerifyAddressCddn: write('POST', '/verifications/verify-address-cddn')
    .body<TryVerifyAddressCddnRequest>()
    .answer<TryVerifyAddressCddnResult | ''>(),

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
