import type { SupportChat } from '../supportChat.types'

export const supportChat = {
  initialize: jest.fn(async () => {}),
  reset: jest.fn(async () => {}),
  login: jest.fn(async () => {}),
  logout: jest.fn(async () => {}),
  openMessagingView: jest.fn(async () => {}),
  setConversationFields: jest.fn(async () => {}),
  clearConversationFields: jest.fn(async () => {}),
} satisfies SupportChat
