import { useEffect, useEffectEvent } from 'react'
import { navigationRef, resetTo } from '@/core/links/navigationRef'
import { usePrompt } from '@/core/prompts/usePrompt'
import type { AppParamList } from '@/core/screens/AppStack'
import { hasRouteOf, WEB_VIEWS_ROUTE_NAMES } from '@/core/screens/routeNames'
import { useIsRouteOpen } from '@/core/screens/useIsRouteOpen'
import { holdRequests } from './holdRequests'
import { type AuthPrecondition, useAuthStore } from './useAuthStore'
import { logout } from './useLogout'

type Screen = { name: keyof AppParamList; endsSession?: boolean }

/** The screen of each condition; the others show nothing. */
const screens: Partial<Record<AuthPrecondition, Screen>> = {
  AccountClosed: { name: 'AccountClosed', endsSession: true },
  AccountInactive: { name: 'AccountInactive', endsSession: true },
  IPBlockedEnum: { name: 'IPBlocked', endsSession: true },
  GeoBlocked: { name: 'GeoBlocked', endsSession: true },
  Maintenance: { name: 'Maintenance' },
  TooManyRequests: { name: 'TooManyRequests' },
}

const COOLDOWN_MS = 60_000

/** A game goes on while the app keeps quiet until the back end takes its requests again. */
function coolDownUnseen() {
  holdRequests('cooldown', true)
  setTimeout(() => holdRequests('cooldown', false), COOLDOWN_MS)
}

/** Opens the screen of a condition that concerns the whole app; the screen clears the condition. */
export function usePreconditionEffect() {
  const precondition = useAuthStore(state => state.auth.precondition)
  const isLoggedIn = useAuthStore(state => state.auth.isLoggedIn)
  const setPrecondition = useAuthStore(state => state.setPrecondition)

  const open = useEffectEvent(async ({ name, endsSession }: Screen) => {
    if (navigationRef.getCurrentRoute()?.name === name) return
    if (name === 'TooManyRequests' && hasRouteOf(navigationRef.getRootState()?.routes, WEB_VIEWS_ROUTE_NAMES)) {
      coolDownUnseen()
      return setPrecondition(undefined)
    }
    if (!endsSession) return navigationRef.navigate(name as 'Maintenance')
    await logout()
    // The screens for visitors exist once the logged-out navigator has been drawn.
    setTimeout(() => resetTo({ name: 'Root' }, { name }))
  })
  useEffect(() => {
    const screen = precondition && screens[precondition]
    if (screen) void open(screen)
  }, [precondition])

  usePrompt('consent', precondition === 'NeedsConsent' && isLoggedIn, () => navigationRef.navigate('NeedsConsent'))

  // Only its own screen ends the maintenance, so a logout or reset that removed it must bring it back.
  const isShown = useIsRouteOpen(['Maintenance'])
  const isMissing = precondition === 'Maintenance' && !isShown
  useEffect(() => {
    if (!isMissing) return
    const timer = setTimeout(() => navigationRef.navigate('Maintenance'))
    return () => clearTimeout(timer)
  }, [isMissing])

  // The next login must be able to ask for consent again.
  useEffect(() => {
    if (!isLoggedIn && precondition === 'NeedsConsent') setPrecondition(undefined)
  }, [isLoggedIn, precondition, setPrecondition])
}
