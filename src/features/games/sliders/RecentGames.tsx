import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { HorizontalCardsList } from '@/common/layout/HorizontalCardsList'
import { isGame } from '@/features/games/cards/isGame'
import type { GameV2 } from '@/store/operations/games'
import { RecentGameCard, RecentGameCardContentLoader } from './RecentGameCard'
import { useRecentGames } from './useRecentGames'

type Item = GameV2 | undefined

/** The games that the player has played last, in circles; for logged-in players. */
export function RecentGames({ filterLive }: { filterLive?: boolean }) {
  const { games, fetchMore } = useRecentGames({ filterLive }, { staleTime: 100_000 })
  if (!games.length) return null

  return (
    <View style={styles.row}>
      <HorizontalCardsList
        data={games}
        renderItem={renderCell}
        keyExtractor={getKey}
        getItemType={getType}
        onEndReached={fetchMore}
        onEndReachedThreshold={2}
      />
    </View>
  )
}

const getKey = (item: Item, index: number) => (item ? `${item.id}` : `placeholder-${index}`)
const getType = (item: Item) => (isGame(item) ? 'game' : 'placeholder')
const renderCell = ({ item }: { item: Item }) =>
  isGame(item) ? (
    <RecentGameCard game={item} style={styles.card} />
  ) : (
    <RecentGameCardContentLoader style={styles.card} />
  )

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  row: { minHeight: gridSize(14) },
  card: { marginHorizontal: gridSize() },
}))
