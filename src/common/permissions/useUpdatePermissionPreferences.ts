import { useQueryClient } from '@tanstack/react-query'
import { useWrite } from '@/core/writing/useWrite'
import { getGetPreferencesQueryKey, useUpdatePreferencesHook } from '@/store/api/settings'
import { writeOptimistically } from '@/store/helpers/writeOptimistically'
import type { PreferenceSetting, PromotionPreference, UserPreferences } from '@/store/operations/settings'

/** Changes opt-ins; what shows them changes at once, and back again if the write fails. */
export function useUpdatePermissionPreferences() {
  const client = useQueryClient()
  const send = useUpdatePreferencesHook()
  const queryKey = getGetPreferencesQueryKey()

  const { run, isRunning } = useWrite({
    changes: ['preferences'],
    getPart: (settings: PreferenceSetting[]) => settings.map(({ id }) => id).join(),
    run(settings: PreferenceSetting[]) {
      const change = (preferences: UserPreferences) => ({
        ...preferences,
        promotionPreferences: preferences.promotionPreferences?.map(preference => ({
          ...preference,
          accepted: settings.find(({ id }) => id === preference.id)?.accepted ?? preference.accepted,
        })),
      })
      return writeOptimistically(client, queryKey, change, () => send({ settings }))
    },
    refresh: () => client.invalidateQueries({ queryKey }),
  })

  return {
    isPending: isRunning,
    togglePreference: ({ id, accepted }: PromotionPreference) => void run([{ id, accepted: !accepted }]),
    enableAllPreferences(preferences?: readonly PromotionPreference[]) {
      if (!preferences || preferences.every(({ accepted }) => accepted)) return
      void run(preferences.map(({ id }) => ({ id, accepted: true })))
    },
  }
}
