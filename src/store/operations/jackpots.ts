import { read } from '@/store/operation'
import type { GameJackpotAmount } from '@/store/records/jackpots'

export const jackpots = {
  GetJackpotsV2: read('/jackpots').query<Record<string, never>>().answer<unknown>(),
  GetRecentJackpotWins: read('/jackpots/recentwins').query<Record<string, never>>().answer<unknown>(),
  GetTopJackpotWins: read('/jackpots/topwins').query<Record<string, never>>().answer<unknown>(),
  GetGameToJackpotMap: read('/jackpots/games').query<{ gameIds: number[] }>().answer<GameJackpotAmount[]>(),
}
