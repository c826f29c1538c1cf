import { readTokenClaims } from '@/base/readTokenClaims'
import { addElement as add } from './addElement'
import { backButton } from './backButton'
import type { SupportChat } from './supportChat.types'

const css = `
  .chat { display: flex; flex-direction: column; box-sizing: border-box; width: min(420px, 100vw); height: min(680px, 100dvh);
    max-width: none; max-height: none; padding: 0; margin: auto; border: 0; border-radius: 20px; overflow: hidden;
    background: Canvas; color: CanvasText; color-scheme: light dark; font: 15px/1.45 system-ui, sans-serif;
    box-shadow: 0 16px 48px rgb(0 0 0 / .4) }
  .chat::backdrop { background: rgb(0 0 0 / .55) }
  @media (max-width: 480px) { .chat { height: 100dvh; border-radius: 0 } }
  .chat header { display: flex; align-items: center; gap: 12px; padding: 16px 20px; background: #17494d; color: #fff }
  .chat header div { flex: 1 }
  .chat h2 { margin: 0; font-size: 18px }
  .chat small { opacity: .8 }
  .chat button { min-width: 44px; min-height: 44px; border: 0; border-radius: 22px; background: none; color: inherit;
    font: inherit; font-weight: 600; cursor: pointer }
  .chat details { padding: 12px 20px; border-bottom: 1px solid color-mix(in srgb, CanvasText 15%, Canvas) }
  .chat dl { display: grid; grid-template-columns: auto 1fr; gap: 4px 16px; margin: 8px 0 0; overflow-wrap: anywhere }
  .chat dd { margin: 0 }
  .chat ol { flex: 1; display: flex; flex-direction: column; gap: 8px; margin: 0; padding: 20px; overflow: auto; list-style: none }
  .chat li { max-width: 80%; padding: 10px 14px; border-radius: 16px; overflow-wrap: anywhere;
    background: color-mix(in srgb, CanvasText 10%, Canvas) }
  .chat li.own { align-self: end; background: #17494d; color: #fff }
  .chat form { display: flex; gap: 8px; padding: 12px 20px 20px }
  .chat input { flex: 1; min-width: 0; padding: 0 16px; border: 1px solid GrayText; border-radius: 22px;
    background: none; color: inherit; font: inherit }
  .chat form button { padding: 0 20px; background: #17494d; color: #fff }`

let channel: string | undefined
let player: string | undefined
let fields: Record<string, string> = {}

function requireChannel() {
  if (!channel) throw new Error('The support chat has no channel')
  return channel
}

function addHeader(dialog: HTMLDialogElement, channelKey: string) {
  const header = add(dialog, 'header', {})
  const titles = add(header, 'div', {})
  add(titles, 'h2', { textContent: 'Support chat' })
  add(titles, 'small', { textContent: player ? `Signed in as ${player}` : 'Not signed in' })
  add(header, 'button', { textContent: '✕', ariaLabel: 'Close', onclick: () => dialog.close() })

  const details = add(dialog, 'details', {})
  add(details, 'summary', { textContent: 'What the support desk sees' })
  const list = add(details, 'dl', {})
  for (const [name, value] of Object.entries({ Channel: channelKey, ...fields })) {
    add(list, 'dt', { textContent: name })
    add(list, 'dd', { textContent: value })
  }
}

function addConversation(dialog: HTMLDialogElement) {
  const messages = add(dialog, 'ol', {})
  add(messages, 'li', { textContent: 'Hello! How can we help you?' })
  const form = add(dialog, 'form', {})
  const input = add(form, 'input', { placeholder: 'Type a message', ariaLabel: 'Message', required: true })
  add(form, 'button', { textContent: 'Send' })
  form.onsubmit = event => {
    event.preventDefault()
    add(messages, 'li', { textContent: input.value, className: 'own' }).scrollIntoView()
    form.reset()
  }
}

/** Plays the support service: a panel that shows what the service would know, and keeps no message. */
export const supportChat: SupportChat = {
  async initialize(channelKey) {
    channel = channelKey
  },
  async reset() {
    channel = undefined
  },
  async login(token) {
    requireChannel()
    const claims = readTokenClaims<{ name?: string; email?: string }>(token)
    player = [claims?.name, claims?.email].filter(Boolean).join(', ') || 'a player'
  },
  async logout() {
    player = undefined
  },
  async openMessagingView() {
    const channelKey = requireChannel()
    const dialog = add(document.body, 'dialog', { className: 'chat', ariaLabel: 'Support chat' })
    add(dialog, 'style', { textContent: css })
    addHeader(dialog, channelKey)
    addConversation(dialog)
    const releaseBackButton = backButton.onPress(() => {
      dialog.close()
      return true
    })
    dialog.onclose = () => {
      releaseBackButton()
      dialog.remove()
    }
    dialog.showModal()
  },
  async setConversationFields(newFields) {
    requireChannel()
    fields = { ...fields, ...newFields }
  },
  async clearConversationFields() {
    fields = {}
  },
}
