import type { Handlers } from './call'
import { findGames, toGamesPage } from './findGames'
import { forPlayer } from './forPlayer'

export const favouriteAndRecentGames: Handlers = {
  GetRecentGamesV2: forPlayer(({ world, player, query }) => {
    const played = player.recentGames.flatMap(id => world.games.find(game => game.id === id) ?? [])
    return toGamesPage(findGames(played, query), query)
  }),

  GetGamePromotionInfo: forPlayer(({ world, player, path }) => {
    const game = world.games.find(({ id }) => id === Number(path.gameId))
    if (!player.playthroughBonus || !game) return { playthroughBonusInfo: null }
    const scalingFactor = game.isLive ? 0.1 : game.categories.includes('Table games') ? 0 : 1
    return {
      playthroughBonusInfo: { scalingFactor, isBonusBalanceEligible: scalingFactor > 0, ...player.playthroughBonus },
    }
  }),
}
