import type { EPlatformType, EPushNotificationChannelType } from '@/base/enums'
import { write } from '@/store/operation'

export type PushNotificationDeviceRequest = {
  /** Null without the player's permission. */
  deviceToken: string | null
  deviceId: string
  platformType: EPlatformType
  channelType: EPushNotificationChannelType
}

export const devices = {
  UpdatePushNotificationDevice: write('PUT', '/devices/pushnotifications').body<PushNotificationDeviceRequest>(),
}
