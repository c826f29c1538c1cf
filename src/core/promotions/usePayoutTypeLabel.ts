import { uncapitalize } from '@/core/base/uncapitalize'
import { useTranslation } from '@/i18n/useTranslation'
import type { ECashbackPayoutType } from '@/store/enums'
import { usePromotionNames } from './usePromotionNames'

/** In what a cashback is paid. */
export function usePayoutTypeLabel(payoutType?: ECashbackPayoutType | null) {
  const { t } = useTranslation()
  const [loyaltyCurrency] = usePromotionNames(['LoyaltySpendablePoints'])
  if (!payoutType) return undefined
  return payoutType === 'LoyaltySpendablePoints' ? loyaltyCurrency : t(`common.payoutType.${uncapitalize(payoutType)}`)
}
