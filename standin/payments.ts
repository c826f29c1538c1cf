import { randomUUID } from 'node:crypto'
import type { EDepositStatus, EPaymentMethod, ERegulator } from '@/store/enums'
import type { DepositCredential, DepositPaymentMethod, StartMoneyDepositRequest } from '@/store/records/deposits'
import { addCash } from './addCash'
import { countDeposit } from './limits'
import type { Player } from './players'

export type Deposit = {
  id: string
  request: Pick<StartMoneyDepositRequest, 'amount' | 'paymentMethodId'> & Partial<StartMoneyDepositRequest>
  status: EDepositStatus | 'InProgress'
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

const logo = (name: string, color?: string) => ({
  imageSourcePath: `https://cdn.casinos.example/logo/${encodeURIComponent(name)}.svg${color ? `?color=${encodeURIComponent(color)}` : ''}`,
})

const method = (
  id: string,
  kind: EPaymentMethod,
  name: string,
  more?: Partial<DepositPaymentMethod>,
): DepositPaymentMethod => ({
  id,
  method: kind,
  provider: 'Unknown',
  allowed: true,
  notAllowedReasons: [],
  testUsersOnly: false,
  closedLoopMethod: false,
  lastPaymentMethod: null,
  targetDestination: null,
  isManualDepositMethod: false,
  limits: { minimumDepositAmount: 10, maximumDepositAmount: 5000 },
  depositAmountStep: 5,
  depositAmountSuggestions: [10, 20, 50, 100, 250, 500],
  requiredFields: [],
  logoColorLight: logo(name, '#1d2733'),
  logoColorDark: logo(name),
  ...more,
})

const card = method('card', 'CreditCard', 'Card')
const refused = method('wallet', 'PaysafeCard', 'Prepaid', {
  allowed: false,
  notAllowedReasons: ['ClosedLoopCheck'],
  closedLoopMethod: true,
  lastPaymentMethod: 'CreditCard',
})

/** What players under each licence pay with; the last one is there to be refused. */
export function listDepositMethods(regulator: ERegulator, { payments: { credentials } }: Player) {
  switch (regulator) {
    case 'KSA':
      return [method('ideal', 'IDeal', 'Ideal bank'), card, refused]
    case 'DGOJ':
      return [method('bizum', 'Bizum', 'Phone pay'), card, refused]
    default:
      return [
        method('one-click', 'BCMC-WIP', 'One click', {
          lastDepositCredentials: credentials[0]?.iban,
          canChangeDepositCredentials: true,
        }),
        method('bancontact', 'BCMC', 'Bank card'),
        card,
        refused,
      ]
  }
}

export function startDeposit(player: Player, request: StartMoneyDepositRequest) {
  const { deposits } = player.payments
  const isFirstDeposit = deposits.every(({ status }) => status !== 'Done')
  // Unique over all players: the payment page knows a deposit by its id alone.
  const deposit: Deposit = { id: randomUUID(), request, status: 'InProgress', isFirstDeposit }
  deposits.unshift(deposit)
  return deposit
}

/** How the payment ended; only a deposit that is still in progress can end. */
export function endDeposit(player: Player, deposit: Deposit, status: EDepositStatus) {
  if (deposit.status !== 'InProgress') return
  deposit.status = status
  if (status !== 'Done') return
  const { amount, saveCardDetails } = deposit.request
  addCash(player, amount)
  countDeposit(player, amount)
  player.startup.hasDeposited = true
  if (saveCardDetails && !player.payments.credentials.length)
    player.payments.credentials.push({ iban: 'BE68539007547034', verificationStatus: 'Verified' })
}
