import { PAGE_BY_PAGE } from '@/core/reading/paging'
import { type PagedRead, usePagedList } from '@/core/reading/usePagedList'
import type { TournamentRankingPage } from '@/store/records/tournaments'

const PAGE_SIZE = 100

/** A leaderboard is read anew while it is shown, and so is the player's own place beside it. */
export const WHILE_SHOWN = { refetchInterval: 1_000_000 }

/** Comes in long pages. */
export const RANKING_PARAMS = { pageSize: PAGE_SIZE }
export const RANKING_QUERY = { ...PAGE_BY_PAGE, ...WHILE_SHOWN }

const getRows = (page: TournamentRankingPage) => page.data?.filter(({ username }) => username !== '...')

/** The players on a leaderboard, best first, without the rows that only mark a gap. */
export const useTournamentRankingData = (read: PagedRead<TournamentRankingPage>) =>
  usePagedList(read, { getItems: getRows, getId: ({ id }) => id, pageSize: PAGE_SIZE })
