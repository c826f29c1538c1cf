import { useTransactions } from '@/common/payments/useTransactions'
import { findBooked, forgetPayment, listPayments } from './payments'

/** So long after its start a deposit that nobody knows has never arrived. */
const ARRIVAL_MS = 10 * 60_000

/** Finds the deposits that have been made although their answers got lost. */
export function useBookedPayments() {
  const deposits = useTransactions('Deposit')

  /** For the player whose login it is. */
  async function findBookedPayments(playerId?: string) {
    const sent = listPayments(playerId).filter(({ state }) => state === 'sent')
    const history = sent.length ? await deposits.read(Math.min(...sent.map(({ past }) => past.at))) : []
    const booked = findBooked(listPayments(playerId), history)
    for (const payment of sent)
      if (
        !booked.some(({ startedAt }) => startedAt === payment.startedAt) &&
        Date.now() - payment.startedAt > ARRIVAL_MS
      )
        forgetPayment(payment, playerId)
    return booked
  }
  return { findBookedPayments, readPast: deposits.readPast }
}
