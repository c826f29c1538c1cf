import { randomInt, randomUUID } from 'node:crypto'
import type { DepositCredential, DepositPaymentMethod, StartMoneyDepositRequest } from '@/store/operations/deposits'
import type { EDepositStatus, EPaymentMethod, ERegulator } from '../src/base/enums'
import { addCash } from './addCash'
import { countDeposit } from './limits'
import type { Player } from './players'
import { creditDepositBonus } from './promotions/playthroughBonuses'

/** How long a bank takes until a payment counts. */
const PROCESSING_MS = 1500

export type Deposit = {
  id: string
  request: Pick<StartMoneyDepositRequest, 'amount' | 'paymentMethodId'> & Partial<StartMoneyDepositRequest>
  status: EDepositStatus | 'InProgress'
  /** The payment page is done, and the bank at work. */
  isEnding?: boolean
  isFirstDeposit: boolean
}

const firstDeposit = (): Deposit => ({
  id: randomUUID(),
  request: { amount: 20, paymentMethodId: 'card' },
  status: 'Done',
  isFirstDeposit: true,
})

export const createPaymentsState = (hasDeposited = true) => ({
  /** Newest first. */
  deposits: hasDeposited ? [firstDeposit()] : [],
  /** The saved accounts of the one-click method. */
  credentials: [] as DepositCredential[],
})

/** The badge of a method, which shows on any ground. */
export const badge = (name: string, icon: string, color: string) => {
  const logo = { imageSourcePath: `https://pay.casinos.example/badge/${color}/${icon}/${encodeURIComponent(name)}.svg` }
  return { logoColorLight: logo, logoColorDark: logo }
}

const method = (id: string, kind: EPaymentMethod, more?: Partial<DepositPaymentMethod>): DepositPaymentMethod => ({
  id,
  method: kind,
  provider: 'Unknown',
  allowed: true,
  notAllowedReasons: [],
  testUsersOnly: false,
  closedLoopMethod: false,
  lastPaymentMethod: undefined,
  targetDestination: undefined,
  isManualDepositMethod: false,
  limits: { minimumDepositAmount: 10, maximumDepositAmount: 5000 },
  depositAmountStep: 5,
  depositAmountSuggestions: [10, 20, 50, 100, 250, 500],
  requiredFields: [],
  ...more,
})

const card = method('card', 'CreditCard', badge('Card', 'credit-card', '1b4fd6'))
const everywhere = [
  card,
  method('google-pay', 'GooglePay', { limits: undefined, depositAmountSuggestions: undefined }),
  method('voucher', 'Voucher', {
    ...badge('Voucher', 'ticket', 'b2541a'),
    requiredFields: ['WalletId', 'Code'],
    depositAmountSuggestions: [],
    limits: { minimumDepositAmount: 5, maximumDepositAmount: 100 },
  }),
  method('prepaid', 'PaysafeCard', {
    ...badge('Prepaid', 'barcode', '0b7a5c'),
    allowed: false,
    notAllowedReasons: ['ClosedLoopCheck'],
    closedLoopMethod: true,
    lastPaymentMethod: 'CreditCard',
  }),
]
const testPayment = method('test', 'Mock', { testUsersOnly: true })

/** The method that players under each licence like best. */
function getFavourites(regulator: ERegulator, { payments: { credentials } }: Player) {
  if (regulator === 'KSA') return [method('ideal', 'IDeal', badge('iDEAL', 'bank', 'c4006a'))]
  if (regulator === 'DGOJ') return [method('bizum', 'Bizum', badge('Bizum', 'device-mobile', '00797a'))]
  return [
    method('one-click', 'BCMC-WIP', {
      ...badge('One click', 'lightning', '0a4b8f'),
      lastDepositCredentials: credentials[0]?.iban,
      canChangeDepositCredentials: true,
    }),
    method('bancontact', 'BCMC', badge('Bancontact', 'cardholder', '0a4b8f')),
  ]
}

/** What a player can pay with; one of them is there to be refused. */
export const listDepositMethods = (regulator: ERegulator, player: Player) => [
  ...getFavourites(regulator, player),
  ...everywhere,
  ...(player.startup.isTestUser ? [testPayment] : []),
]

export function startDeposit(player: Player, request: StartMoneyDepositRequest) {
  const { deposits } = player.payments
  const isFirstDeposit = deposits.every(({ status }) => status !== 'Done')
  // Unique over all players: the payment page knows a deposit by its id alone.
  const deposit: Deposit = { id: String(randomInt(2 ** 40)), request, status: 'InProgress', isFirstDeposit }
  deposits.unshift(deposit)
  return deposit
}

function book(player: Player, { request: { amount, saveCardDetails, depositBonusId } }: Deposit) {
  addCash(player, amount, { type: 'Deposit' })
  creditDepositBonus(player, depositBonusId, amount)
  countDeposit(player, amount)
  player.startup.hasDeposited = true
  if (!saveCardDetails || player.payments.credentials.length) return
  player.payments.credentials.push(
    { iban: 'BE71096123456769', verificationStatus: 'Verified' },
    { iban: 'BE68539007547034', verificationStatus: 'Unverified' },
  )
}

/** How the payment ended; only a deposit that is still in progress can end, and the bank takes a moment. */
export function endDeposit(player: Player, deposit: Deposit, status: EDepositStatus) {
  if (deposit.status !== 'InProgress' || deposit.isEnding) return
  deposit.isEnding = true
  const settle = () => {
    deposit.status = status
    if (status === 'Done') book(player, deposit)
  }
  setTimeout(settle, PROCESSING_MS).unref()
}
