import { getNow } from '@/base/time/clock'
import { isNewer, type Past } from '@/common/payments/useTransactions'
import { useBonusStore } from '@/core/preferences/useBonusStore'
import { playerNotes } from '@/core/session/playerNotes'
import type { TransactionHistoryItem } from '@/store/operations/transactions'

/** A deposit from when it is sent until the player has heard how it ended. */
export type Payment = {
  /** Names it, in milliseconds. */
  startedAt: number
  amount: number
  /** The bonus that it carries. */
  depositBonusId?: number
  past: Past
  /** Of one without an answer, when it was last known to be on its way. */
  sentAt?: number
  /** By which the back end tells how it ended; a payment that is charged at once may have none. */
  depositId?: string
  /** Its page lies outside the app. */
  isOutside?: true
  /** The player has read that it is pending, so a refusal is news too. */
  isPending?: true
  /**
   * - sent: its answer is missing, so only the history can tell whether it was made;
   * - open: it may be paid at any time;
   * - charged: the money has been taken;
   * - told: so it has, and the player knows. It stays here, since its entry in the history is no other payment's.
   */
  state: 'sent' | 'open' | 'charged' | 'told'
  toldAt?: number
}

const SUBJECT = 'payments'
const LIFE_MS = 24 * 3_600_000
/** The history may learn of a payment a little later than the player. */
const TELLING_MS = 60_000

/**
 * The payments that a player has under way, oldest first. Money may be taken after the login or the app has ended, so the
 * results wait on the device for the player to come back.
 */
export function listPayments(playerId?: string) {
  const notes = playerNotes.read<Payment[]>(SUBJECT, LIFE_MS, playerId)
  // Another version of the app may have written them.
  return (Array.isArray(notes) ? notes : [])
    .filter(payment => payment?.past && Date.now() - payment.startedAt < LIFE_MS)
    .sort((one, other) => one.startedAt - other.startedAt)
}

export function forgetPayment({ startedAt }: Pick<Payment, 'startedAt'>, playerId?: string) {
  const others = listPayments(playerId).filter(other => other.startedAt !== startedAt)
  playerNotes.write(SUBJECT, others, playerId)
  return others
}

export const notePayment = (payment: Payment, playerId?: string) =>
  playerNotes.write(SUBJECT, [...forgetPayment(payment, playerId), payment], playerId)

/** Whether the player has gone to a page outside the app to pay, and hasn't come back yet. */
export const isPaidOutside = () => listPayments().some(({ state, isOutside }) => state === 'open' && isOutside)

const findOpenPayment = (depositId?: string) =>
  listPayments().find(payment => payment.state === 'open' && payment.depositId === depositId)

/** The player hears that a payment was made. The bonus that it carried is then no longer chosen. */
export function markAsTold(payment: Payment) {
  const { selectedDepositBonusId, setSelectedDepositBonusId } = useBonusStore.getState()
  if (selectedDepositBonusId === payment.depositBonusId) setSelectedDepositBonusId()
  notePayment({ ...payment, state: 'told', toldAt: getNow() })
}

/** Changes what is noted of a payment that may be paid at any time. */
export function updateOpenPayment(depositId: string | undefined, change: Partial<Payment>) {
  const payment = findOpenPayment(depositId)
  if (payment) notePayment({ ...payment, ...change })
}

/** The player has seen how a payment ended. */
export function endPayment(depositId: string | undefined, isPaid: boolean) {
  const payment = findOpenPayment(depositId)
  if (payment && isPaid) markAsTold(payment)
  else if (payment) forgetPayment(payment)
}

/** The payments that may have an entry in the history since the first one that is only sent; the certain ones first. */
export function listRivals(all: readonly Payment[]) {
  const sent = all.filter(({ state }) => state === 'sent')
  const since = Math.min(...sent.map(({ past }) => past.at)) - TELLING_MS
  return [
    ...all.filter(({ state, toldAt = 0 }) => state === 'charged' || (state === 'told' && toldAt > since)),
    ...sent,
  ]
}

/**
 * Of the payments that are only sent, those that the history knows. Each entry stands for one payment, so that two of the
 * same amount are told apart.
 */
export function findBooked(
  all: readonly Payment[],
  history: readonly Pick<TransactionHistoryItem, 'id' | 'balance' | 'timestamp'>[],
) {
  // The history begins with the newest, the payments with the oldest.
  const left = [...history].reverse()
  function take({ amount, past }: Payment) {
    const index = left.findIndex(entry => entry.balance === amount && isNewer(entry, past))
    return index >= 0 && left.splice(index, 1).length > 0
  }
  return listRivals(all).filter(payment => take(payment) && payment.state === 'sent')
}
