import { useGetConfigurationSettings } from '@/store/api/configuration'

/** For what must wait for the settings, or tell that they could not be read. */
export const useConfigurationSettingsRead = () =>
  useGetConfigurationSettings({ query: { staleTime: 1_000_000, gcTime: Infinity } })

/** The operator's settings; nothing until they have been read once on this device. */
export const useConfigurationSettings = () => useConfigurationSettingsRead().data
