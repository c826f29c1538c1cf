import type { Handlers } from './call'
import { forPlayer } from './forPlayer'

export const gameSessionSummaries: Handlers = {
  GetGameSessionSummariesForLoginSession: forPlayer(({ player, world }) =>
    player.recentGames.slice(0, 3).flatMap((id, index) => {
      const game = world.games.find(game => game.id === id)
      return game ? { gameName: game.name, totalBetAmount: 12.4 - index * 3, totalWinAmount: index * 5.5 } : []
    }),
  ),
}
