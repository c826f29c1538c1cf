import { useChoices } from '@/core/account/useChoices'
import { getGetPreferencesQueryKey, useUpdatePreferencesHook } from '@/store/api/settings'
import type { PreferenceSetting, UserPreferences } from '@/store/operations/settings'

/** Changes what the player takes part in and hears of. */
export function useChangePreferences() {
  const send = useUpdatePreferencesHook()
  return useChoices({
    subject: 'preferences',
    queryKey: getGetPreferencesQueryKey(),
    change(preferences: UserPreferences, settings: readonly PreferenceSetting[]) {
      const withSetting = <Preference extends PreferenceSetting>(preference: Preference) => ({
        ...preference,
        accepted: settings.find(({ id }) => id === preference.id)?.accepted ?? preference.accepted,
      })
      return {
        notificationPreferences: preferences.notificationPreferences?.map(withSetting),
        promotionPreferences: preferences.promotionPreferences?.map(withSetting),
      }
    },
    send: settings => send({ settings }),
  })
}
