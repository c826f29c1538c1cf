import { EPushNotificationChannelType } from '@/base/enums'
import { device } from '@/platform/device'
import { getPlatform } from '@/platform/getDeviceType'
import { useUpdatePushNotificationDeviceHook } from '@/store/api/devices'

/** Tells the back end where to send the player's push messages. Without a token it sends none to this device. */
export function useSendPushToken() {
  const updateDevice = useUpdatePushNotificationDeviceHook()

  // A failure needs no care: the next time in front sends it again, and a logout ends the token itself.
  return (deviceToken: string | null) =>
    updateDevice({
      deviceToken,
      deviceId: device.id,
      platformType: getPlatform(),
      channelType: EPushNotificationChannelType.FCM,
    }).catch(() => {})
}
