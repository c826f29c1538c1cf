import { useQueryClient } from '@tanstack/react-query'
import { useMarkNotificationsAsRead as useWrite } from '@/store/api/notifications'
import { markAsRead } from './readState'

export function useMarkNotificationsAsRead() {
  const client = useQueryClient()
  const { mutateAsync } = useWrite()
  return (ids: string[]) => void markAsRead(client, ids, () => mutateAsync({ data: ids }))
}
