import { keepPreviousData } from '@tanstack/react-query'
import { usePromoPageQuery } from './client/reads'
import { isPromotionsPage } from './guards'
import { useContentfulLocale } from './useContentfulLocale'

/** A page of promotions; nothing when the identifier belongs to another kind of page. */
export function usePromoPage(variables: { urlIdentifier?: string }) {
  const locale = useContentfulLocale()
  const { data, isLoading, isError, refetch } = usePromoPageQuery(
    { locale, ...variables },
    { staleTime: 100_000, gcTime: 10_000_000, placeholderData: keepPreviousData },
  )
  const page = data?.pageCollection?.items[0]
  return { data: isPromotionsPage(page) ? page : undefined, isLoading, isError, refetch }
}
