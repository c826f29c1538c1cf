import { PAGE_BY_PAGE } from '@/core/reading/paging'
import { useGetNotificationsV3Infinite } from '@/store/api/notifications'
import { NOTIFICATIONS_KEY } from './readState'

/** All notifications, or with `false` the unread ones, also of kinds that this version cannot show. */
export const useGetNotifications = (isRead?: false) =>
  useGetNotificationsV3Infinite(
    { pageSize: 20, isRead },
    { query: { queryKey: [...NOTIFICATIONS_KEY, 'infinite', isRead], staleTime: 100_000, ...PAGE_BY_PAGE } },
  )
