import { CommonActions } from '@react-navigation/native'
import { navigationRef } from '@/core/links/navigationRef'
import { useOnboardingStore } from '@/core/preferences/useOnboardingStore'
import { usePrompt } from '@/core/prompts/usePrompt'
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
  const isDue = isLoggedIn && isFirstLogin && isAuthenticatedStartupLoaded && !hasSeenOnboarding
  const sheet = isDue
    ? getFirstOnboardingSheet({ regulator, isAllowedToPlay, isAllowedToReceivePromotions })
    : undefined

  const open = () => sheet && navigationRef.dispatch(CommonActions.navigate(sheet.name, sheet.params))
  usePrompt('onboarding', sheet?.name, open, OPEN_TIMEOUT)
}
