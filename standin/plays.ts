import type { UnixSeconds } from '@/store/records/common'
import type { Player } from './players'

export type Play = { gameName: string; startedAt: UnixSeconds; endedAt?: UnixSeconds; rounds?: number }

const now = () => Math.floor(Date.now() / 1000)

/** The longer someone plays, the more is bet and won: a spin every six seconds, a win with every fifth. */
export function getFiguresAfter(seconds: number) {
  const spins = Math.floor(seconds / 6)
  return { amountBet: (spins * 20) / 100, amountWon: (Math.floor(spins / 5) * 80) / 100 }
}

export function endPlay({ plays }: Player) {
  const last = plays.at(-1)
  if (last) last.endedAt ??= now()
}

/** Nobody tells when a game is left, so it counts as played until the next one starts or the gaming session ends. */
export function startPlay(player: Player, gameName: string) {
  endPlay(player)
  player.plays.push({ gameName, startedAt: now() })
}

/** Whose game this is: its page doesn't say, so it is the one who started it last. */
export const findLastPlayer = (players: Player[], gameName: string) =>
  players
    .filter(({ plays }) => plays.at(-1)?.gameName === gameName)
    .sort((a, b) => b.plays.at(-1)!.startedAt - a.plays.at(-1)!.startedAt)[0]

/** Seconds played since the login, by game. */
export function getPlayTimes({ plays, startup: { startCurrentSession = 0 } }: Player) {
  const times = new Map<string, number>()
  for (const { gameName, startedAt, endedAt = now() } of plays) {
    if (startedAt >= startCurrentSession) times.set(gameName, (times.get(gameName) ?? 0) + endedAt - startedAt)
  }
  return times
}
