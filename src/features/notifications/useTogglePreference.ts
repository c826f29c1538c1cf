import { useQueryClient } from '@tanstack/react-query'
import { useWrite } from '@/core/writing/useWrite'
import { getGetPreferencesQueryKey, useUpdatePreferencesHook } from '@/store/api/settings'
import { writeOptimistically } from '@/store/helpers/writeOptimistically'
import type { PreferenceSetting, UserPreferences } from '@/store/operations/settings'

/** Changes one notification preference; its switch moves at once and moves back if the write fails. */
export function useTogglePreference() {
  const client = useQueryClient()
  const send = useUpdatePreferencesHook()
  const queryKey = getGetPreferencesQueryKey()

  return useWrite({
    changes: ['preferences'],
    getPart: ({ id }: PreferenceSetting) => id,
    run(setting: PreferenceSetting) {
      const change = (preferences: UserPreferences) => ({
        ...preferences,
        notificationPreferences: preferences.notificationPreferences?.map(preference =>
          preference.id === setting.id ? { ...preference, accepted: setting.accepted } : preference,
        ),
      })
      return writeOptimistically(client, queryKey, change, () => send({ settings: [setting] }))
    },
    refresh: () => client.invalidateQueries({ queryKey }),
  }).run
}
