import { PAGE_BY_PAGE } from '@/core/reading/paging'
import { type PagedRead, usePagedList } from '@/core/reading/usePagedList'
import type { TournamentRankingPage } from '@/store/records/tournaments'

const PAGE_SIZE = 100

/** A leaderboard comes in long pages and is read anew while it is shown. */
export const RANKING_PARAMS = { pageSize: PAGE_SIZE }
export const RANKING_QUERY = { ...PAGE_BY_PAGE, refetchInterval: 1_000_000 }

const getRows = (page: TournamentRankingPage) => page.data.filter(({ username }) => username !== '...')

/** The players on a leaderboard, best first, without the rows that only mark a gap. */
export const useTournamentRankingData = (read: PagedRead<TournamentRankingPage>) =>
  usePagedList(read, { getItems: getRows, getId: ({ id }) => id, pageSize: PAGE_SIZE })
