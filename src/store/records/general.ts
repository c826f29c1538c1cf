import type { UnixSeconds } from './common'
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
