import { useQueryClient } from '@tanstack/react-query'
import { useWrite } from '@/core/writing/useWrite'
import { useMarkNotificationsAsReadHook } from '@/store/api/notifications'
import { markAsRead } from './readState'

export function useMarkNotificationsAsRead() {
  const client = useQueryClient()
  const send = useMarkNotificationsAsReadHook()
  return useWrite({
    changes: ['notifications'],
    getPart: (ids: string[]) => ids.join(),
    run: (ids: string[]) => markAsRead(client, ids, () => send(ids)),
  }).run
}
