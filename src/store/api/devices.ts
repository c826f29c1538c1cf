// Written by `npm run api` from the tables of operations. Change those.

import { createFamily } from '@/store/family'
import { devices } from '@/store/operations/devices'

export const {
  getUpdatePushNotificationDeviceUrl,
  useUpdatePushNotificationDeviceHook,
  getUpdatePushNotificationDeviceMutationKey,
  useUpdatePushNotificationDeviceMutationOptions,
  useUpdatePushNotificationDevice,
} = createFamily(devices)
