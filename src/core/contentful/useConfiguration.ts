import { keepPreviousData } from '@tanstack/react-query'
import { useConfigurationQuery } from './client/reads'
import { isConfigurationCollectionItem } from './guards'
import { useContentfulLocale } from './useContentfulLocale'

/** The site's configuration: name, logos, contact, looks and the pages that screens link to. */
export function useConfiguration() {
  const locale = useContentfulLocale()
  const { data, isFetched } = useConfigurationQuery(
    { locale },
    { staleTime: 100_000, gcTime: Infinity, placeholderData: keepPreviousData },
  )
  return { data: data?.configurationCollection?.items.find(isConfigurationCollectionItem), isFetched }
}
