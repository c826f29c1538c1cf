import { ONBOARDING_STORE } from '@/core/base/constants'
import { createPreferenceStore } from '@/core/base/storage/createPreferenceStore'

export const useOnboardingStore = createPreferenceStore(ONBOARDING_STORE, { hasSeenOnboarding: false }, set => ({
  setHasSeenOnboarding: (hasSeenOnboarding: boolean) => set({ hasSeenOnboarding }),
}))
