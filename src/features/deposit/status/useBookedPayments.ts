import { BOOKING_MS, useTransactions } from '@/common/payments/useTransactions'
import { getPlayerId } from '@/core/session/playerNotes'
import { findBooked, forgetPayment, listPayments, listRivals } from './payments'

/** Finds the deposits that have been made although their answers got lost. */
export function useBookedPayments() {
  const deposits = useTransactions('Deposit')

  async function findBookedPayments(playerId = getPlayerId()) {
    const known = listPayments(playerId)
    if (!known.some(({ state }) => state === 'sent')) return []
    const history = await deposits.read(Math.min(...listRivals(known).map(({ past }) => past.at)))
    const all = listPayments(playerId)
    const booked = findBooked(all, history)
    for (const payment of all) {
      const isLost = payment.state === 'sent' && Date.now() - payment.startedAt > BOOKING_MS
      if (isLost && !booked.includes(payment)) forgetPayment(payment, playerId)
    }
    return booked
  }
  return { findBookedPayments, readPast: deposits.readPast }
}
