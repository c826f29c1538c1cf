import { useNavigation } from '@react-navigation/native'
import { StyleSheet } from 'react-native-unistyles'
import { type GamesLayoutFragment, useGamesParams } from '@/core/contentful'
import { mapRead } from '@/core/reading/mapRead'
import type { Read } from '@/core/reading/Read'
import { Button } from '@/design-system/atoms/Button'
import { renderGameCard } from '@/features/games/cards/gameCardList'
import { useGameCardListDimensions } from '@/features/games/cards/useGameCardListDimensions'
import { CardRows } from '@/features/games/grids/CardRows'
import { useTranslation } from '@/i18n/useTranslation'
import { useAuthStore } from '@/login/useAuthStore'
import { useGetRecentGamesV2 } from '@/store/api/favourite-and-recent-games'
import { useGetGamesV2 } from '@/store/api/games'
import type { GameV2 } from '@/store/operations/games'

const PAGE_SIZE = 24
/** The back end refuses visitors, who have played nothing yet. */
const nonePlayed: Read<GameV2[]> = { data: [], isError: false, refetch: async () => {} }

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
  const page = isRecent ? recentGames : allGames
  const games = isRecent && !isLoggedIn ? nonePlayed : mapRead(page, ({ results = [] }) => results)

  function showAll() {
    if (isRecent) navigation.navigate('RecentGamesGrid', { title: config.label ?? '', params, variant })
    else navigation.navigate('SearchGames', params)
  }

  const look = { size: itemWidth, variant }
  return (
    <>
      <CardRows
        read={games}
        getId={({ id }) => id}
        renderItem={game => renderGameCard(game, look)}
        placeholder={renderGameCard(undefined, look)}
        empty={t('games.gamesEmptyStateTitle')}
        numColumns={numColumns}
      />
      {(page.data?.pagingDetails?.totalItems ?? 0) > PAGE_SIZE && (
        <Button type="tertiary" title={t('games.showAllGamesButton')} onPress={showAll} style={styles.button} />
      )}
    </>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  button: { marginVertical: gridSize(3) },
}))
