// Written by `npm run api` from the tables of operations. Change those.

import { createFamily } from '@/store/family'
import { notifications } from '@/store/operations/notifications'

export const {
  getGetNotificationsV3Url,
  useGetNotificationsV3Hook,
  getGetNotificationsV3QueryKey,
  useGetNotificationsV3QueryOptions,
  useGetNotificationsV3,
  getGetNotificationsV3InfiniteQueryKey,
  useGetNotificationsV3InfiniteQueryOptions,
  useGetNotificationsV3Infinite,
  getMarkNotificationsAsReadUrl,
  useMarkNotificationsAsReadHook,
  getMarkNotificationsAsReadMutationKey,
  useMarkNotificationsAsReadMutationOptions,
  useMarkNotificationsAsRead,
  getMarkAllNotificationsAsReadUrl,
  useMarkAllNotificationsAsReadHook,
  getMarkAllNotificationsAsReadMutationKey,
  useMarkAllNotificationsAsReadMutationOptions,
  useMarkAllNotificationsAsRead,
} = createFamily(notifications)
