import { address } from './address'
import { bankAccount } from './bankAccount'
import { financial } from './financial'
import { identity } from './identity'
import { paymentCredentials } from './paymentCredentials'
import { uploadVerificationFileErrorReason } from './uploadVerificationFileErrorReason'
import { wallet } from './wallet'

export const verifications = {
  identityListItemTitle: 'Ταυτότητα',
  uploadIdentityVerificationDocumentsScreenTitle: 'Ανέβασε τα έγγραφά σου',
  addressListItemTitle: 'Διεύθυνση',
  bankAccountListItemTitle: 'Τραπεζικός λογαριασμός',
  walletListItemTitle: 'Πορτοφόλι',
  financialListItemTitle: 'Οικονομική κατάσταση',
  paymentCredentialsListItemTitle: 'Στοιχεία πληρωμής',
  addPaymentCredentialActionsScreenTitle: 'Προσθήκη: {{credentialType}}',
  addPaymentCredentialScreenTitle: 'Προσθήκη: {{credentialType}}',
  uploadPaymentCredentialDocumentsScreenTitle: 'Ανέβασε τα έγγραφά σου',
  paymentCredentialDetailsScreenTitle: 'Τα στοιχεία σου',
  checkinVerificationScreenTitle: 'Σάρωση εγγράφων ταυτότητας',
  veridasVerificationScreenTitle: 'Σάρωση εγγράφων ταυτότητας',
  microblinkVerificationScreenTitle: 'Σάρωσε το έγγραφό σου',
  declinedDocumentDescription: 'Υπήρξε πρόβλημα με το έγγραφό σου. Δες τις λεπτομέρειες στο e-mail σου και στείλε νέο.',
  verificationType: {
    identity: 'Ταυτότητα',
    address: 'Διεύθυνση',
    bankAccount: 'Τραπεζικός λογαριασμός',
    wallet: 'Πορτοφόλι',
    solvency: 'Φερεγγυότητα',
    financial: 'Οικονομική κατάσταση',
    email: 'Διεύθυνση email',
    paymentCredential: 'Στοιχεία πληρωμής',
  },
  verificationStatus: {
    unverified: 'Χωρίς επαλήθευση',
    needsVerification: 'Χρειάζεται επαλήθευση',
    waitingForApproval: 'Αναμονή έγκρισης',
    verified: 'Επαληθεύτηκε',
    declined: 'Απορρίφθηκε',
    verifiedByDeposit: 'Επαληθεύτηκε με κατάθεση',
    verifiedByItsMe: 'Επαληθεύτηκε με itsme®',
  },
  identity,
  address,
  bankAccount,
  wallet,
  financial,
  paymentCredentials,
  uploadVerificationFileErrorReason,
}
