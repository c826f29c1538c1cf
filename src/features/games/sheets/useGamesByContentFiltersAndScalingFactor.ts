import { PAGE_SIZE } from '@/common/games/useGames'
import { type PagedListOptions, usePagedList } from '@/core/reading/usePagedList'
import { useGetGamesByContentFilterAndScalingFactorInfinite } from '@/store/api/games'
import { getNextPageParam } from '@/store/helpers/getNextPageParam'
import type {
  GamesByContentFilterPage,
  GameV2,
  GetGamesByContentFilterAndScalingFactorParams,
} from '@/store/operations/games'

const getItems = ({ games }: GamesByContentFilterPage) => games?.results
const getPaging = ({ games }: GamesByContentFilterPage) => games?.pagingDetails
const getId = ({ id }: GameV2) => id

/** The games on which a promotion can be used. */
export function useGamesByContentFiltersAndScalingFactor(
  { resultsPerPage = PAGE_SIZE, ...params }: GetGamesByContentFilterAndScalingFactorParams,
  { isDeferred, ...options }: PagedListOptions<GamesByContentFilterPage> = {},
) {
  const read = useGetGamesByContentFilterAndScalingFactorInfinite(
    { resultsPerPage, ...params },
    {
      query: { ...options, initialPageParam: 0, getNextPageParam: page => getNextPageParam(getPaging(page)) },
    },
  )
  const list = usePagedList(read, { getItems, getPaging, getId, pageSize: resultsPerPage, isDeferred })

  return {
    ...list,
    games: list.items,
    totalGames: list.totalItems,
    description: list.lastPage?.description,
    scalingFactor: list.lastPage?.scalingFactor,
  }
}
