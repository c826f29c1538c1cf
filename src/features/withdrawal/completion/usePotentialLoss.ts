import { format } from '@/base/format/format'
import { formatNumber } from '@/base/format/number'
import { usePromotionNames } from '@/common/promotions/usePromotionNames'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import type { PromotionsCancelledOnWithdrawal } from '@/store/operations/promotions'

/** What the player would lose, in euro and in loyalty points; nothing when neither is at stake. */
export function usePotentialLoss(record?: PromotionsCancelledOnWithdrawal) {
  const { appLanguage } = useAppLanguage()
  const [pointsName] = usePromotionNames(['LoyaltySpendablePoints'])
  const { totalPotentialLoss: money = 0, totalPotentialLoyaltySpendablePointsLoss: points = 0 } = record ?? {}
  const parts = [
    money > 0 && format(money, appLanguage),
    points > 0 && `${formatNumber(points, appLanguage)} ${pointsName}`,
  ]
  return parts.filter(Boolean).join(' + ') || undefined
}
