import { createLogger } from '@/core/base/createLogger'
import { identity } from './identity'
import { useAuthStore } from './useAuthStore'

const logger = createLogger('🥾 Bootstrap')
let isSettled = false

/** Logs in with the credentials of an earlier start if they are still good. Called again, it only repeats a check that had no connection. */
export async function checkStoredLogin() {
  if (isSettled) return
  try {
    const credentials = await identity.getCredentials()
    isSettled = true
    if (credentials) useAuthStore.getState().setIsLoggedIn(true)
  } catch (error) {
    logger.info('Error while checking for valid auth0 credentials:', error)
  }
}
