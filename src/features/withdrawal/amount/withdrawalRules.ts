import { floorToCents } from '@/base/format/number'
import { isSameIban } from '@/common/account/bankAccountRules'
import { isVerified } from '@/store/helpers/isVerified'
import type { BankAccountOverviewItem } from '@/store/operations/bank-accounts'
import type { CasinoLocation } from '@/store/operations/casinos'
import type { PaymentSettings } from '@/store/operations/configuration'
import type { PaymentCredentialItem } from '@/store/operations/payment-credentials'
import type { StartWithdrawalRequest, WithdrawalInfoV2 } from '@/store/operations/withdrawals'
import type { WithdrawalMethod } from '../methods/findMethod'

export type WithdrawalFormValues = Partial<Omit<StartWithdrawalRequest, 'paymentMethodId'>>

/** What the money can go to; null for a list that the method does not ask for. */
export type Destinations = {
  accounts: BankAccountOverviewItem[] | null
  credentials: PaymentCredentialItem[] | null
  casinos: CasinoLocation[] | null
}

/** What tells the destinations apart. */
export const listDestinations = ({ accounts, credentials, casinos }: Destinations) => [
  accounts?.map(({ iban }) => iban),
  credentials?.map(({ id }) => id),
  casinos?.map(({ casinoId }) => casinoId),
]

/** Says for each list of destinations whether the player has to choose one from it. */
export const getAskedDestinations = (
  { method, requiresCredential = false }: WithdrawalMethod,
  { paymentCredentialsEnabled = false }: PaymentSettings = {},
) => ({
  accounts: !paymentCredentialsEnabled && (method === 'BankAccount' || method === 'TrueLayer'),
  credentials: paymentCredentialsEnabled && requiresCredential,
  casinos: method === 'Casino',
})

/** The accounts to choose from. If the method allows no choice, only its own account, if the player still has it. */
export const listAccounts = (
  accounts: BankAccountOverviewItem[],
  { destination, canChangeDestination }: WithdrawalMethod,
) => (destination && !canChangeDestination ? accounts.filter(({ iban }) => isSameIban(iban, destination)) : accounts)

const findAccount = (accounts: BankAccountOverviewItem[], { destination = '' }: WithdrawalMethod) =>
  accounts.find(({ iban }) => isSameIban(iban, destination)) ??
  accounts.find(({ defaultAccount }) => defaultAccount) ??
  accounts[0]

/** Some methods only pay to a credential that they were paid from before. */
export const isUsable = ({ requiresMethodSpecificCredential, hasMethodSpecificCredential }: PaymentCredentialItem) =>
  !requiresMethodSpecificCredential || !!hasMethodSpecificCredential

const findCredential = (credentials: PaymentCredentialItem[]) =>
  credentials.find(credential => isUsable(credential) && isVerified(credential.status)) ??
  credentials.find(isUsable) ??
  credentials.find(({ status }) => isVerified(status)) ??
  credentials[0]

/** What is chosen before the player chooses. */
export const getUsualDestination = (
  method: WithdrawalMethod,
  { accounts, credentials, casinos }: Destinations,
): WithdrawalFormValues => ({
  bankAccountNumber: accounts ? findAccount(listAccounts(accounts, method), method)?.iban : undefined,
  paymentCredentialId: credentials ? findCredential(credentials)?.id : undefined,
  casinoId: casinos?.[0]?.casinoId,
})

/** Which destinations are still to be chosen. One that has left its list meanwhile is not sent: the player no longer sees it. */
export const getMissingDestinations = (
  { bankAccountNumber, casinoId }: WithdrawalFormValues,
  method: WithdrawalMethod,
  { accounts, casinos }: Destinations,
) => ({
  bankAccountNumber: !!accounts && !listAccounts(accounts, method).some(({ iban }) => iban === bankAccountNumber),
  casinoId: !!casinos && !casinos.some(casino => casino.casinoId === casinoId),
})

/** What a credential still lacks before this method pays to it, named as the texts about it are. */
export function findCredentialFault(
  { credentialVerificationRequired, requiresMethodSpecificCredential }: WithdrawalMethod,
  credential?: PaymentCredentialItem,
) {
  // Without a credential the form can't be sent.
  if (credential && !credentialVerificationRequired) return undefined
  if (requiresMethodSpecificCredential && !credential?.hasMethodSpecificCredential)
    return 'methodSpecificCredentialRequired'
  if (!credential) return 'noPaymentCredentials'
  return isVerified(credential.status) ? undefined : 'credentialVerificationRequired'
}

/** Whether the player must prove an account before this method pays to it. */
export const needsProof = ({ bankAccountVerificationRequired }: WithdrawalMethod, account?: BankAccountOverviewItem) =>
  !!bankAccountVerificationRequired && !!account && !isVerified(account.status)

/** Why the back end would refuse any withdrawal by this method, as far as it has said so. */
export function findKnownRefusal(
  { emailNeedsVerification, maxPendingWithdrawalsReached }: WithdrawalInfoV2 = {},
  { allowed, notAllowedReasons }: WithdrawalMethod,
) {
  if (emailNeedsVerification) return 'EmailNotVerified'
  if (maxPendingWithdrawalsReached) return 'MaxPendingWithdrawalsReached'
  return allowed === false ? (notAllowedReasons?.[0] ?? 'WithdrawalMethodNotAllowed') : undefined
}

/** What is sent. Where the player can choose no bank account, the one that the method names goes along. */
export const createWithdrawalRequest = (
  paymentMethodId: string,
  { amount = 0, ...chosen }: WithdrawalFormValues,
  { destination, canChangeDestination }: WithdrawalMethod,
  { accounts }: Destinations,
): StartWithdrawalRequest => ({
  ...chosen,
  ...(destination && !(accounts && canChangeDestination) && { bankAccountNumber: destination }),
  amount,
  paymentMethodId,
})

/** The first rule that an amount breaks, with its bound in euro. */
export function checkWithdrawalAmount(
  amount: number | undefined,
  { minimumAmount = 0, maximumAmount = Infinity }: WithdrawalMethod,
  withdrawableCash = Infinity,
) {
  if (!amount) return { rule: 'required' } as const
  const balance = floorToCents(withdrawableCash)
  if (amount > balance) return { rule: 'balance', bound: balance } as const
  if (amount < minimumAmount) return { rule: 'minAmount', bound: minimumAmount } as const
  if (amount > maximumAmount) return { rule: 'maxAmount', bound: maximumAmount } as const
  return undefined
}
