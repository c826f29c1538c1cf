import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { formatNumber } from '@/base/format/number'
import { IconSvg } from '@/design-system/atoms/IconSvg'
import { Typography } from '@/design-system/atoms/Typography'
import { IconSource } from '@/design-system/icons'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import { useTranslation } from '@/i18n/useTranslation'
import type { MultiplierTournamentV2 } from '@/store/operations/multiplier-tournaments'
import { TournamentHighlightTile } from './TournamentHighlightTile'

/** The games that stood out in a tournament. */
export function TournamentHighlights({ tournament }: { tournament: MultiplierTournamentV2 }) {
  const { t } = useTranslation()
  const { appLanguage } = useAppLanguage()
  const { mostPlayedGame, mostPlayedGameAmount, biggestMultiplierGame, biggestMultiplierValue } =
    tournament.tournamentHighlights ?? {}
  if (!mostPlayedGame && !biggestMultiplierGame) return null

  const count = mostPlayedGameAmount ?? 0
  const toWhole = (value: number) => formatNumber(value, appLanguage, { maximumFractionDigits: 0 })

  return (
    <View style={styles.section}>
      <View style={styles.heading}>
        <IconSvg source={IconSource.ChartDonut} />
        <Typography.Display5 role="heading" numberOfLines={1} style={styles.title}>
          {t('promo.tournaments.details.highlightsTitle')}
        </Typography.Display5>
      </View>
      <View style={styles.tiles}>
        {mostPlayedGame && (
          <TournamentHighlightTile
            game={mostPlayedGame}
            title={t('promo.tournaments.details.mostPlayedGameTitle')}
            value={t('promo.tournaments.details.mostPlayedGameValue', { count, formattedCount: toWhole(count) })}
          />
        )}
        {biggestMultiplierGame && (
          <TournamentHighlightTile
            game={biggestMultiplierGame}
            title={t('promo.tournaments.details.biggestMultiplierTitle')}
            value={t('promo.tournaments.details.biggestMultiplierValue', {
              value: toWhole(biggestMultiplierValue ?? 0),
            })}
          />
        )}
      </View>
    </View>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  section: { gap: gridSize(2) },
  heading: { flexDirection: 'row', alignItems: 'center', gap: gridSize() },
  title: { flexShrink: 1 },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: gridSize(2) },
}))
