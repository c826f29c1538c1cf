import { useGetGamesV2Infinite } from '@/store/api/games'
import { getNextPageParam } from '@/store/helpers/getNextPageParam'
import type { GamesPage, GameV2, GetGamesV2Params } from '@/store/records/games'
import { type PagedListOptions, usePagedList } from '@/core/reading/usePagedList'

export const PAGE_SIZE = 12

const getList = (page: GamesPage) => page
const getId = ({ id }: GameV2) => id

/** Games by the player's filters. */
export function useGames(
  { resultsPerPage = PAGE_SIZE, ...params }: GetGamesV2Params,
  { isDeferred, ...options }: PagedListOptions<GamesPage> = {},
) {
  const read = useGetGamesV2Infinite(
    { resultsPerPage, filterDeviceType: 'mobile', ...params },
    { query: { ...options, initialPageParam: 0, getNextPageParam: page => getNextPageParam(page.pagingDetails) } },
  )
  const { items, totalItems, fetchMore } = usePagedList(read, { getList, getId, pageSize: resultsPerPage, isDeferred })
  const { refetch, isError } = read

  return { games: items, totalGames: totalItems, fetchMore, refetch, isError }
}
