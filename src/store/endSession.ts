import { createLogger } from '@/base/createLogger'
import { identity } from '@/login/identity'
import { useAuthStore } from '@/login/useAuthStore'

const logger = createLogger('🚀 API')

/** The back end no longer knows the player: forgets the login without waiting for the identity provider. */
export function endSession() {
  identity.clearCredentials().catch(error => logger.warn('Clearing the credentials failed', error))
  useAuthStore.getState().setIsLoggedIn(false)
}
