import { usePromotionNames } from '@/common/promotions/usePromotionNames'
import { uncapitalize } from '@/core/base/format/uncapitalize'
import { useTranslation } from '@/i18n/useTranslation'
import type { ECashbackPayoutType } from '@/store/enums'

/** In what a cashback is paid. */
export function usePayoutTypeLabel(payoutType?: ECashbackPayoutType | null) {
  const { t } = useTranslation()
  const [loyaltyCurrency] = usePromotionNames(['LoyaltySpendablePoints'])
  if (!payoutType) return undefined
  return payoutType === 'LoyaltySpendablePoints' ? loyaltyCurrency : t(`common.payoutType.${uncapitalize(payoutType)}`)
}
