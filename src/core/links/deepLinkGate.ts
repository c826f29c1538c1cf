import { createLogger } from '@/core/base/createLogger'
import { storeAffiliateParams } from '@/core/session/affiliate'
import { Auth0ScreenHint } from '@/core/session/Auth0ScreenHint'
import { useAuthStore } from '@/core/session/useAuthStore'
import { getDeepLinkPath } from './addresses'
import { isForgotPassword, isLoginMandatory, isSignupMandatory } from './gateRules'

type Authorize = (request: { screenHint: Auth0ScreenHint }) => unknown

const logger = createLogger('🧭 Navigation')

/** The last address that had to wait for a login. It lives as long as the process. */
export const waitingLink: { path?: string } = {}

/** Which page of the identity provider a path asks for while nobody is logged in. */
export function getScreenHint(path: string) {
  if (isForgotPassword(path)) return Auth0ScreenHint.ForgotPassword
  if (isSignupMandatory(path)) return Auth0ScreenHint.Signup
  return isLoginMandatory(path) ? Auth0ScreenHint.Login : undefined
}

/** Keeps the campaign of an incoming address and starts the login it needs. The answer is the path to open now, if any. */
export async function passDeepLinkGate(address: string, authorize: Authorize) {
  const path = getDeepLinkPath(address)
  if (path === undefined) return undefined
  const { isLoggedIn } = useAuthStore.getState().auth
  await storeAffiliateParams(address).catch(error => logger.warn('The campaign could not be stored:', error))

  const screenHint = getScreenHint(path)
  if (!screenHint) return path
  if (isLoggedIn) return screenHint === Auth0ScreenHint.Login ? path : undefined
  if (screenHint === Auth0ScreenHint.Login) waitingLink.path = path
  authorize({ screenHint })
  return undefined
}
