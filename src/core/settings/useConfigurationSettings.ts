import { useGetConfigurationSettings } from '@/store/api/configuration'

/** The operator's settings; nothing until they have been read once on this device. */
export const useConfigurationSettings = () =>
  useGetConfigurationSettings({ query: { staleTime: 1_000_000, gcTime: Infinity } }).data
