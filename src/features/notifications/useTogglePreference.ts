import { useQueryClient } from '@tanstack/react-query'
import { getGetPreferencesQueryKey, useUpdatePreferences } from '@/store/api/settings'
import { writeOptimistically } from '@/store/helpers/writeOptimistically'
import type { PreferenceSetting, UserPreferences } from '@/store/records/settings'

/** Changes one notification preference; its switch moves at once and moves back if the write fails. */
export function useTogglePreference() {
  const client = useQueryClient()
  const { mutateAsync } = useUpdatePreferences()
  const queryKey = getGetPreferencesQueryKey()

  return (setting: PreferenceSetting) => {
    const change = (preferences: UserPreferences) => ({
      ...preferences,
      notificationPreferences: preferences.notificationPreferences.map(preference =>
        preference.id === setting.id ? { ...preference, accepted: setting.accepted } : preference,
      ),
    })
    void writeOptimistically(client, queryKey, change, () => mutateAsync({ data: { settings: [setting] } }))
      .catch(() => undefined)
      .finally(() => client.invalidateQueries({ queryKey }))
  }
}
