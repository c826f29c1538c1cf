import { createFamily } from '@/store/family'
import { fasttrack, fasttrackConfig } from './operations'
import { useConfigurationInstance, useCustomInstance } from './useCustomInstance'

export const { useGetFastTrackConfig } = createFamily(fasttrackConfig, useConfigurationInstance)

export const {
  useAuthenticateFastTrack,
  getGetFastTrackNotificationsQueryKey,
  useGetFastTrackNotifications,
  useMarkFastTrackNotificationAsReadHook,
} = createFamily(fasttrack, useCustomInstance)
