import { useQueryClient } from '@tanstack/react-query'
import { useWrite } from '@/core/writing/useWrite'
import { getGetFastTrackNotificationsQueryKey, useMarkFastTrackNotificationAsReadHook } from './api'
import type { FasttrackNotification } from './records'

export function useMarkFasttrackNotificationAsRead() {
  const client = useQueryClient()
  const queryKey = getGetFastTrackNotificationsQueryKey()
  const send = useMarkFastTrackNotificationAsReadHook()
  const { run } = useWrite({
    changes: ['fasttrackNotification'],
    getPart: (messageId: string) => messageId,
    async run(messageId: string) {
      await client.cancelQueries({ queryKey })
      await send({ MessageId: messageId })
    },
    refresh: () => client.invalidateQueries({ queryKey }),
  })
  return (messageId: FasttrackNotification['MessageId']) => {
    if (messageId !== undefined) void run(String(messageId))
  }
}
