import { supportChat } from '@/platform/supportChat'

const ANSWER_TIMEOUT = 10_000

/** The login that counts; an older one that still succeeds does not. */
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
  // Nobody waits for it any more, and the next player on this device must not write as this one.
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
