import { type RouteProp, useRoute } from '@react-navigation/native'
import { ErrorStateActions } from '@/common/ErrorStateActions'
import { GamesGrid } from '@/features/games/cards/GamesGrid'
import { useRecentGames } from '@/features/games/sliders/useRecentGames'
import type { GamesStackParamList } from '@/navigation/routes'

export function RecentGamesGridScreen() {
  const { params, variant } = useRoute<RouteProp<GamesStackParamList, 'RecentGamesGrid'>>().params
  const { games, isError, fetchMore, refetch } = useRecentGames(params)

  if (isError && !games.length) return <ErrorStateActions reload={refetch} />
  return <GamesGrid data={games} variant={variant} onEndReached={fetchMore} onRefresh={refetch} />
}
