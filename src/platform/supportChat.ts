import { requireOptionalNativeModule } from 'expo'
import type { SupportChat } from './supportChat.types'

const refuse = () => Promise.reject(new Error('This build has no support chat'))

/** Only the Android build has the module. */
export const supportChat: SupportChat = requireOptionalNativeModule<SupportChat>('ZendeskMessaging') ?? {
  initialize: refuse,
  reset: refuse,
  login: refuse,
  logout: refuse,
  openMessagingView: refuse,
  setConversationFields: refuse,
  clearConversationFields: refuse,
}
