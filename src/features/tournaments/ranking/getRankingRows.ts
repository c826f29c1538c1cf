import type { ListRead } from '@/core/reading/ListRead'
import type { TournamentRankingEntry } from '@/store/records/tournaments'

/** A leaderboard as one player sees it. */
export type Leaderboard = {
  ranking: ListRead<TournamentRankingEntry>
  ownEntries: readonly TournamentRankingEntry[]
  username?: string
}

export type RankingRow = { entry: TournamentRankingEntry; isHighlighted: boolean }

/** The player's own places, then all others. An empty entry is one that is still on its way. */
export function getRankingRows(
  entries: readonly (TournamentRankingEntry | undefined)[],
  { ownEntries, username }: Omit<Leaderboard, 'ranking'>,
) {
  const ownIds = new Set(ownEntries.map(({ id }) => id))
  return {
    ownRows: ownEntries.map((entry): RankingRow => ({ entry, isHighlighted: true })),
    otherRows: entries
      .filter(entry => !entry || !ownIds.has(entry.id))
      .map(entry => entry && { entry, isHighlighted: !!username && entry.username === username }),
  }
}
