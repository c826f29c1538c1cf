import { read } from '@/store/operation'
import type { GameJackpotAmount } from '@/store/records/jackpots'

export const jackpots = {
  GetJackpotsV2: read('/jackpots').query<object>().answer<unknown>(),
  GetRecentJackpotWins: read('/jackpots/recentwins').query<object>().answer<unknown>(),
  GetTopJackpotWins: read('/jackpots/topwins').query<object>().answer<unknown>(),
  GetGameToJackpotMap: read('/jackpots/games').query<{ gameIds: number[] }>().answer<GameJackpotAmount[]>(),
}
