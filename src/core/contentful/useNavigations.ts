import { keepPreviousData } from '@tanstack/react-query'
import { useNavigationsQuery } from './client/reads'
import { isNavigationCollectionItem } from './guards'
import { useContentfulLocale } from './useContentfulLocale'

/** The menus that editors build: bottom tabs, side menu and footer. */
export function useNavigations() {
  const locale = useContentfulLocale()
  const { data, isFetched } = useNavigationsQuery(
    { locale },
    { staleTime: 1_000_000, gcTime: Infinity, placeholderData: keepPreviousData },
  )
  return { data: data?.navigationCollection?.items.filter(isNavigationCollectionItem), isFetched }
}
