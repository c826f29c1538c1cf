import { write } from '@/store/operation'
import type { PushNotificationDeviceRequest } from '@/store/records/devices'

export const devices = {
  UpdatePushNotificationDevice: write('PUT', '/devices/pushnotifications').body<PushNotificationDeviceRequest>(),
}
