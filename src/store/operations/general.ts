import { read, write } from '@/store/operation'
import type { UnixSeconds } from '@/store/records/common'
import type { GameV2 } from './games'

export type Country = {
  /** Two letters. */
  code: string
  name: string
  isCurrent?: boolean
  isBlockedFromRegistration?: boolean
  isGloballyBlocked?: boolean
}

export type WinEntry = {
  gameId: number
  game?: GameV2
  /** Euro. */
  amount: number
  /** Euro. */
  stake: number
  timestamp: UnixSeconds
  username: string
  userInfo?: { isMale?: boolean; province?: string }
  isBigWin?: boolean
}

export type GetRecentWinsParams = { isLive?: boolean; gametypes?: string[] }

export type GetTopWinsParams = GetRecentWinsParams & { startdate?: UnixSeconds; enddate?: UnixSeconds }

/** `email` and whatever else the link in the e-mail carried. */
export type UnsubscribeFromNotificationsRequest = { email: string; [linkParameter: string]: string }

export const general = {
  GetCountries: read('/general/countries').list<Country>(),
  GetCurrentCountry: read('/general/countries/current').answer<unknown>(),
  GetGamesCategories: read('/general/games/categories').query<Record<string, never>>().answer<unknown>(),
  GetGameStudios: read('/general/games/studios').query<Record<string, never>>().answer<unknown>(),
  GetGamesThemes: read('/general/games/themes').query<Record<string, never>>().answer<unknown>(),
  UnsubscribeFromNotifications: write(
    'POST',
    '/general/notifications/unsubscribe',
  ).body<UnsubscribeFromNotificationsRequest>(),
  GetRecentWins: read('/general/wins/recent').query<GetRecentWinsParams>().list<WinEntry>(),
  GetTopWins: read('/general/wins/top').query<GetTopWinsParams>().list<WinEntry>(),
  GetSportTopWins: read('/general/sport/wins/top').query<Record<string, never>>().answer<unknown>(),
}
