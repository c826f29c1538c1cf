import { CommonActions } from '@react-navigation/native'
import { useLimits } from '@/common/limits/useLimits'
import { navigationRef } from '@/core/links/navigationRef'
import { useOnboardingStore } from '@/core/preferences/useOnboardingStore'
import { usePrompt } from '@/core/prompts/usePrompt'
import { useIdentityStore } from '@/core/session/identity'
import { useAuthStore } from '@/core/session/useAuthStore'
import { isLimitUsedUp } from '../amount/depositRules'
import { getFirstOnboardingSheet, OPEN_TIMEOUT, type OnboardingPlayer } from './getOnboardingFlow'

type Props = Omit<OnboardingPlayer, 'isLimitUsedUp'> & { isAuthenticatedStartupLoaded: boolean }

/** Leads a player who logs in for the first time through the first steps. */
export function useShowPostRegistrationOnboarding({ isAuthenticatedStartupLoaded, ...player }: Props) {
  const isLoggedIn = useAuthStore(state => state.auth.isLoggedIn)
  const isFirstLogin = useIdentityStore(state => state.user?.is_first_login === true)
  const hasSeenOnboarding = useOnboardingStore(state => state.hasSeenOnboarding)
  const isDue = isLoggedIn && isFirstLogin && isAuthenticatedStartupLoaded && !hasSeenOnboarding
  const { data: limits, isError } = useLimits({ enabled: isDue })
  const sheet =
    isDue && (limits || isError)
      ? getFirstOnboardingSheet({ ...player, isLimitUsedUp: !limits || isLimitUsedUp(limits) })
      : undefined

  const open = () => sheet && navigationRef.dispatch(CommonActions.navigate(sheet.name, sheet.params))
  usePrompt('onboarding', sheet?.name, open, OPEN_TIMEOUT)
}
