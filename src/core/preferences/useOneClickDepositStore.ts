import { ONE_CLICK_DEPOSIT_STORE } from '@/base/constants'
import { createPreferenceStore } from '@/base/storage/createPreferenceStore'

export const useOneClickDepositStore = createPreferenceStore(ONE_CLICK_DEPOSIT_STORE, { isEnabled: false }, set => ({
  setIsEnabled: (isEnabled: boolean) => set({ isEnabled }),
}))
