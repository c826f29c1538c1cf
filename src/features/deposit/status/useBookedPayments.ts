import { BOOKING_MS, useTransactions } from '@/common/payments/useTransactions'
import { getPlayerId } from '@/core/session/playerNotes'
import { findBooked, forgetPayment, listPayments, listRivals, type Payment } from './payments'
import { useReadDepositState } from './useReadDepositState'

/** Finds the deposits that have been made although their answers got lost. */
export function useBookedPayments() {
  const deposits = useTransactions('Deposit')
  const readState = useReadDepositState()
  const isPaid = async ({ state, depositId }: Payment) =>
    state === 'open' && (await readState(depositId!).catch(() => undefined)) === 'success'

  async function findBookedPayments(playerId = getPlayerId()) {
    const known = listPayments(playerId)
    if (!known.some(({ state }) => state === 'sent')) return []
    const history = await deposits.read(Math.min(...listRivals(known).map(({ past }) => past.at)))
    const all = listPayments(playerId)
    const booked = findBooked(all, history)
    // The entry may be that of an open payment, which the player hears of first.
    const rivals = all.filter(({ amount }) => booked.some(payment => payment.amount === amount))
    if ((await Promise.all(rivals.map(isPaid))).includes(true)) throw new Error('An open payment has been paid too')
    for (const payment of all) {
      const isLost = payment.state === 'sent' && Date.now() - payment.startedAt > BOOKING_MS
      if (isLost && !booked.includes(payment)) forgetPayment(payment, playerId)
    }
    return booked
  }
  return { findBookedPayments, readPast: deposits.readPast }
}
