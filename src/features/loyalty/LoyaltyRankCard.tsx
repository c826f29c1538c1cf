import { View } from 'react-native'
import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import { capitalize } from '@/base/format/capitalize'
import { formatNumber } from '@/base/format/number'
import { getRankProgress } from '@/common/loyalty/loyaltyRanks'
import { RankBackdrop } from '@/common/loyalty/RankBackdrop'
import { useLoyaltyRankPromotionalConfiguration } from '@/common/loyalty/useLoyaltyRankPromotionalConfiguration'
import { Image } from '@/design-system/atoms/Image'
import { Progress } from '@/design-system/atoms/Progress'
import { Text } from '@/design-system/atoms/Text'
import { Card } from '@/design-system/components/Card'
import { useArrival } from '@/design-system/hooks/useArrival'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import { useTranslation } from '@/i18n/useTranslation'
import { useAuthStore } from '@/login/useAuthStore'
import type { LoyaltyRankTier, LoyaltyStatus } from '@/store/operations/loyalty'

const ICON_SIZE = 64
export const RANK_CARD_HEIGHT = 200

type LoyaltyRankCardProps = Pick<Parameters<typeof Card>[0], 'style' | 'onPress'> & {
  /** The rank to show; without it the player's own. */
  rank?: LoyaltyRankTier
  /** Whose points to show. */
  status?: LoyaltyStatus
}

/** A rank of the club, with the player's way through it. */
export function LoyaltyRankCard({ rank, status, style, onPress }: LoyaltyRankCardProps) {
  const { t } = useTranslation()
  const { appLanguage } = useAppLanguage()
  const { color } = useUnistyles().theme
  const isLoggedIn = useAuthStore(state => state.auth.isLoggedIn)
  const name = rank?.rankName ?? status?.rankName ?? 'Standard'
  const { loyaltyRankName, loyaltyRankIcon, loyaltyRankBackground } = useLoyaltyRankPromotionalConfiguration(name)
  const backdrop = useArrival(loyaltyRankBackground.uri)
  const isOther = rank && rank.rankName !== status?.rankName
  const progress = status && getRankProgress(status, rank)
  const write = (points: number) => formatNumber(points, appLanguage)
  // Text on a background picture is white. Otherwise it has the colour that goes with the brand's colours.
  const ink = { color: backdrop.hasArrived ? color['white-constant'] : color.text.action['on-active'] }

  return (
    <Card testID="LoyaltyRankCard" onPress={onPress} style={style} contentContainerStyle={styles.content}>
      <RankBackdrop artwork={loyaltyRankBackground} height={RANK_CARD_HEIGHT} {...backdrop} />
      <View style={styles.rank}>
        <Image source={loyaltyRankIcon} width={ICON_SIZE} height={ICON_SIZE} resizeMode="contain" />
        <View style={styles.names}>
          {isLoggedIn && (
            <Text.Subtitle1 numberOfLines={1} style={ink}>
              {t(isOther ? 'promo.loyalty.ranks.rankText' : 'promo.loyalty.ranks.yourRankText')}
            </Text.Subtitle1>
          )}
          <Text.H4 testID="LoyaltyRankNameText" numberOfLines={1} style={ink}>
            {capitalize(loyaltyRankName)}
          </Text.H4>
        </View>
      </View>
      {progress && (
        <View style={styles.progress}>
          <View style={styles.points}>
            <Text.Subtitle2 style={[styles.caption, ink]}>{t('promo.loyalty.ranks.nextRankText')}</Text.Subtitle2>
            <Text.Subtitle1 style={ink}>{write(progress.points)}</Text.Subtitle1>
            <Text.Subtitle2 style={[styles.target, ink]}>{`/${write(progress.target)}`}</Text.Subtitle2>
          </View>
          <Progress progress={progress.fraction} aria-label={t('promo.loyalty.ranks.nextRankText')} />
        </View>
      )}
    </Card>
  )
}

const styles = StyleSheet.create(({ color, spacing: { gridSize } }) => ({
  content: {
    minHeight: RANK_CARD_HEIGHT,
    padding: gridSize(2),
    paddingTop: gridSize(3),
    backgroundColor: color.surface.tertiary,
  },
  rank: { flexDirection: 'row', alignItems: 'center', gap: gridSize(2) },
  names: { flex: 1 },
  progress: { gap: gridSize(), marginTop: gridSize(5) },
  points: { flexDirection: 'row', alignItems: 'baseline' },
  caption: { flex: 1 },
  target: { opacity: 0.8 },
}))
