// Written by `npm run api` from the tables of operations. Change those.

import { createFamily } from '@/store/family'
import { settings } from '@/store/operations/settings'

export const {
  getGetPreferencesUrl,
  useGetPreferencesHook,
  getGetPreferencesQueryKey,
  useGetPreferencesQueryOptions,
  useGetPreferences,
  getUpdatePreferencesUrl,
  useUpdatePreferencesHook,
  getUpdatePreferencesMutationKey,
  useUpdatePreferencesMutationOptions,
  useUpdatePreferences,
  getGetLanguageUrl,
  useGetLanguageHook,
  getGetLanguageQueryKey,
  useGetLanguageQueryOptions,
  useGetLanguage,
  getUpdateLanguageUrl,
  useUpdateLanguageHook,
  getUpdateLanguageMutationKey,
  useUpdateLanguageMutationOptions,
  useUpdateLanguage,
  getGetNotificationSettingsUrl,
  useGetNotificationSettingsHook,
  getGetNotificationSettingsQueryKey,
  useGetNotificationSettingsQueryOptions,
  useGetNotificationSettings,
  getUpdateNotificationSettingsUrl,
  useUpdateNotificationSettingsHook,
  getUpdateNotificationSettingsMutationKey,
  useUpdateNotificationSettingsMutationOptions,
  useUpdateNotificationSettings,
} = createFamily(settings)
