import type { QueryClient } from '@tanstack/react-query'
import { PAGE_BY_PAGE } from '@/core/reading/paging'
import { type PagedListOptions, usePagedList } from '@/core/reading/usePagedList'
import { getGetGamesV2InfiniteQueryKey, getGetGamesV2Url, useGetGamesV2Infinite } from '@/store/api/games'
import type { GamesPage, GameV2, GetGamesV2Params } from '@/store/operations/games'
import { createInstance } from '@/store/useCustomInstance'

export const PAGE_SIZE = 12

const getItems = ({ results }: GamesPage) => results
const getId = ({ id }: GameV2) => id

const complete = ({ resultsPerPage = PAGE_SIZE, ...params }: GetGamesV2Params) => ({
  resultsPerPage,
  filterDeviceType: 'mobile' as const,
  ...params,
})

/** Games by the player's filters. */
export function useGames(filters: GetGamesV2Params, { isDeferred, ...options }: PagedListOptions<GamesPage> = {}) {
  const params = complete(filters)
  const read = useGetGamesV2Infinite(params, { query: { ...options, ...PAGE_BY_PAGE } })
  const list = usePagedList(read, { getItems, getId, pageSize: params.resultsPerPage, isDeferred })
  return { ...list, games: list.items, totalGames: list.totalItems }
}

/** The first page of such games, which screens then find in the cache. */
export async function fetchGames(client: QueryClient, filters: GetGamesV2Params) {
  const params = complete(filters)
  const { pages } = await client.fetchInfiniteQuery({
    queryKey: getGetGamesV2InfiniteQueryKey(params),
    queryFn: (): Promise<GamesPage> =>
      createInstance(client)(getGetGamesV2Url({ ...params, currentPageNumber: 0 }), {}),
    ...PAGE_BY_PAGE,
  })
  return pages[0]!.results
}
