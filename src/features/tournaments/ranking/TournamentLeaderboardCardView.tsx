import { useNavigation } from '@react-navigation/native'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { ReadContent } from '@/common/reads/ReadContent'
import { Button } from '@/design-system/atoms/Button'
import { Divider } from '@/design-system/atoms/Divider'
import { Stamp } from '@/design-system/atoms/Stamp'
import { Typography } from '@/design-system/atoms/Typography'
import { Card } from '@/design-system/components/Card'
import { IconSource } from '@/design-system/icons'
import { useTranslation } from '@/i18n/useTranslation'
import { getTournamentType, type Tournament } from '../tournamentKind'
import { getRankingRows, type Leaderboard } from './getRankingRows'
import { TournamentRankingRowLoader } from './TournamentRankingRowLoader'
import { TournamentRankingTableHeader } from './TournamentRankingTableHeader'
import { TournamentRankingTableRow } from './TournamentRankingTableRow'

type TournamentLeaderboardCardViewProps = {
  tournament?: Tournament
  leaderboard: Leaderboard
  isMultiplier?: boolean
  playerCount?: number | null
}

/** Where the player stands and who leads, with the way to all others. */
export function TournamentLeaderboardCardView({
  tournament,
  leaderboard: { ranking, ...player },
  isMultiplier = false,
  playerCount,
}: TournamentLeaderboardCardViewProps) {
  const { t } = useTranslation()
  const navigation = useNavigation()

  return (
    <Card enableGutters contentContainerStyle={styles.content}>
      <View style={styles.heading}>
        {/* Among placeholders it would be taken for the title of the sheet. */}
        <Card.Title role={tournament && 'heading'} style={styles.title}>
          {t('promo.tournaments.details.leaderboardTitle')}
        </Card.Title>
        {typeof playerCount === 'number' && (
          <Stamp
            type="info"
            icon={IconSource.UsersThree}
            label={
              playerCount === 1
                ? t('promo.tournaments.details.leaderboardPlayerCount', { count: playerCount })
                : t('promo.tournaments.details.leaderboardPlayersCount', { count: playerCount })
            }
          />
        )}
      </View>
      <View style={styles.table}>
        <TournamentRankingTableHeader hasGameColumn={isMultiplier} />
        <ReadContent
          read={ranking}
          loader={[1, 2, 3].map(place => (
            <TournamentRankingRowLoader key={place} hasGameColumn={isMultiplier} />
          ))}
          empty={
            <Typography.Subtitle1 type="secondary" style={styles.empty}>
              {t('promo.tournaments.details.emptyStateTitle')}
            </Typography.Subtitle1>
          }
        >
          {entries => {
            const { ownRows, otherRows } = getRankingRows(entries, player)
            return [...ownRows, ...otherRows.slice(0, 3)].map(
              row => row && <TournamentRankingTableRow key={row.entry.id} {...row} isMultiplier={isMultiplier} />,
            )
          }}
        </ReadContent>
      </View>
      {tournament && (
        <>
          <Divider />
          <Button
            mini
            type="tertiary"
            title={t('promo.tournaments.details.allPlayersButton')}
            iconRight={IconSource.CaretDown}
            onPress={() =>
              navigation.navigate('TournamentRankingFormSheet', {
                id: tournament.id,
                type: getTournamentType(tournament),
              })
            }
            style={styles.button}
          />
        </>
      )}
    </Card>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  content: { gap: gridSize(), paddingBottom: gridSize() },
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: gridSize() },
  title: { flex: 1, marginBottom: 0 },
  // The rows have room at their sides for the highlight; their texts begin where the title does.
  table: { marginHorizontal: -gridSize() },
  empty: { padding: gridSize(2), textAlign: 'center' },
  button: { alignSelf: 'center' },
}))
