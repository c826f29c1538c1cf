import { useFocusEffect } from '@react-navigation/native'
import { useCallback } from 'react'
import { useOnboardingStore } from '@/core/preferences/useOnboardingStore'
import { useAuthStore } from '@/login/useAuthStore'

function markSeen() {
  // A logout closes the sheet too, and the next new player begins at the first step.
  if (useAuthStore.getState().auth.isLoggedIn) useOnboardingStore.getState().setHasSeenOnboarding(true)
}

/** The first steps don't begin again once the player has left one of them. */
export const useMarkOnboardingSeen = () => useFocusEffect(useCallback(() => markSeen, []))
