import { useEffect, useEffectEvent, useRef } from 'react'
import { createLogger } from '@/base/createLogger'
import { useAppState } from '@/core/session/presence/useAppState'
import { useSendPushToken } from '@/core/session/useSendPushToken'
import { useTranslation } from '@/i18n/useTranslation'
import { useAuthStore } from '@/login/useAuthStore'
import { push } from '@/platform/push'
import { pushPermission } from '@/platform/pushPermission'

const logger = createLogger('🔥 Firebase/messaging')
const isPlayerThere = () => useAuthStore.getState().auth.isLoggedIn

/** Tells the back end where to send the player's push messages, each time the app comes to the front. */
function useRegisterDevice() {
  const isLoggedIn = useAuthStore(state => state.auth.isLoggedIn)
  const isActive = useAppState() === 'active'
  const send = useSendPushToken()
  /** The device asks the player at most once per login. */
  const wasAsked = useRef(false)

  const register = useEffectEvent(async (isCurrent: () => boolean) => {
    let permission = await pushPermission.check()
    if (permission === 'denied' && !wasAsked.current && isCurrent()) {
      wasAsked.current = true
      permission = await pushPermission.request()
    }
    const token = permission === 'granted' ? await push.getToken() : null
    if (isCurrent()) void send(token)
  })
  useEffect(() => {
    if (!isLoggedIn) wasAsked.current = false
    if (!isLoggedIn || !isActive) return
    let isCurrent = true
    register(() => isCurrent).catch(error => logger.error('Error getting messaging token:', error))
    return () => {
      isCurrent = false
    }
  }, [isLoggedIn, isActive])

  const refresh = useEffectEvent(async (token: string) => {
    if ((await pushPermission.check()) === 'granted' && isPlayerThere()) void send(token)
  })
  useEffect(() => push.onTokenRefresh(token => void refresh(token)), [])
}

/** Push messages, from the registration of the device to their display while the app is in front. */
export function usePushNotifications() {
  const { t } = useTranslation()
  const channelName = t('profile.settings.notifications.pushNotificationsChannelName')
  useRegisterDevice()

  useEffect(() => {
    push.createChannel(channelName).catch(error => logger.error('Error creating the push notification channel:', error))
  }, [channelName])

  useEffect(
    () =>
      push.onMessage(message => {
        if (!message.notification || !isPlayerThere()) return
        push.display(message).catch(error => logger.error('Error displaying foreground notification:', error))
      }),
    [],
  )
}
