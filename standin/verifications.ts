import type { VerificationFile } from '@/store/operations/account'
import type { PaymentCredentialActionOverview, PaymentCredentialItem } from '@/store/operations/payment-credentials'
import type { UserIdentityByRegulator, WalletVerificationEntry } from '@/store/operations/verifications'
import type {
  EPaymentCredentialActions,
  EPaymentCredentialType,
  ERegulator,
  EUploadVerificationFileErrorReason,
  EVerificationStatus,
  EVerificationType,
} from '../src/base/enums'
import type { Player } from './players'
import { getCredentials } from './withdrawals'

/** How far a player is verified; the state of accounts and cards stands with them. */
export const createVerificationsState = () => ({
  identity: undefined as EVerificationStatus | undefined,
  /** When each identity document was sent, in Unix seconds, the last one first. */
  identityDocuments: [] as number[],
  /** "yyyy-MM-dd" */
  identityExpiresOn: '2029-05-31',
  /** The checks begun at the providers' own pages, in order. */
  identityChecks: [] as string[],
  /** The sessions of the document scanner, in order; times in milliseconds. */
  scans: [] as { id: string; expiresAt: number }[],
  address: 'NeedsVerification' as EVerificationStatus,
  financial: 'Unverified' as EVerificationStatus,
  /** Made when first asked for: they bear the player's address. */
  wallets: undefined as WalletVerificationEntry[] | undefined,
})

const isSettled = (status: EVerificationStatus) => /^(Verified|WaitingForApproval)/.test(status)

export const getIdentityStatus = ({ verifications, startup, notifications }: Player) =>
  (verifications.identity ??=
    startup.verificationAttentionRequired?.includes('Identity') ||
    notifications.some(({ templateName }) => templateName === 'UserIdentityVerificationNeeded')
      ? 'NeedsVerification'
      : 'Verified')

/** Takes what a player sent to prove the identity: photos or a scan. It is then looked at, unless the verdict is there. */
export function takeIdentity({ verifications }: Player, status: EVerificationStatus = 'WaitingForApproval') {
  verifications.identity = status
  verifications.identityDocuments.unshift(Math.floor(Date.now() / 1000))
}

/** The identity document, in the record of the brand's regulator. */
export function getIdentity({ identity, verifications }: Player, regulator?: ERegulator): UserIdentityByRegulator {
  const expirationDate = Date.parse(verifications.identityExpiresOn) / 1000
  const { personalNumber } = identity
  switch (regulator) {
    case 'KSA':
      return { ksaUserIdentity: { identityCardNumber: personalNumber, expirationDate } }
    case 'DGOJ':
      return { dgojUserIdentity: { nationalNumber: personalNumber, expirationDate } }
    default:
      return { bgcUserIdentity: { nationalNumberV2: personalNumber, expirationDate } }
  }
}

export const getWallets = ({ verifications, email }: Player) =>
  (verifications.wallets ??= [
    { wallet: { walletId: 'wallet-1', walletEmail: email }, status: 'NeedsVerification' },
    { wallet: { walletId: 'wallet-2', walletEmail: `home.${email}` }, status: 'Verified' },
  ])

const actions = (
  credentialType: EPaymentCredentialType,
  identifierType: PaymentCredentialActionOverview['identifierType'],
  nbOfAllowedDocuments: number,
  ...more: EPaymentCredentialActions[]
): PaymentCredentialActionOverview => ({
  credentialType,
  identifierType,
  nbOfAllowedDocuments,
  allowedActions: [...more, 'UploadDocuments', 'ArchivePaymentCredential'],
})

/** What players may do with their means of payment. */
export const credentialActions = [
  actions('BankAccount', 'Iban', 3, 'AutomaticSystemVerification', 'AddPaymentCredential', 'SetMainPaymentCredential'),
  actions('CreditCard', 'CardNumber', 2),
  actions('PayPal', 'WalletEmail', 1, 'AddPaymentCredential'),
  actions('Skrill', 'WalletEmail', 1),
]

export const getAllowedDocuments = ({ credentialType }: PaymentCredentialItem) =>
  credentialActions.find(actions => actions.credentialType === credentialType)?.nbOfAllowedDocuments ?? 0

export const findBankAccount = (player: Player, iban?: string) =>
  getCredentials(player).find(
    ({ credentialType, identifier }) => credentialType === 'BankAccount' && identifier === iban,
  )

/** Puts one more document to a credential, which is then looked at. */
export function addDocument(credential: PaymentCredentialItem, fileName: string) {
  const documentItems = credential.verificationDocuments?.documentItems ?? []
  const count = (credential.verificationDocumentCount ?? 0) + 1
  credential.verificationDocumentCount = count
  credential.verificationDocuments = { documentItems: [...documentItems, { id: count, fileName }] }
  credential.status = 'WaitingForApproval'
}

type Reason = EUploadVerificationFileErrorReason

/** Takes a document that proves something of a player; the answer is why not, if it is refused. */
export function takeDocument(
  player: Player,
  { fileType, file, bankAccount, wallet }: VerificationFile,
): Reason | undefined {
  if (!file.content) return 'UploadVerificationFileDataInvalid'
  if (!/^image\/|^application\/pdf$/.test(file.mimeType)) return 'MimeTypeNotAllowed'
  const { verifications } = player
  switch (fileType) {
    case 'IdFront':
    case 'IdBack':
      takeIdentity(player)
      return undefined
    case 'Domicile':
    case 'Financial': {
      const type = fileType === 'Domicile' ? 'address' : 'financial'
      if (isSettled(verifications[type])) return 'NoUploadNeeded'
      verifications[type] = 'WaitingForApproval'
      return undefined
    }
    case 'BankAccount': {
      const account = findBankAccount(player, bankAccount)
      if (!account) return 'UserVerificationStatusInvalid'
      if ((account.verificationDocumentCount ?? 0) >= getAllowedDocuments(account)) return 'MaxAmountOfDocumentsReached'
      addDocument(account, file.name)
      return undefined
    }
    case 'Wallet': {
      const found = getWallets(player).find(entry => entry.wallet?.walletId === wallet?.walletId)
      if (!found || isSettled(found.status)) return 'UserVerificationStatusInvalid'
      found.status = 'WaitingForApproval'
      return undefined
    }
    default:
      return 'VerificationFileTypeNotAllowed'
  }
}

const bySeverity: EVerificationStatus[] = [
  'Declined',
  'NeedsVerification',
  'Unverified',
  'WaitingForApproval',
  'Verified',
]

/** The status of several accounts together: that of the most urgent one. */
const summarize = (statuses: EVerificationStatus[]) => bySeverity.find(status => statuses.includes(status))

/** In no order, as the back end has them. */
export function listStatuses(player: Player) {
  const credentials = getCredentials(player)
  const accounts = credentials.filter(({ credentialType }) => credentialType === 'BankAccount')
  const statuses: Partial<Record<EVerificationType, EVerificationStatus>> = {
    PaymentCredential: summarize(credentials.map(({ status }) => status)),
    Email: player.profile.emailIsVerified ? 'Verified' : 'NeedsVerification',
    Wallet: summarize(getWallets(player).map(({ status }) => status)),
    Financial: player.regulator === 'KSA' ? player.verifications.financial : undefined,
    BankAccount: summarize(accounts.map(({ status }) => status)),
    Address: player.verifications.address,
    Identity: getIdentityStatus(player),
  }
  return Object.entries(statuses).flatMap(([type, status]) =>
    status ? [{ type: type as EVerificationType, status }] : [],
  )
}
