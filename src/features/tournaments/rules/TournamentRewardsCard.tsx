import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { PromotionPicture } from '@/common/promotions/cards/PromotionPicture'
import { Typography } from '@/design-system/atoms/Typography'
import { Card } from '@/design-system/components/Card'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import { useTranslation } from '@/i18n/useTranslation'
import { formatWholeEuros } from '../formatWholeEuros'
import type { Tournament } from '../tournamentKind'

const GROUP = 'promo.tournaments.gameRulesFormSheet'

/** What each rank wins. */
export function TournamentRewardsCard({ tournament: { prizes, bannerImages } }: { tournament: Tournament }) {
  const { t } = useTranslation()
  const { appLanguage } = useAppLanguage()
  const tiers = (prizes ?? []).filter(tier => tier !== null)
  if (!tiers.length) return null

  return (
    <Card enableGutters contentContainerStyle={styles.content}>
      <Card.Title role="heading" style={styles.cardTitle}>
        {t(`${GROUP}.rewardsTitle`)}
      </Card.Title>
      <PromotionPicture image={bannerImages?.imageItems?.[0]?.imageSourcePath} style={styles.picture} />
      <View style={styles.row}>
        <Typography.Subtitle1 type="secondary" style={styles.rank}>
          {t(`${GROUP}.rewardsRankHeader`)}
        </Typography.Subtitle1>
        <Typography.Subtitle1 type="secondary" style={styles.prizeHeader}>
          {t(`${GROUP}.rewardsPrizeHeader`)}
        </Typography.Subtitle1>
      </View>
      {tiers.map(({ firstRank: first, lastRank: last, prize }) => (
        <View key={`${first}-${last}`} style={styles.row}>
          <Typography.Display6 style={styles.rank}>
            {first === last ? first : t(`${GROUP}.rewardsRankRange`, { first, last })}
          </Typography.Display6>
          <View style={styles.prize}>
            <Typography.Display5 style={styles.bold}>{formatWholeEuros(prize, appLanguage)}</Typography.Display5>
          </View>
        </View>
      ))}
    </Card>
  )
}

const styles = StyleSheet.create(({ color, radius, spacing: { gridSize } }) => ({
  content: { gap: gridSize() },
  cardTitle: { marginBottom: 0 },
  picture: { marginBottom: gridSize(), borderRadius: radius.sm },
  row: { flexDirection: 'row', alignItems: 'center', gap: gridSize(2) },
  rank: { width: 72, textAlign: 'right' },
  prizeHeader: { flex: 1, paddingHorizontal: gridSize(2) },
  prize: {
    flex: 1,
    paddingHorizontal: gridSize(2),
    paddingVertical: gridSize(),
    borderRadius: radius.sm,
    backgroundColor: color.surface.secondary,
  },
  bold: { fontWeight: 'bold' },
}))
