import { useIsRestoring } from '@tanstack/react-query'
import { use, useEffect } from 'react'
import { setupI18n } from '@/i18n/setupI18n'
import { createLogger } from './base/createLogger'
import { wait } from './base/wait'
import { checkStoredLogin } from './session/checkStoredLogin'
import { forgetPlayer } from './session/forgetPlayer'
import { useAuthStore } from './session/useAuthStore'

/** A connection that hangs must not keep the app from starting; the login follows when the answer comes. */
const LONGEST_HOLD = 10_000
const logger = createLogger('🥾 Bootstrap')

const texts = setupI18n().catch(error => logger.error('Internationalization setup failed:', error))
let login: Promise<void> | undefined
const findLogin = () => (login ??= Promise.race([checkStoredLogin(), wait(LONGEST_HOLD)]))

/** Holds the first drawing until it is known who is there and in which words to speak. */
export function useBootstrap() {
  use(findLogin())
  use(texts)

  // The stored copy may be of a player whose login has ended since.
  const isRestoring = useIsRestoring()
  useEffect(() => {
    if (!isRestoring && !useAuthStore.getState().auth.isLoggedIn) forgetPlayer()
  }, [isRestoring])
}
