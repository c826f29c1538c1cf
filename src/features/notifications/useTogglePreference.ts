import { useChangePreferences } from '@/common/permissions/useChangePreferences'
import type { PreferenceSetting } from '@/store/operations/settings'

/** Changes one notification preference; its switch moves at once and moves back if the write fails. */
export function useTogglePreference() {
  const { choose } = useChangePreferences()
  return (setting: PreferenceSetting) => choose([setting])
}
