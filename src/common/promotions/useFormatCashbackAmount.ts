import type { ECashbackPayoutType } from '@/base/enums'
import { format } from '@/base/format/format'
import { formatNumber } from '@/base/format/number'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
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
