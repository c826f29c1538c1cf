import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { DateCountDownStamp } from '@/common/promotions/countdown/DateCountDownStamp'
import { PromotionFrozenOverlay } from '@/common/promotions/freeze/PromotionFrozenOverlay'
import { usePromotionFreeze } from '@/common/promotions/freeze/usePromotionFreeze'
import { getAnimationSource } from '@/features/missions/missionRules'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import type { RiveHandle } from '@/platform/RiveView.types'
import type { BoosterPackEntry } from '@/store/booster-pack-client/operations'
import { getTranslation } from '@/store/helpers/getTranslation'
import { BoosterPackAnimation } from './BoosterPackAnimation'
import { PlainBoosterPack } from './PlainBoosterPack'
import { useOpenedPack } from './useClaimBoosterPack'

type BoosterPackCarouselItemProps = {
  item: BoosterPackEntry
  height: number
  autoPlay: boolean
  onChange: (view?: RiveHandle) => void
}

/** One pack to open, with the time that is left to do so. */
export function BoosterPackCarouselItem({ item, height, autoPlay, onChange }: BoosterPackCarouselItemProps) {
  const { appLanguage } = useAppLanguage()
  const { isFrozen } = usePromotionFreeze()
  const isOpened = !!useOpenedPack(item.id)
  const source = getAnimationSource(item.riveAnimation)
  const pack = { boosterPackId: item.id, boosterPackName: getTranslation(item.nameTranslations, appLanguage) }

  return (
    <View style={[styles.place, { height }]}>
      <View style={styles.card}>
        {source ? (
          <BoosterPackAnimation
            {...pack}
            source={source}
            renderMode={item.renderMode}
            allowedToPlay
            autoPlay={autoPlay}
            onChange={onChange}
          />
        ) : (
          <PlainBoosterPack {...pack} />
        )}
        {isFrozen && <PromotionFrozenOverlay />}
      </View>
      {!isOpened && <DateCountDownStamp date={item.expirationDate} />}
    </View>
  )
}

const styles = StyleSheet.create(({ color, radius, shadows }) => ({
  place: { marginVertical: 'auto' },
  card: {
    flex: 1,
    overflow: 'hidden',
    borderRadius: radius.brand,
    backgroundColor: color.surface['main-primary'],
    ...shadows.default,
  },
}))
