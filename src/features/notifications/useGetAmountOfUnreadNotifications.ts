import { useQueryClient } from '@tanstack/react-query'
import { useEffect, useRef } from 'react'
import { useGetNotificationsV3 } from '@/store/api/notifications'
import { NOTIFICATIONS_KEY } from './readState'

const REFRESH_MS = 100_000

/** The number on the bell; whenever it changes, the lists are read again. */
export function useGetAmountOfUnreadNotifications() {
  const client = useQueryClient()
  const { data, refetch } = useGetNotificationsV3(
    { isRead: false, pageSize: 0 },
    { query: { staleTime: REFRESH_MS, refetchInterval: REFRESH_MS, notifyOnChangeProps: ['data'] } },
  )
  const amountOfUnreadNotifications = data?.paging?.totalItems

  const previousAmount = useRef<number>(undefined)
  useEffect(() => {
    const hasChanged = previousAmount.current !== amountOfUnreadNotifications
    if (hasChanged && previousAmount.current !== undefined && amountOfUnreadNotifications !== undefined)
      // Once the player has marked some as read, the lists are being read already, and long ones would begin anew.
      void client.invalidateQueries({ queryKey: [...NOTIFICATIONS_KEY, 'infinite'] }, { cancelRefetch: false })
    previousAmount.current = amountOfUnreadNotifications
  }, [client, amountOfUnreadNotifications])

  return { amountOfUnreadNotifications, refetch }
}
