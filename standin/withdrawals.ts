import type { PaymentCredentialItem } from '@/store/operations/payment-credentials'
import type { CancelledBoosterPackMission, CancelledPurchaseKey } from '@/store/operations/promotions'
import type { PendingWithdrawal, StartWithdrawalRequest, WithdrawalMethodInfo } from '@/store/operations/withdrawals'
import type { EPaymentMethod } from '../src/base/enums'
import { addCash } from './addCash'
import { badge } from './payments'
import type { Player } from './players'
import { texts } from './promotions/parts'

const HOUR = 3600
/** How many withdrawals may be on their way at once. */
const MAXIMUM_PENDING = 3
const now = () => Math.floor(Date.now() / 1000)

const pending = (withdrawalId: number, more: Partial<PendingWithdrawal>): PendingWithdrawal => ({
  source: 'Payments',
  withdrawalId,
  amount: 40,
  timestamp: now(),
  destination: 'BankTransfer',
  ...more,
})

/** The money on its way out to a player, where it can go, and what only a withdrawal takes away. */
export const createWithdrawalsState = () => ({
  /** Newest first; the two systems number their own. */
  pending: [
    pending(701, { timestamp: now() - 5 * HOUR }),
    pending(701, { source: 'Casino', amount: 25, timestamp: now() - 20 * HOUR, destination: 'Cash', pinCode: '4821' }),
  ],
  /** Made when first asked for: the banks depend on the country. */
  credentials: undefined as PaymentCredentialItem[] | undefined,
  purchaseKeys: [{ numberOfKeys: 1, shopItemName: 'Cinema tickets' }] as CancelledPurchaseKey[],
  missions: [
    { missionInstanceId: 31, nameTranslations: texts('Play five new slots', 'Speel vijf nieuwe slots') },
  ] as CancelledBoosterPackMission[],
})

const ibans: Record<string, [main: string, second: string]> = {
  BE: ['BE96733012345605', 'BE75063045678951'],
  ES: ['ES8900491234110000123456', 'ES1701824321650000654321'],
  NL: ['NL91ABNA0417164300', 'NL20INGB0001234567'],
}

/** What a player can be paid to; the bank accounts among them are the player's bank accounts. */
export function getCredentials({ withdrawals, profile, identity, email }: Player) {
  const [main, second] = ibans[profile.domicile?.countryCode ?? 'NL']!
  const credential = (id: number, more: Partial<PaymentCredentialItem>): PaymentCredentialItem => ({
    id,
    credentialType: 'BankAccount',
    identifier: second,
    accountHolderName: identity.fullName,
    status: 'Unverified',
    isMain: false,
    ...more,
  })
  withdrawals.credentials ??= [
    credential(501, { identifier: main, status: 'Verified', isMain: true }),
    credential(502, {}),
    credential(503, { credentialType: 'Skrill', identifier: email, status: 'Verified' }),
    credential(504, {
      credentialType: 'CreditCard',
      identifier: '5412 •••• •••• 0042',
      status: 'Declined',
      customDetails: { expDate: '09/28' },
      verificationDocumentCount: 1,
      verificationDocuments: { documentItems: [{ id: 1, fileName: 'card-front.jpg' }] },
    }),
    credential(505, {
      credentialType: 'PayPal',
      identifier: email,
      status: 'WaitingForApproval',
      verificationDocumentCount: 1,
      verificationDocuments: { documentItems: [{ id: 1, fileName: 'paypal-profile.png' }] },
    }),
  ]
  return withdrawals.credentials
}

/** What a player can withdraw by; one of them is there to be refused. */
export function listWithdrawalMethods(player: Player): WithdrawalMethodInfo[] {
  const main = getCredentials(player).find(({ isMain }) => isMain)
  const toBank: Partial<WithdrawalMethodInfo> = {
    destination: main?.identifier,
    canChangeDestination: true,
    requiresCredential: true,
    credentialVerificationRequired: true,
    bankAccountVerificationRequired: true,
  }
  const method = (paymentMethodId: string, more: Partial<WithdrawalMethodInfo>): WithdrawalMethodInfo => ({
    paymentMethodId,
    method: 'BankAccount',
    provider: 'Unknown',
    allowed: true,
    notAllowedReasons: [],
    lastPaymentMethod: 'CreditCard',
    closedLoopMethod: false,
    minimumAmount: 10,
    maximumAmount: 10_000,
    ...more,
  })
  return [
    method('bank', { ...toBank, ...badge('Bank', 'bank', '1b4fd6') }),
    method('instant', {
      ...toBank,
      ...badge('Instant', 'lightning', '0b7a5c'),
      method: 'TrueLayer',
      maximumAmount: 2500,
      maximumInstantAmount: 1000,
      maximumDailyUses: 3,
      dailyUsesLeft: 2,
    }),
    method('casino', {
      ...badge('Casino', 'poker-chip', 'b2541a'),
      method: 'Casino',
      minimumAmount: 20,
      maximumAmount: 2000,
    }),
    method('skrill', {
      ...badge('Skrill', 'wallet', '7a1f5c'),
      method: 'Skrill',
      allowed: false,
      notAllowedReasons: ['ClosedLoopCheck'],
      closedLoopMethod: true,
    }),
    ...(player.startup.isTestUser ? [method('test', { method: 'Mock', testUserOnly: true })] : []),
  ]
}

export const hasMaximumPending = ({ withdrawals }: Player) => withdrawals.pending.length >= MAXIMUM_PENDING

/** The reason for which a withdrawal cannot start, if there is one. */
export function findWithdrawalFault(player: Player, request: StartWithdrawalRequest) {
  const method = listWithdrawalMethods(player).find(
    ({ paymentMethodId }) => paymentMethodId === request.paymentMethodId,
  )
  const credential = getCredentials(player).find(({ id, identifier }) =>
    request.paymentCredentialId ? id === request.paymentCredentialId : identifier === request.bankAccountNumber,
  )
  if (!method) return 'WithdrawalMethodNotFound'
  if (!method.allowed) return 'ClosedLoopCheck'
  if (hasMaximumPending(player)) return 'MaxPendingWithdrawalsReached'
  if (request.amount > (player.balance.withdrawableCash ?? 0)) return 'BalanceInsufficient'
  if (request.amount < method.minimumAmount!) return 'LessThanMinimumAmount'
  if (request.amount > method.maximumAmount!) return 'MoreThanMaximumAmount'
  return method.requiresCredential && credential?.status !== 'Verified' && 'PaymentCredentialNotVerified'
}

const destinations: Record<string, EPaymentMethod> = { instant: 'InstantWithdrawal', casino: 'Cash' }

/** No number is given twice, even once its withdrawal has been cancelled. */
let lastId = 701

export function startWithdrawal(player: Player, { amount, paymentMethodId }: StartWithdrawalRequest) {
  const { withdrawals } = player
  const isCollected = paymentMethodId === 'casino'
  addCash(player, -amount, { type: 'Withdrawal' })
  withdrawals.pending.unshift(
    pending(++lastId, {
      amount,
      destination: destinations[paymentMethodId] ?? 'BankTransfer',
      ...(isCollected && { source: 'Casino', pinCode: '7306' }),
    }),
  )
}

/** Gives the money back; nothing once it has been paid out. */
export function cancelWithdrawal(player: Player, source: string, id: string) {
  const { withdrawals } = player
  const found = withdrawals.pending.find(each => each.source === source && String(each.withdrawalId) === id)
  if (!found) return undefined
  withdrawals.pending = withdrawals.pending.filter(each => each !== found)
  addCash(player, found.amount, { type: 'CancelledWithdrawal' })
  return found
}
