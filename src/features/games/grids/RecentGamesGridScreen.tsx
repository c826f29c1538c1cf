import { useParams } from '@/core/screens/useParams'
import { GamesGrid } from '@/features/games/cards/GamesGrid'
import { useRecentGames } from '@/features/games/sliders/useRecentGames'

export function RecentGamesGridScreen() {
  const { params, variant } = useParams('RecentGamesGrid')
  return <GamesGrid read={useRecentGames(params)} variant={variant} />
}
