import { useNavigation } from '@react-navigation/native'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { EmptyState } from '@/common/EmptyState'
import { ErrorStateActions } from '@/common/ErrorStateActions'
import { type GamesLayoutFragment, useGamesParams } from '@/core/contentful'
import { useAuthStore } from '@/core/session/useAuthStore'
import { Button } from '@/design-system/atoms/Button'
import { keyExtractor, renderGameCard } from '@/features/games/cards/gameCardList'
import { useGameCardListDimensions } from '@/features/games/cards/useGameCardListDimensions'
import { CardRows } from '@/features/games/grids/CardRows'
import { useTranslation } from '@/i18n/useTranslation'
import { useGetRecentGamesV2 } from '@/store/api/favourite-and-recent-games'
import { useGetGamesV2 } from '@/store/api/games'

const PAGE_SIZE = 24
const placeholders: undefined[] = Array.from({ length: PAGE_SIZE })

/** The first games of a filter, and the way to the others. */
export function GamesTab({ config }: { config: GamesLayoutFragment }) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const isLoggedIn = useAuthStore(state => state.auth.isLoggedIn)
  const { variant } = config
  const { numColumns, itemWidth } = useGameCardListDimensions(variant)
  const params = useGamesParams(config)
  const isRecent = config.gamesType === 'RecentGames'
  const recentGames = useGetRecentGamesV2({ ...params, resultsPerPage: PAGE_SIZE }, { query: { enabled: isRecent } })
  const allGames = useGetGamesV2(
    { ...params, filterDeviceType: 'mobile', resultsPerPage: PAGE_SIZE },
    { query: { enabled: !isRecent } },
  )
  const { data, isLoading, isError, refetch } = isRecent ? recentGames : allGames
  const games = isLoading ? placeholders : (data?.results ?? [])

  function showAll() {
    if (isRecent) navigation.navigate('RecentGamesGrid', { title: config.label ?? '', params, variant })
    else navigation.navigate('SearchGames', params)
  }

  // The back end refuses visitors, who have played nothing yet.
  const hasFailed = isError && (isLoggedIn || !isRecent)
  return (
    <>
      <CardRows
        emptyState={
          hasFailed ? <ErrorStateActions reload={refetch} /> : <EmptyState title={t('games.gamesEmptyStateTitle')} />
        }
      >
        {games.map((game, index) => (
          <View key={keyExtractor(game, index)} style={numColumns === 1 && styles.row}>
            {renderGameCard(game, { size: itemWidth, variant })}
          </View>
        ))}
      </CardRows>
      {(data?.pagingDetails.totalItems ?? 0) > PAGE_SIZE && (
        <Button type="tertiary" title={t('games.showAllGamesButton')} onPress={showAll} style={styles.button} />
      )}
    </>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  row: { width: '100%' },
  button: { marginVertical: gridSize(3) },
}))
