import { useQueryClient } from '@tanstack/react-query'
import { useEffect, useEffectEvent, useState } from 'react'
import { createLogger } from '@/base/createLogger'
import { config } from '@/brands/config'
import { useAuthenticatedStartup } from '@/core/account/useAuthenticatedStartup'
import { useAllowedOffers } from '@/core/prompts/useAllowedOffers'
import { useIsHeldByBreak } from '@/core/prompts/useBreakEnd'
import { usePrompt } from '@/core/prompts/usePrompt'
import { renewReads } from '@/core/reading/refreshes'
import { showPlayerToast } from '@/core/session/showPlayerToast'
import { rememberLogin } from '@/login/loginEnd'
import { useAuthStore } from '@/login/useAuthStore'
import {
  getGetFastTrackNotificationsQueryKey,
  useAuthenticateFastTrack,
  useGetFastTrackConfig,
  useGetFastTrackNotifications,
} from './api'
import { getToast, readNotification } from './readNotification'
import type { FasttrackNotification, FasttrackNotificationList } from './records'
import { useLiveChannel } from './useLiveChannel'
import { useMarkFasttrackNotificationAsRead } from './useMarkFasttrackNotificationAsRead'

const logger = createLogger('🌈 Fasttrack')

const isAvailable = !!config.FASTTRACK_CONFIG_URL && !!config.FASTTRACK_BRAND_NAME
const unreadOnly = { 'unread-only': true }
const queryKey = getGetFastTrackNotificationsQueryKey(unreadOnly)
/** For answers that stay valid until the logout clears them. */
const forTheLogin = { staleTime: Infinity, gcTime: Infinity }

/** The marketing department's messages to the player: those that wait and those that arrive. */
export function useFasttrack() {
  const client = useQueryClient()
  const isOn = useAuthStore(state => state.auth.isLoggedIn) && isAvailable
  const startup = useAuthenticatedStartup({ enabled: isOn })
  const { data: configuration } = useGetFastTrackConfig(config.FASTTRACK_BRAND_NAME, {
    query: { ...forTheLogin, enabled: isOn },
  })
  const { data: auth } = useAuthenticateFastTrack({
    query: { ...forTheLogin, enabled: isOn && !!configuration && !!startup?.sid },
  })
  const { data: unread } = useGetFastTrackNotifications(unreadOnly, { query: { enabled: isOn && !!auth?.Success } })
  const markRead = useMarkFasttrackNotificationAsRead()
  /** One that cannot be marked as read would otherwise open again as soon as it is closed. */
  const [closedIds, setClosedIds] = useState<readonly FasttrackNotification['MessageId'][]>([])

  if (!isOn && closedIds.length) setClosedIds([])

  /** New messages wait here until their toasts can be shown without disturbing a game or a payment. */
  const [arrived, setArrived] = useState<readonly FasttrackNotification[]>([])
  if (!isOn && arrived.length) setArrived([])
  usePrompt('liveToasts', useAllowedOffers(arrived.length > 0)?.messages && arrived, () => {
    setArrived(others => others.filter(other => !arrived.includes(other)))
    for (const notification of arrived) {
      let isNew = true
      showPlayerToast({
        ...getToast(notification),
        isOffer: true,
        id: `fasttrack-${notification.MessageId}`,
        onShow() {
          if (isNew) markRead(notification.MessageId)
          isNew = false
        },
      })
    }
  })

  const notifications = isOn
    ? unread?.Data?.filter(({ Event: event, MessageId }) => event === 'shoutout' && !closedIds.includes(MessageId))
    : undefined
  function markAsRead(messageId: FasttrackNotification['MessageId']) {
    setClosedIds(ids => [...ids, messageId])
    markRead(messageId)
  }

  // They don't tell when they were sent. What waits when a break begins, or comes during it, counts as read.
  const waiting = [...(notifications ?? []), ...arrived]
  const [heldIds, setHeldIds] = useState<typeof closedIds>([])
  if (useIsHeldByBreak(waiting.length > 0)) {
    const ids = waiting.map(({ MessageId }) => MessageId)
    setHeldIds(ids)
    setClosedIds([...closedIds, ...ids])
    setArrived([])
  }
  const markHeld = useEffectEvent(() => heldIds.forEach(markRead))
  useEffect(() => markHeld(), [heldIds])

  function queue(shoutout: FasttrackNotification) {
    // A read under way may have begun before this one existed.
    if (client.isFetching({ queryKey })) return void renewReads(client, { queryKey })
    client.setQueryData<FasttrackNotificationList>(queryKey, list => ({
      Data: [...(list?.Data ?? []).filter(({ MessageId }) => MessageId !== shoutout.MessageId), shoutout],
    }))
  }

  function receive(data: unknown) {
    const notification = readNotification(data)
    if (!notification) return logger.error('Failed to parse event')
    const { Event: event } = notification
    if (event === 'shoutout') return queue(notification)
    if (event !== 'message') return logger.warn('Event skipped due to unsupported event name:', event)
    if (!getToast(notification)) return logger.warn('Event skipped due to missing image and message')
    setArrived(others => [...others, notification])
  }

  /** The channel never repeats what was sent while it was cut. */
  async function catchUp() {
    const isCurrent = rememberLogin()
    const read = () => client.getQueryData<FasttrackNotificationList>(queryKey)?.Data ?? []
    const known = [...read(), ...arrived].map(({ MessageId }) => MessageId)
    await client.invalidateQueries({ queryKey })
    if (!isCurrent()) return
    const missed = read().filter(({ Event: event, MessageId }) => event === 'message' && !known.includes(MessageId))
    missed.forEach(receive)
  }
  useLiveChannel({ configuration, auth }, receive, catchUp)

  return { auth: isOn ? auth : undefined, notifications, markAsRead }
}
