import { keepPreviousData } from '@tanstack/react-query'
import { usePageQuery } from './client/reads'
import type { PageType } from './contentKinds'
import { useContentfulLocale } from './useContentfulLocale'

export function usePage(variables: { urlIdentifier?: string; pageType?: PageType }) {
  const locale = useContentfulLocale()
  const { data, isLoading, isError, refetch } = usePageQuery(
    { locale, ...variables },
    { staleTime: 100_000, gcTime: 10_000_000, placeholderData: keepPreviousData },
  )
  return { data: data?.pageCollection?.items[0], isLoading, isError, refetch }
}
