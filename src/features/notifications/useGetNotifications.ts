import { useFetchNextPage } from '@/core'
import { useGetNotificationsV3Infinite } from '@/store/api/notifications'
import { getNextPageParam } from '@/store/helpers/getNextPageParam'
import { isSupportedNotification } from './isSupportedNotification'
import { NOTIFICATIONS_KEY } from './readState'

/** All notifications, or with `false` the unread ones. */
export function useGetNotifications(isRead?: false) {
  const query = useGetNotificationsV3Infinite(
    { pageSize: 20, isRead },
    {
      query: {
        queryKey: [...NOTIFICATIONS_KEY, 'infinite', isRead],
        staleTime: 100_000,
        initialPageParam: 0,
        getNextPageParam: ({ paging }) => getNextPageParam(paging),
      },
    },
  )
  const { data, isLoading, isError, refetch } = query
  return {
    notifications: data?.pages.flatMap(page => page.notifications).filter(isSupportedNotification) ?? [],
    isLoading,
    isError,
    refetch,
    fetchMore: useFetchNextPage(query),
  }
}
