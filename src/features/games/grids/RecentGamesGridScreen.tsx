import { type RouteProp, useRoute } from '@react-navigation/native'
import { ErrorStateActions } from '@/common/ErrorStateActions'
import type { GamesStackParamList } from '@/navigation/routes'
import { useRecentGames } from '@/features/games/sliders/useRecentGames'
import { GameCardGrid } from './GameCardGrid'

export function RecentGamesGridScreen() {
  const { params, variant } = useRoute<RouteProp<GamesStackParamList, 'RecentGamesGrid'>>().params
  const { games, isError, fetchMore, refetch } = useRecentGames(params)

  if (isError && !games.length) return <ErrorStateActions reload={refetch} />
  return <GameCardGrid data={games} variant={variant} onEndReached={fetchMore} onRefresh={refetch} />
}
