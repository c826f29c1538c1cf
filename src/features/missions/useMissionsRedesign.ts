import { useGetConfigurationStartup } from '@/store/api/configuration'

/** Whether missions show as cards. Until that is known nothing does; when it can't be read, the old list does. */
export function useMissionsRedesign() {
  const { data, isError } = useGetConfigurationStartup(undefined, { query: { staleTime: 1_000_000 } })
  return { isRedesigned: data?.isBoosterPackMissionsRedesignEnabled, isKnown: !!data || isError }
}
