import type { CashbackOverviewEntry } from '@/store/operations/cashbacks'
import { useFormatCashbackAmount } from './useFormatCashbackAmount'

/** The most that a cashback pays out; nothing when it has no maximum. */
export function useMaxPayoutLabel({ maxPayout, payoutType }: Pick<CashbackOverviewEntry, 'maxPayout' | 'payoutType'>) {
  const formatAmount = useFormatCashbackAmount()
  return typeof maxPayout === 'number' ? formatAmount(maxPayout, payoutType) : undefined
}
