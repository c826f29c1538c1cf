import { type PagedListOptions, usePagedList } from '@/core/reading/usePagedList'
import { useGetSportsByContentFilterInfinite } from '@/store/api/sports'
import { getNextPageParam } from '@/store/helpers/getNextPageParam'
import type { GetSportsByContentFilterParams, SportEvent, SportEventsPage } from '@/store/operations/sports'

export const SPORT_EVENTS_PAGE_SIZE = 20

const getItems = ({ events }: SportEventsPage) => events?.results
const getPaging = ({ events }: SportEventsPage) => events?.pagingDetails
const getId = ({ pkey }: SportEvent) => pkey

/** The matches on which a promotion can be used, with an empty entry for each one on its way. */
export function useSportEventsByContentFilter(
  { resultsPerPage = SPORT_EVENTS_PAGE_SIZE, ...params }: GetSportsByContentFilterParams,
  { isDeferred, ...options }: PagedListOptions<SportEventsPage> = {},
) {
  const read = useGetSportsByContentFilterInfinite(
    { resultsPerPage, ...params },
    {
      query: { ...options, initialPageParam: 0, getNextPageParam: page => getNextPageParam(getPaging(page)) },
    },
  )
  const list = usePagedList(read, { getItems, getPaging, getId, pageSize: resultsPerPage, isDeferred })
  return {
    ...list,
    events: list.items,
    totalEvents: list.totalItems,
    description: list.lastPage?.description,
    isLoading: read.isLoading,
    isFetching: read.isFetching,
  }
}
