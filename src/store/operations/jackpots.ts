import { read } from '@/store/operation'

/** What a game's card shows; a game without a jackpot has no row. */
export type GameJackpotAmount = {
  gameId: number
  /** In euro. */
  amount: number
}

export const jackpots = {
  GetJackpotsV2: read('/jackpots').query<Record<string, never>>().answer<unknown>(),
  GetRecentJackpotWins: read('/jackpots/recentwins').query<Record<string, never>>().answer<unknown>(),
  GetTopJackpotWins: read('/jackpots/topwins').query<Record<string, never>>().answer<unknown>(),
  GetGameToJackpotMap: read('/jackpots/games').query<{ gameIds: number[] }>().list<GameJackpotAmount>(),
}
