import { createLogger } from '@/base/createLogger'
import { tryLater } from '@/core/reading/recovery'
import { identity } from '@/login/identity'
import { useAuthStore } from '@/login/useAuthStore'
import { clearCookies } from '@/platform/clearCookies'
import { forgetLogin } from './forgetPlayer'
import { useAuthorizingStore } from './login-page/useEmbeddedLoginStore'

const logger = createLogger('🥾 Bootstrap')
const isLoginKnown = () => useAuthStore.getState().isLoginKnown

/** Logs in with the credentials of an earlier start if they are still good. A check that had no answer is repeated, also when this is called again. */
export async function checkStoredLogin() {
  if (isLoginKnown()) return 'unwanted'
  try {
    const credentials = await identity.getCredentials()
    // Somebody may have logged in meanwhile.
    if (isLoginKnown()) return 'answered'
    useAuthStore.getState().setIsLoggedIn(!!credentials)
    if (credentials) return 'answered'
    forgetLogin()
    // The login may have ended while the app was closed. Android also takes up to half a minute to delete cookies from the
    // device: an app that was closed sooner finds them again. A login that has begun meanwhile would fail without its own.
    if (!useAuthorizingStore.getState().authorizing) clearCookies()
    return 'answered'
  } catch (error) {
    logger.info('Error while checking for valid auth0 credentials:', error)
    tryLater(checkStoredLogin, checkStoredLogin)
    return 'unanswered'
  }
}
