/*
 * Names what a player can have verified, how far that has come, which documents can be uploaded
 * and how an upload or scan can fail. A verification type and a file type are different things,
 * even where both lists hold a word such as `BankAccount` or `Wallet`. Uploads for a payment
 * credential have their own error list, and each scanning provider has its own states and errors,
 * so a reason is only meaningful together with the flow that returned it.
 */
import { members } from './members'

export const EVerificationType = members(
  'Address',
  'BankAccount',
  'Email',
  'Financial',
  'Identity',
  'PaymentCredential',
  'Solvency',
  'Wallet',
)
export type EVerificationType = keyof typeof EVerificationType

/**
 * Three members mean verified: `Verified`, `VerifiedByDeposit` and `VerifiedByItsMe`. A test for
 * `Verified` alone would treat players who took one of the other two ways as not done.
 */
export const EVerificationStatus = members(
  'Declined',
  'NeedsVerification',
  'Unverified',
  'Verified',
  'VerifiedByDeposit',
  'VerifiedByItsMe',
  'WaitingForApproval',
)
export type EVerificationStatus = keyof typeof EVerificationStatus

/**
 * Identity papers are split by side and kind, such as `IdFront`, `IdBack` and `Passport`, so one
 * `Identity` verification may involve several file types.
 */
export const EVerificationFileType = members(
  'Domicile',
  'Passport',
  'IdFront',
  'IdBack',
  'IdOther',
  'BankAccount',
  'Wallet',
  'Solvency',
  'Financial',
  'Selfie',
  'ProfilePicture',
  'DrivingLicense',
  'PaymentCredential',
)
export type EVerificationFileType = keyof typeof EVerificationFileType

/**
 * The slash makes bracket access necessary: `EMIMEType['image/png']`.
 */
export const EMIMEType = members('image/png')
export type EMIMEType = keyof typeof EMIMEType

export const EUploadVerificationFileErrorReason = members(
  'None',
  'NoUploadNeeded',
  'CooldownNotPassed',
  'VerificationTypeNotEnabled',
  'UserVerificationStatusInvalid',
  'UploadVerificationFileDataInvalid',
  'VerificationFileTypeNotAllowed',
  'MimeTypeNotAllowed',
  'MaxAmountOfDocumentsReached',
)
export type EUploadVerificationFileErrorReason = keyof typeof EUploadVerificationFileErrorReason

/**
 * Overlaps the general upload errors only in `MimeTypeNotAllowed`. The document limit is
 * `MaxDocumentsReached` here and `MaxAmountOfDocumentsReached` there, so messages cannot be shared
 * by key.
 */
export const EUploadPaymentCredentialVerificationFileBadRequestType = members(
  'ValidationFailed',
  'CredentialNotFound',
  'CredentialWrongUser',
  'MimeTypeNotAllowed',
  'UnsupportedDocumentType',
  'CredentialArchived',
  'UploadNotAllowedForStatus',
  'MaxDocumentsReached',
  'CredentialTypeNotEnabled',
)
export type EUploadPaymentCredentialVerificationFileBadRequestType =
  keyof typeof EUploadPaymentCredentialVerificationFileBadRequestType

export const EIdVerificationProvider = members('checkin', 'microblink', 'veridas')
export type EIdVerificationProvider = keyof typeof EIdVerificationProvider

/** Where a document scan was started. */
export const EIdVerificationSource = members('Verification')
export type EIdVerificationSource = keyof typeof EIdVerificationSource

/**
 * `none` is in lower case here, unlike `None` in the upload errors, and a comparison with the
 * wrong case never matches.
 */
export const ECanNotStartCheckinVerificationReason = members('none')
export type ECanNotStartCheckinVerificationReason = keyof typeof ECanNotStartCheckinVerificationReason

export const EVeridasScanState = members('Failed')
export type EVeridasScanState = keyof typeof EVeridasScanState

export const EVeridasBadRequestType = members('MaxAttemptsReached')
export type EVeridasBadRequestType = keyof typeof EVeridasBadRequestType

export const EMicroblinkSessionStatus = members('Expired')
export type EMicroblinkSessionStatus = keyof typeof EMicroblinkSessionStatus

/**
 * `ManualReview` and `Retry` are neither success nor refusal, so the outcome should not be reduced
 * to accepted or not.
 */
export const EMicroblinkVerificationOutcome = members('Accepted', 'ManualReview', 'Rejected', 'Retry')
export type EMicroblinkVerificationOutcome = keyof typeof EMicroblinkVerificationOutcome

export const EMicroblinkBadRequestType = members('MaxAttemptsReached')
export type EMicroblinkBadRequestType = keyof typeof EMicroblinkBadRequestType

export const EMicroblinkApiMessage = members(
  'EmptyResponse',
  'ExtractionFailure',
  'UncertainFrontImage',
  'InsufficientImageQuality',
  'SingleSideOnly',
  'InsufficientBarcodeQuality',
  'UnclearImage',
  'DocumentTooCloseToEdge',
  'InconclusiveResult',
  'DocumentExpired',
)
export type EMicroblinkApiMessage = keyof typeof EMicroblinkApiMessage

export const EMicroblinkProcessingError = members(
  'Unknown',
  'InvalidIssueCountry',
  'PassportNumberIsNotUnique',
  'PassportNumberMismatch',
  'CountryOfOriginMismatch',
  'IdNumberMismatch',
  'PersonalInfoMismatch',
)
export type EMicroblinkProcessingError = keyof typeof EMicroblinkProcessingError
