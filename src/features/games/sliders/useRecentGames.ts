import { PAGE_BY_PAGE } from '@/core/reading/paging'
import { type PagedListOptions, usePagedList } from '@/core/reading/usePagedList'
import { useGetRecentGamesV2Infinite } from '@/store/api/favourite-and-recent-games'
import type { GamesPage, GameV2, GetGamesV2Params } from '@/store/operations/games'

export const PAGE_SIZE = 12

const getItems = ({ results }: GamesPage) => results
const getId = ({ id }: GameV2) => id

/** The games of the logged-in player, the last one played first. */
export function useRecentGames(
  { resultsPerPage = PAGE_SIZE, ...params }: GetGamesV2Params = {},
  { isDeferred, ...options }: PagedListOptions<GamesPage> = {},
) {
  const read = useGetRecentGamesV2Infinite({ resultsPerPage, ...params }, { query: { ...options, ...PAGE_BY_PAGE } })
  const list = usePagedList(read, { getItems, getId, pageSize: resultsPerPage, isDeferred })
  return { ...list, games: list.items, totalGames: list.totalItems }
}
