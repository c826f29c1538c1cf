import { brands } from '@/brands/brands'
import type { TenantName } from '@/brands/config.types'
import type { GameV2 } from '@/store/operations/games'

/** What a game is best known for, as the key of its label. */
export function getBadgeKey(game: GameV2, tenant: TenantName) {
  if (game.isExclusive) return 'games.exclusiveLabel'
  if (game.isNew) return 'games.newLabel'
  if (game.isFeatured) return brands[tenant].featuredLabel
  if (game.hasJackpot) return 'games.jackpotLabel'
  return game.isLive ? 'games.liveLabel' : undefined
}
