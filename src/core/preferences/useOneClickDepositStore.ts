import { ONE_CLICK_DEPOSIT_STORE } from '@/core/base/constants'
import { createPreferenceStore } from '@/core/base/storage/createPreferenceStore'

export const useOneClickDepositStore = createPreferenceStore(ONE_CLICK_DEPOSIT_STORE, { isEnabled: false }, set => ({
  setIsEnabled: (isEnabled: boolean) => set({ isEnabled }),
}))
