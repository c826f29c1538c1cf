import type { StyleProp, ViewStyle } from 'react-native'
import { usePromotionFreeze } from '@/common/promotions/freeze/usePromotionFreeze'
import { usePromotionNames } from '@/common/promotions/usePromotionNames'
import { Note } from '@/design-system/components/Note'
import { useTranslation } from '@/i18n/useTranslation'

/** Says that nothing can be bought, while promotions are frozen. */
export function LoyaltyShopFrozenNote({ style }: { style?: StyleProp<ViewStyle> }) {
  const { t } = useTranslation()
  const { isFrozen } = usePromotionFreeze()
  const [loyaltyShopName = '', loyaltySpendablePointsName = ''] = usePromotionNames([
    'LoyaltyShop',
    'LoyaltySpendablePoints',
  ])
  if (!isFrozen) return null
  const description = t('promo.loyalty.loyaltyShopFrozen', { loyaltyShopName, loyaltySpendablePointsName })
  return <Note variant="warning" description={description} style={style} />
}
