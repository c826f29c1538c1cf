import { useEffect, useEffectEvent } from 'react'
import { navigationRef, resetTo } from '@/core/links/navigationRef'
import type { AppParamList } from '@/core/screens/AppStack'
import { useIsRouteOpen } from '@/core/screens/useIsRouteOpen'
import { type AuthPrecondition, useAuthStore } from './useAuthStore'
import { logout } from './useLogout'

type Screen = { name: keyof AppParamList; endsSession?: boolean }

/** The screen of each condition; the others show nothing. */
const screens: Partial<Record<AuthPrecondition, Screen>> = {
  AccountClosed: { name: 'AccountClosed', endsSession: true },
  AccountInactive: { name: 'AccountInactive', endsSession: true },
  IPBlockedEnum: { name: 'IPBlocked', endsSession: true },
  GeoBlocked: { name: 'GeoBlocked', endsSession: true },
  NeedsConsent: { name: 'NeedsConsent' },
  Maintenance: { name: 'Maintenance' },
  TooManyRequests: { name: 'TooManyRequests' },
}

/** Opens the screen of a condition that concerns the whole app; the screen clears the condition. */
export function usePreconditionEffect() {
  const precondition = useAuthStore(state => state.auth.precondition)
  const isLoggedIn = useAuthStore(state => state.auth.isLoggedIn)
  const setPrecondition = useAuthStore(state => state.setPrecondition)

  const open = useEffectEvent(async ({ name, endsSession }: Screen) => {
    if (navigationRef.getCurrentRoute()?.name === name) return
    if (!endsSession) return navigationRef.navigate(name as 'Maintenance')
    await logout()
    // The screens for visitors exist once the logged-out navigator has been drawn.
    setTimeout(() => resetTo({ name: 'Root' }, { name }))
  })
  useEffect(() => {
    const screen = precondition && screens[precondition]
    if (screen) void open(screen)
  }, [precondition])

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
