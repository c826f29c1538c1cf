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
