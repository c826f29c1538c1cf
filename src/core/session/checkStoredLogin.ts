import { createLogger } from '@/core/base/createLogger'
import { tryLater } from '@/core/reading/recovery'
import { forgetLogin } from './forgetPlayer'
import { identity } from './identity'
import { useAuthStore } from './useAuthStore'

const logger = createLogger('🥾 Bootstrap')
let isSettled = false

/** Logs in with the credentials of an earlier start if they are still good. A check that had no answer is repeated, also when this is called again. */
export async function checkStoredLogin() {
  if (isSettled) return 'unwanted'
  try {
    const credentials = await identity.getCredentials()
    isSettled = true
    if (credentials) useAuthStore.getState().setIsLoggedIn(true)
    // Somebody may have logged in meanwhile.
    else if (!useAuthStore.getState().auth.isLoggedIn) forgetLogin()
    return 'answered'
  } catch (error) {
    logger.info('Error while checking for valid auth0 credentials:', error)
    tryLater(checkStoredLogin, checkStoredLogin)
    return 'unanswered'
  }
}
