import type { PromotionPreference } from '@/store/operations/settings'
import { useChangePreferences } from './useChangePreferences'

/** Changes opt-ins; what shows them changes at once, and back again if the write fails. */
export function useUpdatePermissionPreferences() {
  const { choose, isRunning } = useChangePreferences()
  return {
    isPending: isRunning,
    togglePreference: ({ id, accepted }: PromotionPreference) => choose([{ id, accepted: !accepted }]),
    enableAllPreferences(preferences?: readonly PromotionPreference[]) {
      if (!preferences || preferences.every(({ accepted }) => accepted)) return
      choose(preferences.map(({ id }) => ({ id, accepted: true })))
    },
  }
}
