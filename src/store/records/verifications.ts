import type {
  ECanNotStartCheckinVerificationReason,
  ELanguage,
  EPlatformType,
  EVerificationStatus,
  EVerificationType,
  EVeridasScanState,
} from '@/store/enums'
import type { UnixSeconds } from './common'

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
  bankAccountNumber: string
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
