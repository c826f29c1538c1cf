import { useFocusEffect, useNavigation } from '@react-navigation/native'
import { useCallback, useState } from 'react'
import { MUTE_ZENDESK_LOGGER } from '@/base/constants'
import { createLogger } from '@/base/createLogger'
import { useAction } from '@/base/useAction'
import { config } from '@/brands/config'
import { rememberLogin } from '@/login/loginEnd'
import { supportChat } from '@/platform/supportChat'
import { useGetZendeskAuthTokenHook } from '@/store/api/zendesk'
import type { ZendeskAuthTokenRequest } from '@/store/operations/zendesk'
import { keepInitializing, reset } from './channels'
import { signIn, signOut } from './playerLogin'
import { showChatError } from './showChatError'

const logger = createLogger('💬 Zendesk (limits)', MUTE_ZENDESK_LOGGER)
const initialState = { isInitializing: true, hasLoginError: false, hasBeenOpened: false }

/** The support desk tells a player's requests apart by the address: each gets one of its own. */
const addToLocalPart = (email: string, id: string) => email.replace('@', () => `+${id}@`)

/** The support chat about a limit change that waits for a talk, ready while the calling screen is in front. */
export function useZendeskLimitsMessaging() {
  const channelKey = config.ZENDESK_LIMIT_REGISTRATION_CHANNEL_KEY_ANDROID
  const navigation = useNavigation()
  const getToken = useGetZendeskAuthTokenHook()
  const [state, setState] = useState(initialState)

  useFocusEffect(
    useCallback(() => {
      if (!channelKey) return
      const stop = keepInitializing(
        channelKey,
        () => setState(current => ({ ...current, isInitializing: false })),
        error => logger.error('Initialization failed', error),
      )
      return () => {
        stop()
        reset(channelKey, signOut()).catch(() => {})
        setState(initialState)
      }
    }, [channelKey]),
  )

  async function open() {
    try {
      await supportChat.openMessagingView()
      setState(current => ({ ...current, hasBeenOpened: true }))
    } catch (error) {
      logger.error('Error opening Zendesk Messaging View', error)
    }
  }

  async function signInAndOpen(token: string) {
    try {
      if (!(await signIn(token))) return
    } catch (error) {
      logger.error('Failed to login to Zendesk:', error)
      return setState(current => ({ ...current, isInitializing: false, hasLoginError: true }))
    }
    setState(current => ({ ...current, isInitializing: false, hasLoginError: false }))
    await open()
  }

  const { run, isRunning } = useAction({
    async run({ email, name, externalId }: ZendeskAuthTokenRequest) {
      const isSameLogin = rememberLogin()
      const { token } = await getToken({ email: addToLocalPart(email, externalId), name, externalId })
      if (isSameLogin() && navigation.isFocused()) await signInAndOpen(token)
    },
    onError: showChatError,
  })

  return {
    isInitializing: state.isInitializing || isRunning,
    hasBeenOpened: state.hasBeenOpened,
    openZendeskForExternalId: run,
    async openCurrentlyLoggedInZendesk() {
      if (state.isInitializing || state.hasLoginError) return logger.error('Not initialized yet')
      await open()
    },
  }
}
