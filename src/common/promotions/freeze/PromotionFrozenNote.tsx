import type { StyleProp, ViewStyle } from 'react-native'
import { Note } from '@/design-system/components/Note'
import { useTranslation } from '@/i18n/useTranslation'
import { usePromotionFreeze } from './usePromotionFreeze'
import { usePromotionFrozenDescription } from './usePromotionFrozenDescription'

/** Says above a list of promotions that they are frozen, while they are. */
export function PromotionFrozenNote({ style }: { style?: StyleProp<ViewStyle> }) {
  const { t } = useTranslation()
  const { isFrozen } = usePromotionFreeze()
  const description = usePromotionFrozenDescription()
  if (!isFrozen) return null
  return <Note variant="warning" title={t('common.promotionFrozen.title')} description={description} style={style} />
}
