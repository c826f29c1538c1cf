import { useEffect, useState } from 'react'
import { createLogger } from '@/base/createLogger'
import { waitAtMost } from '@/base/time/waitAtMost'
import { setupI18n } from '@/i18n/setupI18n'
import { useAuthStore } from '@/login/useAuthStore'
import { drawNow } from '@/platform/drawNow'
import { findLaunchAddress } from './links/launchAddress'
import { restoreCopy } from './queryClient'
import { checkStoredLogin } from './session/checkStoredLogin'
import { forgetReads } from './session/forgetPlayer'
import { resumeLogin } from './session/login-page/useAuth0Authorize'

/** A connection that hangs must not keep the app from starting; the login follows when the answer comes. */
const LONGEST_HOLD = 10_000
/** Whatever is read ahead gets a moment, so that the first screen is drawn once and whole. */
const LONGEST_WAIT = 300

const logger = createLogger('🥾 Bootstrap')

const start = Promise.all([
  restoreCopy(),
  waitAtMost(LONGEST_HOLD, checkStoredLogin()),
  setupI18n().catch(error => logger.error('Internationalization setup failed:', error)),
])

/**
 * Whether the app can be drawn: it knows the login, the language, the address that opened it and the data stored
 * earlier. (With Suspense the first drawing would come up to 300 ms later, because React gathers such drawings.)
 */
export function useBootstrap(readAhead: Promise<unknown>) {
  const [hasStarted, setHasStarted] = useState(false)

  useEffect(() => {
    // Android may close the app's window and open it anew, by another link, while this code lives on.
    void Promise.all([start, findLaunchAddress(), waitAtMost(LONGEST_WAIT, readAhead)]).then(() => {
      // The stored copy may be of a player whose login has ended since.
      if (!useAuthStore.getState().auth.isLoggedIn) forgetReads()
      drawNow(() => setHasStarted(true))
      void resumeLogin()
    })
  }, [readAhead])

  return hasStarted
}
