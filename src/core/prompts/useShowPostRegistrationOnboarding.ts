import { CommonActions } from '@react-navigation/native'
import { useEffect } from 'react'
import { navigationRef } from '@/core/links/navigationRef'
import { useOnboardingStore } from '@/core/preferences/useOnboardingStore'
import { useIsRouteOpen } from '@/core/screens/useIsRouteOpen'
import { useIdentityStore } from '@/core/session/identity'
import { useAuthStore } from '@/core/session/useAuthStore'
import { getFirstOnboardingSheet, OPEN_TIMEOUT, type OnboardingPlayer } from './getOnboardingFlow'

type Props = OnboardingPlayer & { isAuthenticatedStartupLoaded: boolean }

/** Leads a player who logs in for the first time through the first steps. */
export function useShowPostRegistrationOnboarding({
  regulator,
  isAllowedToPlay,
  isAllowedToReceivePromotions,
  isAuthenticatedStartupLoaded,
}: Props) {
  const isLoggedIn = useAuthStore(state => state.auth.isLoggedIn)
  const isFirstLogin = useIdentityStore(state => state.user?.is_first_login === true)
  const hasSeenOnboarding = useOnboardingStore(state => state.hasSeenOnboarding)
  // Dutch players are shown their limits first.
  const hasLimitsOpen = useIsRouteOpen(['LimitOverviewFormSheet'])
  const isDue = isLoggedIn && isFirstLogin && isAuthenticatedStartupLoaded && !hasSeenOnboarding && !hasLimitsOpen

  useEffect(() => {
    const sheet = isDue && getFirstOnboardingSheet({ regulator, isAllowedToPlay, isAllowedToReceivePromotions })
    if (!sheet) return
    const open = () => navigationRef.dispatch(CommonActions.navigate(sheet.name, sheet.params))
    const timer = setTimeout(open, OPEN_TIMEOUT)
    return () => clearTimeout(timer)
  }, [isDue, regulator, isAllowedToPlay, isAllowedToReceivePromotions])
}
