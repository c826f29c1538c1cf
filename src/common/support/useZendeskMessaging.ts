import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useEffect, useState } from 'react'
import { MUTE_ZENDESK_LOGGER } from '@/base/constants'
import { createLogger } from '@/base/createLogger'
import { useAction } from '@/base/useAction'
import { config } from '@/brands/config'
import { useAuthenticatedStartup } from '@/core/account/useAuthenticatedStartup'
import { useAuthStore } from '@/login/useAuthStore'
import { supportChat } from '@/platform/supportChat'
import type { AuthenticatedStartup } from '@/store/operations/authentication'
import { keepInitializing, reset } from './channels'
import { claimConversation } from './playerLogin'
import { showChatError } from './showChatError'

const logger = createLogger('💬 Zendesk', MUTE_ZENDESK_LOGGER)
const ignore = () => {}

/** By the field ids of the support desk. */
const getConversationFields = ({ fullName, userId, language, email, balance }: AuthenticatedStartup) => ({
  '19792176542237': fullName ?? '',
  '20268418273053': userId?.toString() ?? '',
  '20268513685405': language ?? '',
  '20391562665757': email ?? '',
  '20268517372829': balance?.loyaltyRank ?? '',
})

/** The general support chat, ready while the calling screen is in front. */
export function useZendeskMessaging() {
  const channelKey = config.ZENDESK_CHANNEL_KEY_ANDROID
  const isLoggedIn = useAuthStore(state => state.auth.isLoggedIn)
  const startup = useAuthenticatedStartup({ enabled: isLoggedIn })
  const [isInitialized, setIsInitialized] = useState(false)

  useFocusEffect(
    useCallback(() => {
      if (!channelKey) return
      const stop = keepInitializing(
        channelKey,
        () => setIsInitialized(true),
        error => logger.error('Initialization failed', error),
      )
      return () => {
        stop()
        supportChat.clearConversationFields().catch(ignore)
        reset(channelKey).catch(ignore)
        setIsInitialized(false)
      }
    }, [channelKey]),
  )

  useEffect(() => {
    if (!isInitialized) return
    // The service keeps the fields on the device, so those of a former player go before a visitor writes.
    const update = startup
      ? supportChat.setConversationFields(getConversationFields(startup))
      : supportChat.clearConversationFields()
    update.catch(ignore)
  }, [isInitialized, startup])

  const { run: open } = useAction({
    async run() {
      await claimConversation()
      await supportChat.openMessagingView().catch(ignore)
    },
    onError: showChatError,
  })

  return {
    isInitialized,
    hasZendesk: !!channelKey,
    openZendeskMessagingView() {
      if (isInitialized) void open()
    },
  }
}
