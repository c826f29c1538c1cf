import { read, write } from '@/store/operation'
import type { FasttrackConfig, FasttrackLoginResponse, FasttrackNotificationList } from './records'

export const fasttrackConfig = {
  GetFastTrackConfig: read('/api/v1/config/{brandName}').answer<FasttrackConfig>(),
}

export const fasttrack = {
  /** Without a body and kept like a read: one login to the service lasts as long as the player's. */
  AuthenticateFastTrack: {
    ...read('/Platform/LoginAuthToken').answer<FasttrackLoginResponse>(),
    method: 'POST' as const,
  },
  GetFastTrackNotifications: read('/Notifications/v2/user-notifications')
    .query<{ 'unread-only': boolean }>()
    .answer<FasttrackNotificationList>(),
  MarkFastTrackNotificationAsRead: write('POST', '/Notifications/MarkNotificationAsRead').body<{ MessageId: string }>(),
}
