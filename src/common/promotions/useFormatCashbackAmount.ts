import { format } from '@/core/base/format/format'
import { formatNumber } from '@/core/base/format/number'
import { useAppLanguage } from '@/core/base/language/useAppLanguage'
import type { ECashbackPayoutType } from '@/store/enums'
import { usePromotionNames } from './usePromotionNames'

/** Writes an amount in what the cashback pays out: the loyalty currency or euro. */
export function useFormatCashbackAmount() {
  const { appLanguage } = useAppLanguage()
  const [currency = ''] = usePromotionNames(['LoyaltySpendablePoints'])
  return (amount: number, payoutType: ECashbackPayoutType) =>
    payoutType === 'LoyaltySpendablePoints'
      ? `${formatNumber(amount, appLanguage)} ${currency}`
      : format(amount, appLanguage)
}
