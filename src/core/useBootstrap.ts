import { use } from 'react'
import { setupI18n } from '@/i18n/setupI18n'
import { config } from '@/platform/config'
import { createLogger } from './base/createLogger'
import { getDeviceParameters } from './session/getLoginParameters'
import { identity } from './session/identity'
import { useAuthStore } from './session/useAuthStore'

const logger = createLogger('🥾 Bootstrap')

const texts = setupI18n().catch(error => logger.error('Internationalization setup failed:', error))

/** Whether the check for a stored login failed only for want of a connection. */
export const loginCheck = { isOpen: true }
let login: Promise<void> | undefined

/** Logs in with the credentials of an earlier start, if they are still good. */
export async function checkStoredLogin() {
  try {
    const credentials = await identity.getCredentials({ parameters: getDeviceParameters() })
    loginCheck.isOpen = false
    if (credentials) useAuthStore.getState().setIsLoggedIn(true)
  } catch (error) {
    logger.info('Error while checking for valid auth0 credentials:', error)
  }
}

/** Holds the first drawing until it is known who is there and in which words to speak. */
export function useBootstrap() {
  use((login ??= config.AUTH0_DOMAIN ? checkStoredLogin() : Promise.resolve()))
  use(texts)
}
