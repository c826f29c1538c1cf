import { paged, write } from '@/store/operation'
import type { GetNotificationsV3Params, UserNotificationsPage } from '@/store/records/notifications'

export const notifications = {
  GetNotificationsV3: paged('/notifications/v3', 'pageNumber')
    .query<GetNotificationsV3Params>()
    .answer<UserNotificationsPage>(),
  /** The body is the bare list of notification ids. */
  MarkNotificationsAsRead: write('PUT', '/notifications/mark-as-read').body<string[]>(),
  MarkAllNotificationsAsRead: write('PUT', '/notifications/mark-all-as-read').body<{ lastNotificationId: string }>(),
}
