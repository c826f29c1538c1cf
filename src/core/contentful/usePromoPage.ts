import { keepPreviousData } from '@tanstack/react-query'
import { mapRead } from '@/core/reading/mapRead'
import { usePromoPageQuery } from './client/reads'
import { isPromotionsPage } from './guards'
import { useContentfulLocale } from './useContentfulLocale'

/** A page of promotions; nothing when the identifier belongs to another kind of page. */
export function usePromoPage(variables: { urlIdentifier?: string }) {
  const locale = useContentfulLocale()
  const read = usePromoPageQuery(
    { locale, ...variables },
    { staleTime: 100_000, gcTime: 10_000_000, placeholderData: keepPreviousData },
  )
  return mapRead(read, ({ pageCollection }) => {
    const page = pageCollection?.items[0] ?? null
    return isPromotionsPage(page) ? page : null
  })
}
