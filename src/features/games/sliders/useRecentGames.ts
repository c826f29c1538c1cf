import { type PagedListOptions, usePagedList } from '@/core/reading/usePagedList'
import { useGetRecentGamesV2Infinite } from '@/store/api/favourite-and-recent-games'
import { getNextPageParam } from '@/store/helpers/getNextPageParam'
import type { GamesPage, GameV2, GetGamesV2Params } from '@/store/records/games'

export const PAGE_SIZE = 12

const getList = (page: GamesPage) => page
const getId = ({ id }: GameV2) => id

/** The games of the logged-in player, the last one played first. */
export function useRecentGames(
  { resultsPerPage = PAGE_SIZE, ...params }: GetGamesV2Params = {},
  { isDeferred, ...options }: PagedListOptions<GamesPage> = {},
) {
  const read = useGetRecentGamesV2Infinite(
    { resultsPerPage, ...params },
    { query: { ...options, initialPageParam: 0, getNextPageParam: page => getNextPageParam(page.pagingDetails) } },
  )
  const { items, fetchMore } = usePagedList(read, { getList, getId, pageSize: resultsPerPage, isDeferred })
  const { data, refetch, isError } = read

  return { games: items, totalGames: data?.pages[0]?.pagingDetails.totalItems, fetchMore, refetch, isError }
}
