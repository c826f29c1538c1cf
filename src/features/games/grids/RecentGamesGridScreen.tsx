import { ErrorStateActions } from '@/common/ErrorStateActions'
import { useParams } from '@/core/screens/useParams'
import { GamesGrid } from '@/features/games/cards/GamesGrid'
import { useRecentGames } from '@/features/games/sliders/useRecentGames'

export function RecentGamesGridScreen() {
  const { params, variant } = useParams('RecentGamesGrid')
  const { games, isError, fetchMore, refetch } = useRecentGames(params)

  if (isError && !games.length) return <ErrorStateActions reload={refetch} />
  return <GamesGrid data={games} variant={variant} onEndReached={fetchMore} onRefresh={refetch} />
}
