import { BONUS_STORE } from '@/base/constants'
import { createPreferenceStore } from '@/base/storage/createPreferenceStore'

type Data = { selectedDepositBonusId?: number }

export const useBonusStore = createPreferenceStore(BONUS_STORE, { selectedDepositBonusId: undefined } as Data, set => ({
  setSelectedDepositBonusId: (selectedDepositBonusId?: number) => set({ selectedDepositBonusId }),
}))
