import type { Handlers } from './call'
import { forPlayer } from './forPlayer'
import { takePage, toFlag, toList } from './query'

/** Reads come from a copy that lags behind the writes. */
const later = (write: () => void) => void setTimeout(write, 800)

export const notifications: Handlers = {
  GetNotificationsV3: forPlayer(({ player, query }) => {
    const isRead = toFlag(query.isRead)
    const styles = toList(query.notificationStyles)
    const found = player.notifications.filter(
      notification =>
        (isRead === undefined || notification.isRead === isRead) &&
        (!styles.length || styles.includes(notification.notificationStyle ?? '')),
    )
    const { items, paging } = takePage(found, query.pageNumber, query.pageSize, 20)
    return { notifications: items, paging }
  }),
  MarkNotificationsAsRead: forPlayer(({ player, body }) =>
    later(() => {
      for (const notification of player.notifications)
        notification.isRead ||= body.includes(notification.notificationId)
    }),
  ),
  /** Later ones, which the player has not seen yet, stay unread. */
  MarkAllNotificationsAsRead: forPlayer(({ player, body }) => {
    const last = player.notifications.findIndex(({ notificationId }) => notificationId === body.lastNotificationId)
    const seen = player.notifications.slice(Math.max(last, 0))
    later(() => {
      for (const notification of seen) notification.isRead = true
    })
  }),
}
