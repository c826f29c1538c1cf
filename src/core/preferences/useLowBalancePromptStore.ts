import { LOW_BALANCE_PROMPT_STORE } from '@/core/base/constants'
import { createPreferenceStore } from '@/core/base/storage/createPreferenceStore'

type Marks = Record<string, true>

/** By user id: who was offered a deposit, and whose balance has been above the threshold before. */
export const useLowBalancePromptStore = createPreferenceStore(
  LOW_BALANCE_PROMPT_STORE,
  { hasSeenByUserId: {} as Marks, hasBeenAboveThresholdByUserId: {} as Marks },
  set => ({
    markSeen: (id: string) => set(({ hasSeenByUserId }) => ({ hasSeenByUserId: { ...hasSeenByUserId, [id]: true } })),
    clearSeen: (id: string) => set(({ hasSeenByUserId: { [id]: _, ...hasSeenByUserId } }) => ({ hasSeenByUserId })),
    markBeenAboveThreshold: (id: string) =>
      set(({ hasBeenAboveThresholdByUserId }) => ({
        hasBeenAboveThresholdByUserId: { ...hasBeenAboveThresholdByUserId, [id]: true },
      })),
    clearAllSeen: () => set({ hasSeenByUserId: {} }),
  }),
)
