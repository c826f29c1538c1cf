/*
 * Builds the verification branch of the English texts by joining seven imported sections with the
 * titles and labels they share. Each section is added under its import name, so a text is reached
 * by a path such as verifications.financial.step1.title. Renaming an import here therefore changes
 * the path of every text inside that section.
 */
import { address } from './address'
import { bankAccount } from './bankAccount'
import { financial } from './financial'
import { identity } from './identity'
import { paymentCredentials } from './paymentCredentials'
import { uploadVerificationFileErrorReason } from './uploadVerificationFileErrorReason'
import { wallet } from './wallet'

/**
 * The "as const" here does not reach into imported objects; a section keeps the types it was
 * declared with, so it needs its own "as const" to have literal types. The singular
 * paymentCredential under verificationType is a label, while the plural paymentCredentials is a
 * whole section, so the two keys are not interchangeable. A {{credentialType}} of "bank account"
 * turns the add title into "Add bank account".
 */
export const verifications = {
  identityListItemTitle: 'Identity',
  uploadIdentityVerificationDocumentsScreenTitle: 'Upload your documents',
  addressListItemTitle: 'Address',
  bankAccountListItemTitle: 'Bank account',
  walletListItemTitle: 'Wallet',
  financialListItemTitle: 'Financial situation',
  paymentCredentialsListItemTitle: 'Payment details',
  addPaymentCredentialActionsScreenTitle: 'Add {{credentialType}}',
  addPaymentCredentialScreenTitle: 'Add {{credentialType}}',
  uploadPaymentCredentialDocumentsScreenTitle: 'Upload your documents',
  paymentCredentialDetailsScreenTitle: 'Your information',
  checkinVerificationScreenTitle: 'Scan identity documents',
  veridasVerificationScreenTitle: 'Scan identity documents',
  microblinkVerificationScreenTitle: 'Scan your document',
  declinedDocumentDescription:
    'There was a problem with your document. Check your e-mail for details and send a new one.',
  verificationType: {
    identity: 'Identity',
    address: 'Address',
    bankAccount: 'Bank account',
    wallet: 'Wallet',
    solvency: 'Solvency',
    financial: 'Financial situation',
    email: 'E-mail address',
    paymentCredential: 'Payment details',
  },
  verificationStatus: {
    unverified: 'Unverified',
    needsVerification: 'Needs verification',
    waitingForApproval: 'Waiting for approval',
    verified: 'Verified',
    declined: 'Declined',
    verifiedByDeposit: 'Verified by deposit',
    verifiedByItsMe: 'Verified by itsme®',
  },
  identity,
  address,
  bankAccount,
  wallet,
  financial,
  paymentCredentials,
  uploadVerificationFileErrorReason,
} as const
