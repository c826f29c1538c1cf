import { keepPreviousData } from '@tanstack/react-query'
import { mapRead } from '@/core/reading/mapRead'
import { usePageQuery } from './client/reads'
import type { PageType } from './contentKinds'
import { useContentfulLocale } from './useContentfulLocale'

export function usePage(variables: { urlIdentifier?: string; pageType?: PageType }) {
  const locale = useContentfulLocale()
  const read = usePageQuery(
    { locale, ...variables },
    { staleTime: 100_000, gcTime: 10_000_000, placeholderData: keepPreviousData },
  )
  return { ...mapRead(read, ({ pageCollection }) => pageCollection?.items[0] ?? null), isLoading: read.isLoading }
}
