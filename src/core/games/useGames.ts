import { PAGE_BY_PAGE } from '@/core/reading/paging'
import { type PagedListOptions, usePagedList } from '@/core/reading/usePagedList'
import { useGetGamesV2Infinite } from '@/store/api/games'
import type { GamesPage, GameV2, GetGamesV2Params } from '@/store/records/games'

export const PAGE_SIZE = 12

const getItems = ({ results }: GamesPage) => results
const getId = ({ id }: GameV2) => id

/** Games by the player's filters. */
export function useGames(
  { resultsPerPage = PAGE_SIZE, ...params }: GetGamesV2Params,
  { isDeferred, ...options }: PagedListOptions<GamesPage> = {},
) {
  const read = useGetGamesV2Infinite(
    { resultsPerPage, filterDeviceType: 'mobile', ...params },
    { query: { ...options, ...PAGE_BY_PAGE } },
  )
  const list = usePagedList(read, { getItems, getId, pageSize: resultsPerPage, isDeferred })
  return { ...list, games: list.items, totalGames: list.totalItems }
}
