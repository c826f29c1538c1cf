import { useFetchNextPage } from '@/core'
import { mergePages } from '@/core/reading/mergePages'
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
  const { data, isLoading, isLoadingError, refetch } = query
  const pages = data?.pages.map(page => page.notifications) ?? []
  return {
    notifications: mergePages(pages, ({ notificationId }) => notificationId).filter(isSupportedNotification),
    isLoading,
    /** Without an earlier answer to show. */
    isError: isLoadingError,
    refetch,
    fetchMore: useFetchNextPage(query),
  }
}
