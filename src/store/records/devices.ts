import type { EPlatformType, EPushNotificationChannelType } from '@/store/enums'

export type PushNotificationDeviceRequest = {
  /** Null without the player's permission. */
  deviceToken: string | null
  deviceId: string
  platformType: EPlatformType
  channelType: EPushNotificationChannelType
}
