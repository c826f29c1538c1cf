import type { ReactElement } from 'react'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { useListRows } from '@/common/reads/useListRows'
import { toItems } from '@/core/reading/toItems'
import { FormSheetFlatList } from '@/design-system/components/FormSheetFlatList'
import { useTranslation } from '@/i18n/useTranslation'
import { getRankingRows, type Leaderboard, type RankingRow } from './getRankingRows'
import { TournamentRankingRowLoader } from './TournamentRankingRowLoader'
import { TournamentRankingTableHeader } from './TournamentRankingTableHeader'
import { TournamentRankingTableRow } from './TournamentRankingTableRow'

type TournamentAllPlayersRankingListProps = {
  leaderboard: Leaderboard
  isMultiplier?: boolean
  header: ReactElement
}

/** The whole leaderboard. The player's best place stays in sight while the others scroll. */
export function TournamentAllPlayersRankingList({
  leaderboard: { ranking, ...player },
  isMultiplier = false,
  header,
}: TournamentAllPlayersRankingListProps) {
  const { t } = useTranslation()
  const { ownRows, otherRows } = getRankingRows(ranking.items ?? toItems(ranking), player)
  const [best, ...furtherOwnRows] = ownRows
  const renderRow = (row: RankingRow) => (
    <View style={styles.row}>
      <TournamentRankingTableRow {...row} isMultiplier={isMultiplier} />
    </View>
  )

  const rows = useListRows({
    read: {
      ...ranking,
      // Includes the player's own rows: the list isn't empty if its only player is shown in the header.
      data: ranking.data && [...ownRows, ...otherRows.filter(row => row !== undefined)],
      items: [...furtherOwnRows, ...otherRows],
    },
    getId: ({ entry }) => entry.id,
    renderItem: renderRow,
    placeholder: (
      <View style={styles.row}>
        <TournamentRankingRowLoader hasGameColumn={isMultiplier} />
      </View>
    ),
    empty: t('promo.tournaments.details.emptyStateTitle'),
  })

  return (
    <FormSheetFlatList
      {...rows}
      stickyHeader={
        <View style={styles.header}>
          {header}
          <View style={styles.row}>
            <TournamentRankingTableHeader hasGameColumn={isMultiplier} />
          </View>
          {best && renderRow(best)}
        </View>
      }
    />
  )
}

const styles = StyleSheet.create(({ color, spacing: { gridSize } }) => ({
  header: { gap: gridSize(0.5), backgroundColor: color.surface.root },
  row: { paddingHorizontal: gridSize() },
}))
