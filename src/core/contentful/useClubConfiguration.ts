import { keepPreviousData } from '@tanstack/react-query'
import { useClubConfigurationQuery } from './client/reads'
import { useContentfulLocale } from './useContentfulLocale'

/** What each rank of the loyalty club gets. */
export function useClubConfiguration() {
  const locale = useContentfulLocale()
  const { data } = useClubConfigurationQuery(
    { locale },
    { staleTime: 1_000_000, gcTime: Infinity, placeholderData: keepPreviousData },
  )
  return { data: data?.clubConfigurationCollection?.items[0] }
}
