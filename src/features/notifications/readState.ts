import type { InfiniteData, Query, QueryClient } from '@tanstack/react-query'
import { READ_REPLICA_SYNC_TIMEOUT } from '@/base/constants'
import { getGetNotificationsV3QueryKey } from '@/store/api/notifications'
import { writeOptimistically } from '@/store/helpers/writeOptimistically'
import type { UserNotificationsPage } from '@/store/operations/notifications'

type CachedNotifications = UserNotificationsPage | InfiniteData<UserNotificationsPage>

/** The beginning of every notifications key: the count, the lists, popups and toasts. */
export const NOTIFICATIONS_KEY = getGetNotificationsV3QueryKey()

/** Shows notifications as read, all of them without a list of ids, while the write tells the back end. */
export async function markAsRead(client: QueryClient, ids: string[] | undefined, write: () => Promise<unknown>) {
  const markPage = (page: UserNotificationsPage) => ({
    ...page,
    notifications: page.notifications?.map(notification =>
      !ids || ids.includes(notification.notificationId) ? { ...notification, isRead: true } : notification,
    ),
  })
  const mark = (data: CachedNotifications) =>
    'pages' in data ? { ...data, pages: data.pages.map(markPage) } : markPage(data)

  // The write breaks off what is being read.
  const wasReading = client.isFetching({ queryKey: NOTIFICATIONS_KEY }) > 0
  // A failure needs no message: the notifications turn unread again.
  const isDone = await writeOptimistically(client, NOTIFICATIONS_KEY, mark, write).then(
    () => true,
    () => false,
  )
  // The list of all may be long, and shows already what has changed. It is read anew when it next opens.
  const isShown = ({ queryKey }: Query) => !!ids && isDone && !wasReading && queryKey.at(-1) === undefined
  // The back end reads from a copy that lags behind its writes.
  setTimeout(() => {
    void client.invalidateQueries({ queryKey: NOTIFICATIONS_KEY, refetchType: 'none' })
    void client.refetchQueries({ queryKey: NOTIFICATIONS_KEY, type: 'active', predicate: query => !isShown(query) })
  }, READ_REPLICA_SYNC_TIMEOUT)
}
