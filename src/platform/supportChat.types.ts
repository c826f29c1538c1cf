/** The support service's own chat. It knows one channel at a time, and every operation fails while there is none. */
export type SupportChat = {
  initialize: (channelKey: string) => Promise<void>
  /** Gives the channel up, so that another one can be initialised. */
  reset: () => Promise<void>
  login: (token: string) => Promise<void>
  logout: () => Promise<void>
  openMessagingView: () => Promise<void>
  /** What the support desk sees beside the conversation, by the id of its field there. */
  setConversationFields: (fields: Record<string, string>) => Promise<void>
  clearConversationFields: () => Promise<void>
}
