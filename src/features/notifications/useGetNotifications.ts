import type { InfiniteData } from '@tanstack/react-query'
import { PAGE_BY_PAGE } from '@/core/reading/paging'
import { useGetNotificationsV3Infinite } from '@/store/api/notifications'
import type { UserNotificationsPage } from '@/store/records/notifications'
import { isSupportedNotification } from './isSupportedNotification'
import { NOTIFICATIONS_KEY } from './readState'

const keepSupported = ({ pages, ...rest }: InfiniteData<UserNotificationsPage, number>) => ({
  ...rest,
  pages: pages.map(page => ({ ...page, notifications: page.notifications.filter(isSupportedNotification) })),
})

/** All notifications, or with `false` the unread ones. */
export const useGetNotifications = (isRead?: false) =>
  useGetNotificationsV3Infinite(
    { pageSize: 20, isRead },
    {
      query: {
        queryKey: [...NOTIFICATIONS_KEY, 'infinite', isRead],
        staleTime: 100_000,
        select: keepSupported,
        ...PAGE_BY_PAGE,
      },
    },
  )
