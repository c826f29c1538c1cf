import { useGetConfigurationSettings } from '@/store/api/configuration'
import type { ConfigurationSettings } from '@/store/operations/configuration'

/** Settings that don't name the licence are none: what it asks for must be known first. Absent features are off. */
function complete({ features = {}, ...settings }: Partial<ConfigurationSettings>) {
  if (!settings.regulatorSettings?.regulator) throw new Error('The settings name no regulator')
  return { ...settings, features } as ConfigurationSettings
}

/** The whole read, for callers that wait for the settings or report that they could not be read. */
export const useConfigurationSettingsRead = () =>
  useGetConfigurationSettings({ query: { staleTime: 1_000_000, gcTime: Infinity, select: complete } })

/** The operator's settings; nothing until they have been read once on this device. */
export const useConfigurationSettings = () => useConfigurationSettingsRead().data
