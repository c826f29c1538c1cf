import { read, write } from '@/store/operation'
import type { FasttrackConfig, FasttrackLoginResponse, FasttrackNotificationList } from './records'

export const fasttrackConfig = {
  GetFastTrackConfig: read('/api/v1/config/{brandName}').answer<FasttrackConfig>(),
}

export const fasttrack = {
  /** A POST request without a body. Its answer is cached like a read, because it is valid for the whole login. */
  AuthenticateFastTrack: {
    ...read('/Platform/LoginAuthToken').answer<FasttrackLoginResponse>(),
    method: 'POST' as const,
  },
  GetFastTrackNotifications: read('/Notifications/v2/user-notifications')
    .query<{ 'unread-only': boolean }>()
    .answer<FasttrackNotificationList>(),
  MarkFastTrackNotificationAsRead: write('POST', '/Notifications/MarkNotificationAsRead').body<{ MessageId: string }>(),
}
