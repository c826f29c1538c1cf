import type { Handlers } from './call'
import { toList } from './query'

export const jackpots: Handlers = {
  GetGameToJackpotMap: ({ world, query }) => {
    const asked = toList(query.gameIds)
    return world.games.flatMap(game => {
      if (!game.jackpot || !asked.includes(String(game.id))) return []
      const amount = Math.round(game.jackpot * 100) / 100
      // It has grown by the next time anybody looks.
      game.jackpot += 1.37
      return { gameId: game.id, amount }
    })
  },
}
