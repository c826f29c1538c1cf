import type { TicketPolicy } from '@/base/enums'

type Stake = {
  price?: number
  /** The price in words. */
  amount: string
  policy?: TicketPolicy
  separator: string
  ticket: string
}

/** Whether nothing but a ticket pays for the entry. */
export const isTicketOnlyStake = (price = 0, policy?: TicketPolicy) => !!policy && policy !== 'NONE' && price <= 0

/** What an entry costs: money, a ticket, or both. */
export function getStakeLabel({ price, amount, policy, separator, ticket }: Stake) {
  if (!policy || policy === 'NONE') return amount
  return isTicketOnlyStake(price, policy) ? ticket : `${amount} ${separator} ${ticket}`
}
