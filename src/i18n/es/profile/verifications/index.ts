import { address } from './address'
import { bankAccount } from './bankAccount'
import { financial } from './financial'
import { identity } from './identity'
import { paymentCredentials } from './paymentCredentials'
import { uploadVerificationFileErrorReason } from './uploadVerificationFileErrorReason'
import { wallet } from './wallet'

export const verifications = {
  identityListItemTitle: 'Identidad',
  uploadIdentityVerificationDocumentsScreenTitle: 'Sube tus documentos',
  addressListItemTitle: 'Dirección',
  bankAccountListItemTitle: 'Cuenta bancaria',
  walletListItemTitle: 'Monedero',
  financialListItemTitle: 'Situación financiera',
  paymentCredentialsListItemTitle: 'Datos de pago',
  addPaymentCredentialActionsScreenTitle: 'Añadir {{credentialType}}',
  addPaymentCredentialScreenTitle: 'Añadir {{credentialType}}',
  uploadPaymentCredentialDocumentsScreenTitle: 'Sube tus documentos',
  paymentCredentialDetailsScreenTitle: 'Tus datos',
  checkinVerificationScreenTitle: 'Escanear documentos',
  veridasVerificationScreenTitle: 'Escanear documentos',
  microblinkVerificationScreenTitle: 'Escanear tu documento',
  declinedDocumentDescription:
    'Ha habido un problema con tu documento. Consulta los detalles en tu correo y envía uno nuevo.',
  verificationType: {
    identity: 'Identidad',
    address: 'Dirección',
    bankAccount: 'Cuenta bancaria',
    wallet: 'Monedero',
    solvency: 'Solvencia',
    financial: 'Situación financiera',
    email: 'Correo electrónico',
    paymentCredential: 'Datos de pago',
  },
  verificationStatus: {
    unverified: 'Sin verificar',
    needsVerification: 'Verificación necesaria',
    waitingForApproval: 'Pendiente de aprobación',
    verified: 'Completada',
    declined: 'Rechazada',
    verifiedByDeposit: 'Completada con un depósito',
    verifiedByItsMe: 'Completada con itsme®',
  },
  identity,
  address,
  bankAccount,
  wallet,
  financial,
  paymentCredentials,
  uploadVerificationFileErrorReason,
}
