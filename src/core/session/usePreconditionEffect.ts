import { useEffect } from 'react'
import { navigationRef, resetTo } from '@/core/links/navigationRef'
import { canOpenNow, usePrompt } from '@/core/prompts/usePrompt'
import { useIsRouteOpen } from '@/core/screens/useIsRouteOpen'
import { hideToasts } from '@/design-system/toasts/useToasts'
import { translate } from '@/i18n/useTranslation'
import { type AuthPrecondition, useAuthStore } from '@/login/useAuthStore'
import { holdRequests } from './holdRequests'
import { LOGIN_TOAST_ID } from './login-page/showAuth0Error'
import { useAuthorizingStore } from './login-page/useEmbeddedLoginStore'
import { showPlayerToast } from './showPlayerToast'
import { logout } from './useLogout'

/** The screens that tell a player why the login has ended. */
const endings = {
  AccountClosed: 'AccountClosed',
  AccountInactive: 'AccountInactive',
  IPBlockedEnum: 'IPBlocked',
  GeoBlocked: 'GeoBlocked',
} as const satisfies Partial<Record<AuthPrecondition, string>>

const COOLDOWN_MS = 60_000

/** Pauses the app's requests without opening a screen, so that a game or payment can go on. */
function coolDownUnseen() {
  holdRequests('cooldown', true)
  setTimeout(() => holdRequests('cooldown', false), COOLDOWN_MS)
}

/** Opens the screen of a condition that concerns the whole app; the screen clears the condition. */
export function usePreconditionEffect() {
  const precondition = useAuthStore(state => state.auth.precondition)
  const isLoggedIn = useAuthStore(state => state.auth.isLoggedIn)
  const setPrecondition = useAuthStore(state => state.setPrecondition)

  const ending = endings[precondition as keyof typeof endings]
  usePrompt('accountState', ending, async () => {
    await logout()
    // The screens for visitors exist once the logged-out navigator has been drawn.
    setTimeout(() => resetTo({ name: 'Root' }, { name: ending }))
  })

  usePrompt('accountState', precondition === 'LoginSessionLimitReached', async () => {
    await logout()
    setPrecondition(undefined)
    const description = translate('common.auth0PortalLoginUnauthorizedType.userExceededLoginSessionLimit')
    showPlayerToast({ description, type: 'info', duration: 0, id: LOGIN_TOAST_ID })
  })
  // It would cover the login page, and the next login may be somebody else's.
  const isLoggingIn = useAuthorizingStore(state => !!state.authorizing)
  useEffect(() => {
    if (isLoggingIn) hideToasts(({ id }) => id === LOGIN_TOAST_ID)
  }, [isLoggingIn])

  // Only the maintenance screen can end the maintenance, so it must open again if a logout or reset has removed it.
  const isShown = useIsRouteOpen(['Maintenance'])
  usePrompt('maintenance', precondition === 'Maintenance' && !isShown, () => navigationRef.navigate('Maintenance'))

  const isTooMuch = precondition === 'TooManyRequests'
  useEffect(() => {
    if (!isTooMuch || canOpenNow('tooManyRequests')) return
    coolDownUnseen()
    setPrecondition(undefined)
  }, [isTooMuch, setPrecondition])
  usePrompt('tooManyRequests', isTooMuch, () => navigationRef.navigate('TooManyRequests'))

  usePrompt('consent', precondition === 'NeedsConsent' && isLoggedIn, () => navigationRef.navigate('NeedsConsent'))

  // The next login must be able to ask for consent again.
  useEffect(() => {
    if (!isLoggedIn && precondition === 'NeedsConsent') setPrecondition(undefined)
  }, [isLoggedIn, precondition, setPrecondition])
}
