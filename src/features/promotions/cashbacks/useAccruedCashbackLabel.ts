import { useFormatCashbackAmount } from '@/common/promotions/useFormatCashbackAmount'
import type { CashbackOverviewEntry } from '@/store/operations/cashbacks'

/** What a cashback has earned so far. */
export function useAccruedCashbackLabel({
  accruedAmount,
  payoutType,
}: Pick<CashbackOverviewEntry, 'accruedAmount' | 'payoutType'>) {
  const formatAmount = useFormatCashbackAmount()
  return accruedAmount > 0 ? `+ ${formatAmount(accruedAmount, payoutType)}` : formatAmount(0, payoutType)
}
