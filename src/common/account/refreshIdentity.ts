import { createLogger } from '@/base/createLogger'
import { identity } from '@/login/identity'

const logger = createLogger('Auth0')

/** Brings the player's claims up to date, among them the linked accounts. */
export const refreshIdentity = () => identity.getCredentials({ forceRefresh: true })

/** The provider's failures may quote tokens: only what kind of failure it was is logged. */
export function logIdentityFailure(message: string, error: unknown) {
  const { name, code } = Object(error) as { name?: string; code?: string }
  logger.error(message, name, code)
}
