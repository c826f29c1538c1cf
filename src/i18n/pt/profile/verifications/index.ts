import { address } from './address'
import { bankAccount } from './bankAccount'
import { financial } from './financial'
import { identity } from './identity'
import { paymentCredentials } from './paymentCredentials'
import { uploadVerificationFileErrorReason } from './uploadVerificationFileErrorReason'
import { wallet } from './wallet'

export const verifications = {
  identityListItemTitle: 'Identidade',
  uploadIdentityVerificationDocumentsScreenTitle: 'Enviar documentos',
  addressListItemTitle: 'Morada',
  bankAccountListItemTitle: 'Conta bancária',
  walletListItemTitle: 'Carteira',
  financialListItemTitle: 'Situação financeira',
  paymentCredentialsListItemTitle: 'Dados de pagamento',
  addPaymentCredentialActionsScreenTitle: 'Adicionar {{credentialType}}',
  addPaymentCredentialScreenTitle: 'Adicionar {{credentialType}}',
  uploadPaymentCredentialDocumentsScreenTitle: 'Enviar documentos',
  paymentCredentialDetailsScreenTitle: 'Os seus dados',
  checkinVerificationScreenTitle: 'Digitalizar documentos',
  veridasVerificationScreenTitle: 'Digitalizar documentos',
  microblinkVerificationScreenTitle: 'Digitalizar documento',
  declinedDocumentDescription:
    'Houve um problema com o seu documento. Consulte os detalhes no seu e-mail e envie um novo.',
  verificationType: {
    identity: 'Identidade',
    address: 'Morada',
    bankAccount: 'Conta bancária',
    wallet: 'Carteira',
    solvency: 'Solvabilidade',
    financial: 'Situação financeira',
    email: 'Endereço de e-mail',
    paymentCredential: 'Dados de pagamento',
  },
  verificationStatus: {
    unverified: 'Por verificar',
    needsVerification: 'Verificação necessária',
    waitingForApproval: 'A aguardar aprovação',
    verified: 'Verificado',
    declined: 'Recusado',
    verifiedByDeposit: 'Verificado por depósito',
    verifiedByItsMe: 'Verificado com itsme®',
  },
  identity,
  address,
  bankAccount,
  wallet,
  financial,
  paymentCredentials,
  uploadVerificationFileErrorReason,
}
