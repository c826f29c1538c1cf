import { useQueryClient } from '@tanstack/react-query'
import { getGetPreferencesQueryKey, useUpdatePreferences } from '@/store/api/settings'
import { writeOptimistically } from '@/store/helpers/writeOptimistically'
import type { PreferenceSetting, PromotionPreference, UserPreferences } from '@/store/records/settings'

/** Changes opt-ins; what shows them changes at once, and back again if the write fails. */
export function useUpdatePermissionPreferences() {
  const client = useQueryClient()
  const { mutate: _mutate, mutateAsync, ...status } = useUpdatePreferences()

  function update(settings: PreferenceSetting[]) {
    const queryKey = getGetPreferencesQueryKey()
    const change = (preferences: UserPreferences) => ({
      ...preferences,
      promotionPreferences: preferences.promotionPreferences?.map(preference => ({
        ...preference,
        accepted: settings.find(({ id }) => id === preference.id)?.accepted ?? preference.accepted,
      })),
    })
    void writeOptimistically(client, queryKey, change, () => mutateAsync({ data: { settings } }))
      .catch(() => {})
      .finally(() => client.invalidateQueries({ queryKey }))
  }

  return {
    ...status,
    togglePreference: ({ id, accepted }: PromotionPreference) => update([{ id, accepted: !accepted }]),
    enableAllPreferences(preferences?: readonly PromotionPreference[]) {
      if (!preferences || preferences.every(({ accepted }) => accepted)) return
      update(preferences.map(({ id }) => ({ id, accepted: true })))
    },
  }
}
