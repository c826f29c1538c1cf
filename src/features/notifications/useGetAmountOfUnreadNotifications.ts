import { useQueryClient } from '@tanstack/react-query'
import { useEffect, useRef } from 'react'
import { useGetNotificationsV3 } from '@/store/api/notifications'
import { NOTIFICATIONS_KEY } from './readState'

const REFRESH_MS = 100_000
const LISTS_KEY = [...NOTIFICATIONS_KEY, 'infinite']

/** The number on the bell; whenever it grows, the lists are read again. */
export function useGetAmountOfUnreadNotifications() {
  const client = useQueryClient()
  const { data, refetch } = useGetNotificationsV3(
    { isRead: false, pageSize: 0 },
    { query: { staleTime: REFRESH_MS, refetchInterval: REFRESH_MS, notifyOnChangeProps: ['data'] } },
  )
  const amountOfUnreadNotifications = data?.paging?.totalItems

  const previousAmount = useRef<number>(undefined)
  useEffect(() => {
    const [before = NaN, now = NaN] = [previousAmount.current, amountOfUnreadNotifications]
    if (before < now) void client.invalidateQueries({ queryKey: LISTS_KEY }, { cancelRefetch: false })
    // What was marked as read here stands so in the lists; what was elsewhere does when they next open.
    if (before > now) void client.invalidateQueries({ queryKey: LISTS_KEY, refetchType: 'none' })
    previousAmount.current = amountOfUnreadNotifications
  }, [client, amountOfUnreadNotifications])

  return { amountOfUnreadNotifications, refetch }
}
