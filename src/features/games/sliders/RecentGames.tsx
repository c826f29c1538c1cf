import { useState } from 'react'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { HorizontalCardsList } from '@/common/layout/HorizontalCardsList'
import { keyExtractor } from '@/features/games/cards/gameCardList'
import { isGame } from '@/features/games/cards/isGame'
import type { GameV2 } from '@/store/operations/games'
import { isOutage } from '@/store/outage'
import { RecentGameCard, RecentGameCardContentLoader } from './RecentGameCard'
import { PAGE_SIZE, useRecentGames } from './useRecentGames'

type Item = GameV2 | undefined

/** Stands there until there is an answer: in an outage a row that came and went with each try would move all below it. */
const awaited: Item[] = Array.from({ length: PAGE_SIZE })

/** The games that the player has played last, in circles; for logged-in players. */
export function RecentGames({ filterLive }: { filterLive?: boolean }) {
  const { data, games, isError, error, fetchMore } = useRecentGames({ filterLive }, { staleTime: 100_000 })
  /** Stays known while the read is repeated. */
  const [isRefused, setIsRefused] = useState(false)
  if (isError && isRefused === isOutage(error)) setIsRefused(!isRefused)
  const items = data ? games : awaited
  if (!items.length || (isRefused && !data)) return null

  return (
    <View style={styles.row}>
      <HorizontalCardsList
        data={items}
        renderItem={renderCell}
        keyExtractor={keyExtractor}
        getItemType={getType}
        onEndReached={fetchMore}
        onEndReachedThreshold={2}
      />
    </View>
  )
}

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
