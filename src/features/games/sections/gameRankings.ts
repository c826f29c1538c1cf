import { formatNumber } from '@/base/format/number'
import type { StampType } from '@/design-system/atoms/Stamp'
import { IconSource } from '@/design-system/icons/IconSource'
import type { GamesRtpRanking, GameV2, RtpRankingEntry } from '@/store/operations/games'

type RankingLook = {
  list: Exclude<keyof GamesRtpRanking, 'windowMinutes'>
  stamp: { type: StampType; icon: IconSource }
}

/** What each type of section ranks. */
export const GAME_RANKINGS = {
  HotGames: { list: 'hottest', stamp: { type: 'error', icon: IconSource.FireFilled } },
  ColdGames: { list: 'coolest', stamp: { type: 'info', icon: IconSource.SnowflakeFilled } },
  PayoutParadise: { list: 'topWins', stamp: { type: 'success', icon: IconSource.CloverFilled } },
} as const satisfies Record<string, RankingLook>
export type GameRankingType = keyof typeof GAME_RANKINGS
export type RankingStamp = RankingLook['stamp']

export type RankedGame = { game: GameV2; rtp: number }

/** In ranking order; a game that is gone leaves its place to the next one. */
export const toRankedGames = (entries: readonly RtpRankingEntry[], games: readonly GameV2[]) =>
  entries.flatMap(({ gameId, rtp }): RankedGame[] => {
    const game = games.find(({ id }) => id === gameId)
    return game ? [{ game, rtp }] : []
  })

/** The text for a period and what to fill in: minutes, or from an hour on hours with at most one decimal. */
export const getDuration = (minutes: number, language: string) =>
  minutes < 60
    ? ({ key: 'games.gameRanking.durationMinutes', count: String(minutes) } as const)
    : ({
        key: 'games.gameRanking.durationHours',
        count: formatNumber(minutes / 60, language, { maximumFractionDigits: 1 }),
      } as const)
