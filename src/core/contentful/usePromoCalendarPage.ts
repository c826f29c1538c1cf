import { keepPreviousData } from '@tanstack/react-query'
import { usePromoCalendarPageQuery } from './client/reads'
import type { PageType } from './contentKinds'
import { isPromoCalendarPage } from './guards'
import { useContentfulLocale } from './useContentfulLocale'

/** A calendar of promotions; nothing when the identifier belongs to another kind of page. */
export function usePromoCalendarPage(variables: { urlIdentifier?: string; pageType?: PageType }) {
  const locale = useContentfulLocale()
  const { data, isLoading, isError, refetch } = usePromoCalendarPageQuery(
    { locale, ...variables },
    { staleTime: 100_000, gcTime: 10_000_000, placeholderData: keepPreviousData },
  )
  const page = data?.pageCollection?.items[0]
  return { data: isPromoCalendarPage(page) ? page : undefined, isLoading, isError, refetch }
}
