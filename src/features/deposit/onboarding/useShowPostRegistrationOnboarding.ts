import { CommonActions } from '@react-navigation/native'
import { useAuthenticatedStartup } from '@/core/account/useAuthenticatedStartup'
import { navigationRef } from '@/core/links/navigationRef'
import { useOnboardingStore } from '@/core/preferences/useOnboardingStore'
import { usePrompt } from '@/core/prompts/usePrompt'
import { useIdentityStore } from '@/login/identity'
import { useAuthStore } from '@/login/useAuthStore'
import { DEPOSIT_MONEY_ROUTE, getFirstOnboardingSheet, OPEN_TIMEOUT, type OnboardingPlayer } from './getOnboardingFlow'
import { useAskForFirstDeposit } from './useAskForFirstDeposit'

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
  const startup = useAuthenticatedStartup({ enabled: isLoggedIn })
  const askForFirstDeposit = useAskForFirstDeposit()
  const isDue = isLoggedIn && isFirstLogin && isAuthenticatedStartupLoaded && !hasSeenOnboarding
  const sheet = isDue
    ? getFirstOnboardingSheet({ regulator, isAllowedToPlay, isAllowedToReceivePromotions }, startup)
    : undefined

  function open() {
    if (sheet?.name === DEPOSIT_MONEY_ROUTE) void askForFirstDeposit(sheet.params.totalSteps)
    else if (sheet) navigationRef.dispatch(CommonActions.navigate(sheet.name, sheet.params))
  }
  usePrompt('onboarding', sheet?.name, open, OPEN_TIMEOUT)
}
