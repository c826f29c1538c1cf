import { SUPPORT_CHAT_PLAYER } from '@/base/constants'
import { deviceStore, readStored } from '@/base/storage/AppStorage'
import { isConnected } from '@/core/session/holdRequests'
import { getPlayerId } from '@/core/session/playerNotes'
import { supportChat } from '@/platform/supportChat'

const ANSWER_TIMEOUT = 10_000

/** The newest login. If an older one succeeds later, it is ignored. */
let currentLogin: symbol | undefined
let lastLogout: Promise<unknown> = Promise.resolve()

function withTimeout(work: Promise<void>, message: string) {
  let timer: ReturnType<typeof setTimeout> | undefined
  const timeout = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error(message)), ANSWER_TIMEOUT)
  })
  return Promise.race([work, timeout]).finally(() => clearTimeout(timer))
}

/** Settles when nobody is signed in any more. */
export function signOut() {
  if (currentLogin) lastLogout = withTimeout(supportChat.logout(), 'Logout timed out').catch(() => {})
  currentLogin = undefined
  return lastLogout
}

async function login(token: string, self: symbol) {
  await lastLogout
  // The service adds what was written on this device before to the player's conversation, and keeps the login if the
  // app ends before the logout. Neither may show one player what another has written.
  await claimConversation(`login-${getPlayerId()}`)
  if (currentLogin !== self) return
  await supportChat.login(token)
  // The player has signed out meanwhile. The next player on this device must not write under this player's name.
  if (!currentLogin) await supportChat.logout()
}

/** Signs the player in to the support service and tells whether that still counts: the player may have left meanwhile. */
export async function signIn(token: string) {
  void signOut()
  const self = Symbol('login')
  currentLogin = self
  try {
    await withTimeout(login(token, self), 'Login timed out')
  } catch (error) {
    if (currentLogin !== self) return false
    currentLogin = undefined
    throw error
  }
  return currentLogin === self
}

/** Whose conversation the service has refused to delete. */
let undeleted: string | undefined

/**
 * Makes the chat ready for a player or visitor who doesn't sign in to it. The service keeps their conversation on the device,
 * and would show it to the next player too. A visitor who logs in goes on with the same one.
 */
export async function claimConversation(playerId = getPlayerId()) {
  const owner = readStored<string>(SUPPORT_CHAT_PLAYER)
  // The logout deletes the conversation. Until it has, the chat stays closed and the next opening tries again. Refused twice
  // on a good line, there is nothing to delete: nobody may be cut off from help for good.
  if (owner && owner !== playerId) {
    const deletion = supportChat.logout().catch(error => {
      if (undeleted === owner && isConnected()) return
      undeleted = owner
      throw error
    })
    await withTimeout(deletion, 'Logout timed out')
  }
  undeleted = undefined
  deviceStore.set(SUPPORT_CHAT_PLAYER, JSON.stringify(playerId))
}
