import { useGetSportsByContentFilterInfinite } from '@/store/api/sports'
import { getNextPageParam } from '@/store/helpers/getNextPageParam'
import type { GetSportsByContentFilterParams, SportEvent, SportEventsPage } from '@/store/records/sports'
import { type PagedListOptions, usePagedList } from '@/core/reading/usePagedList'

export const SPORT_EVENTS_PAGE_SIZE = 20

const getList = ({ events }: SportEventsPage) => events
const getId = ({ pkey }: SportEvent) => pkey

/** The sport events on which a promotion can be used. */
export function useSportEventsByContentFilter(
  { resultsPerPage = SPORT_EVENTS_PAGE_SIZE, ...params }: GetSportsByContentFilterParams,
  { isDeferred, ...options }: PagedListOptions<SportEventsPage> = {},
) {
  const read = useGetSportsByContentFilterInfinite(
    { resultsPerPage, ...params },
    {
      query: { ...options, initialPageParam: 0, getNextPageParam: page => getNextPageParam(page.events.pagingDetails) },
    },
  )
  const list = usePagedList(read, { getList, getId, pageSize: resultsPerPage, isDeferred })
  const { refetch, isLoading, isFetching } = read

  return {
    events: list.items,
    totalEvents: list.totalItems,
    description: list.lastPage?.description,
    fetchMore: list.fetchMore,
    refetch,
    isLoading,
    isFetching,
  }
}
