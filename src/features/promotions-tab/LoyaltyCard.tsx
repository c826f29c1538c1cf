import { View } from 'react-native'
import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import type { ELoyaltyRank } from '@/base/enums'
import { capitalize } from '@/base/format/capitalize'
import { RankBackdrop } from '@/common/loyalty/RankBackdrop'
import { useLoyaltyRankPromotionalConfiguration } from '@/common/loyalty/useLoyaltyRankPromotionalConfiguration'
import { useConfigurationSettings } from '@/core/settings/useConfigurationSettings'
import { Image } from '@/design-system/atoms/Image'
import { Text } from '@/design-system/atoms/Text'
import { useArrival } from '@/design-system/hooks/useArrival'
import { useTranslation } from '@/i18n/useTranslation'
import { type PromotionItem, PromotionItemCard } from './PromotionItemCard'

const ICON_SIZE = 64

/** The way to the club, with the rank that the player has there. */
export function LoyaltyCard({ rank = 'Standard', item }: { rank?: ELoyaltyRank; item?: PromotionItem | null }) {
  const { t } = useTranslation()
  const { color } = useUnistyles().theme
  const isEnabled = useConfigurationSettings()?.features.loyaltyEnabled
  const { loyaltyRankName, loyaltyRankIcon, loyaltyRankBackground } = useLoyaltyRankPromotionalConfiguration(rank)
  const backdrop = useArrival(loyaltyRankBackground.uri)
  if (!isEnabled) return null
  const ink = { color: backdrop.hasArrived ? color['white-constant'] : color.text.action['on-active'] }

  return (
    <PromotionItemCard testID="PromoLoyaltyCard" item={item} caption={item?.description ?? undefined}>
      <View style={styles.band}>
        <RankBackdrop artwork={loyaltyRankBackground} height={112} {...backdrop} />
        <Image source={loyaltyRankIcon} width={ICON_SIZE} height={ICON_SIZE} resizeMode="contain" />
        <View style={styles.texts}>
          <Text.Subtitle2 numberOfLines={1} style={ink}>
            {t('promo.loyalty.ranks.yourRankText')}
          </Text.Subtitle2>
          <Text.H4 numberOfLines={1} style={ink}>
            {capitalize(loyaltyRankName)}
          </Text.H4>
        </View>
      </View>
    </PromotionItemCard>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  band: { flexDirection: 'row', alignItems: 'center', gap: gridSize(2), height: gridSize(14), padding: gridSize(2) },
  texts: { flex: 1 },
}))
