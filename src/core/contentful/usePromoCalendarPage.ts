import { keepPreviousData } from '@tanstack/react-query'
import { mapRead } from '@/core/reading/mapRead'
import { usePromoCalendarPageQuery } from './client/reads'
import type { PageType } from './contentKinds'
import { isPromoCalendarPage } from './guards'
import { useContentfulLocale } from './useContentfulLocale'

/** A calendar of promotions; nothing when the identifier belongs to another kind of page. */
export function usePromoCalendarPage(variables: { urlIdentifier?: string; pageType?: PageType }) {
  const locale = useContentfulLocale()
  const read = usePromoCalendarPageQuery(
    { locale, ...variables },
    { staleTime: 100_000, gcTime: 10_000_000, placeholderData: keepPreviousData },
  )
  return mapRead(read, ({ pageCollection }) => {
    const page = pageCollection?.items[0] ?? null
    return isPromoCalendarPage(page) ? page : null
  })
}
