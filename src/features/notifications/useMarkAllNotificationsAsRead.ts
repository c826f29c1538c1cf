import { useQueryClient } from '@tanstack/react-query'
import { useMarkAllNotificationsAsRead as useWrite } from '@/store/api/notifications'
import { markAsRead } from './readState'

/** Takes the id of the newest notification: later ones, which the player has not seen, stay unread. */
export function useMarkAllNotificationsAsRead() {
  const client = useQueryClient()
  const { mutateAsync } = useWrite()
  return (lastNotificationId: string) =>
    void markAsRead(client, undefined, () => mutateAsync({ data: { lastNotificationId } }))
}
