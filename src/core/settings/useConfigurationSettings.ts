import { useGetConfigurationSettings, useGetConfigurationSettingsHook } from '@/store/api/configuration'
import type { ConfigurationSettings } from '@/store/operations/configuration'

/** Fails on settings that don't name the licence: what it asks for must be known first. */
export function checkSettings(settings: ConfigurationSettings) {
  if (!settings.regulatorSettings?.regulator) throw new Error('The settings name no regulator')
  return settings
}

/** Absent features are off. */
const fillIn = ({ features = {}, ...settings }: ConfigurationSettings): ConfigurationSettings => ({
  ...settings,
  features,
})

/** The whole read, for callers that wait for the settings or report that they could not be read. */
export function useConfigurationSettingsRead() {
  const read = useGetConfigurationSettingsHook()
  const queryFn = async ({ signal }: { signal: AbortSignal }) => checkSettings(await read({ signal }))
  return useGetConfigurationSettings({ query: { queryFn, staleTime: 1_000_000, gcTime: Infinity, select: fillIn } })
}

/** The operator's settings; nothing until they have been read once on this device. */
export const useConfigurationSettings = () => useConfigurationSettingsRead().data
