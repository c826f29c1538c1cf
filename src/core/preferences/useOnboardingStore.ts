import { ONBOARDING_STORE } from '@/base/constants'
import { createPreferenceStore } from '@/base/storage/createPreferenceStore'

export const useOnboardingStore = createPreferenceStore(ONBOARDING_STORE, { hasSeenOnboarding: false }, set => ({
  setHasSeenOnboarding: (hasSeenOnboarding: boolean) => set({ hasSeenOnboarding }),
}))
