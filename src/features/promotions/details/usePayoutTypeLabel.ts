import type { ECashbackPayoutType } from '@/base/enums'
import { usePromotionNames } from '@/common/promotions/usePromotionNames'
import { findTextKey, useTranslation } from '@/i18n/useTranslation'

/** In what a cashback is paid; nothing for a kind that the app doesn't know. */
export function usePayoutTypeLabel(payoutType?: ECashbackPayoutType | null) {
  const { t } = useTranslation()
  const [loyaltyCurrency] = usePromotionNames(['LoyaltySpendablePoints'])
  if (payoutType === 'LoyaltySpendablePoints') return loyaltyCurrency
  const key = findTextKey('common.payoutType', payoutType)
  return key && t(key)
}
