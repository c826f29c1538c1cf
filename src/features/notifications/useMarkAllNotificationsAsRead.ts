import { useQueryClient } from '@tanstack/react-query'
import { useWrite } from '@/core/writing/useWrite'
import { useMarkAllNotificationsAsReadHook } from '@/store/api/notifications'
import { markAsRead } from './readState'

/** Takes the id of the newest notification: later ones, which the player has not seen, stay unread. */
export function useMarkAllNotificationsAsRead() {
  const client = useQueryClient()
  const send = useMarkAllNotificationsAsReadHook()
  return useWrite({
    changes: ['notifications'],
    run: (lastNotificationId: string) => markAsRead(client, undefined, () => send({ lastNotificationId })),
  }).run
}
