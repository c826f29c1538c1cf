import { StyleSheet } from 'react-native-unistyles'
import { formatNumber } from '@/base/format/number'
import { Pressable } from '@/design-system/atoms/Pressable'
import { Typography } from '@/design-system/atoms/Typography'
import { GameCardMedia } from '@/features/games/cards/GameCardMedia'
import { useOpenGameInfo } from '@/features/games/cards/useOpenGameInfo'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import { useTranslation } from '@/i18n/useTranslation'
import type { GameV2 } from '@/store/operations/games'
import type { TournamentRankingEntry } from '@/store/records/tournaments'
import { getTournamentRankingPrize } from '../getTournamentRankingPrize'
import { TournamentRankingLine } from './TournamentRankingLine'

const PICTURE_SIZE = 36
const SCORE = { minimumFractionDigits: 2, maximumFractionDigits: 2 }

type TournamentRankingTableRowProps = {
  entry: TournamentRankingEntry
  /** A place of the player's own. */
  isHighlighted: boolean
  isMultiplier: boolean
}

export function TournamentRankingTableRow({ entry, isHighlighted, isMultiplier }: TournamentRankingTableRowProps) {
  const { t } = useTranslation()
  const { appLanguage } = useAppLanguage()
  const { position, username, score = 0, game } = entry
  const weight = isHighlighted && styles.bold
  const picture = game ? <Game game={game} /> : null

  return (
    <TournamentRankingLine
      game={isMultiplier ? picture : undefined}
      position={
        <Typography.Subtitle1 numberOfLines={1} style={weight}>
          {position}
        </Typography.Subtitle1>
      }
      participant={
        <Typography.Subtitle1 numberOfLines={1} style={weight}>
          {username}
        </Typography.Subtitle1>
      }
      prize={
        <>
          <Typography.Display6 style={[styles.bold, styles.right]}>
            {getTournamentRankingPrize(entry, isMultiplier, appLanguage)}
          </Typography.Display6>
          <Typography.Subtitle2 type="tertiary" numberOfLines={1} style={styles.right}>
            {t('promo.tournaments.details.leaderboardScoreValue', { score: formatNumber(score, appLanguage, SCORE) })}
          </Typography.Subtitle2>
        </>
      }
      style={[styles.row, isHighlighted && styles.highlighted]}
    />
  )
}

/** The game of the score. */
const Game = ({ game }: { game: GameV2 }) => (
  <Pressable role="button" accessibilityLabel={game.name} onPress={useOpenGameInfo(game)} style={styles.game}>
    <GameCardMedia images={game.imagesV2} variant="square" width={PICTURE_SIZE} height={PICTURE_SIZE} />
  </Pressable>
)

const styles = StyleSheet.create(({ color, radius, spacing: { gridSize } }) => ({
  row: { minHeight: gridSize(6) },
  // The stripe takes half of the padding, so that the columns stay in line.
  highlighted: {
    paddingLeft: gridSize(0.5),
    borderLeftWidth: gridSize(0.5),
    borderLeftColor: color.surface.action['active-default'],
    borderRadius: radius.sm,
    backgroundColor: color.surface.secondary,
  },
  bold: { fontWeight: 'bold' },
  right: { textAlign: 'right' },
  game: { overflow: 'hidden', borderRadius: radius.sm },
}))
