import { useQueryClient } from '@tanstack/react-query'
import { getGetFastTrackNotificationsQueryKey, useMarkFastTrackNotificationAsRead } from './api'
import type { FasttrackNotification } from './records'

export function useMarkFasttrackNotificationAsRead() {
  const client = useQueryClient()
  const queryKey = getGetFastTrackNotificationsQueryKey()
  const { mutate } = useMarkFastTrackNotificationAsRead({
    mutation: {
      onMutate: () => client.cancelQueries({ queryKey }),
      onSettled: () => client.invalidateQueries({ queryKey }),
    },
  })
  return (messageId: FasttrackNotification['MessageId']) => {
    if (messageId !== undefined) mutate({ data: { MessageId: String(messageId) } })
  }
}
