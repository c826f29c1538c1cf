import { useGetNotificationsV3 } from '@/store/api/notifications'
import { isSupportedNotification } from './isSupportedNotification'

const REFRESH_MS = 60_000

/** Unread notifications that ask to be seen at once; nothing before the first answer. */
export function useGetPopupAndToastNotifications() {
  const { data } = useGetNotificationsV3(
    { isRead: false, pageSize: 10, notificationStyles: ['Popup', 'Toast'] },
    { query: { staleTime: REFRESH_MS, refetchInterval: REFRESH_MS } },
  )
  // Marking them as read changes this answer at once; the back end drops them a moment later.
  return data?.notifications?.filter(notification => !notification.isRead && isSupportedNotification(notification))
}
