import { keepPreviousData } from '@tanstack/react-query'
import { useSportbookBannersQuery } from './client/reads'
import { isSportbookBanners } from './guards'
import { useContentfulLocale } from './useContentfulLocale'

/** Which banners stand where in the sportsbook. */
export function useSportbookBanners() {
  const locale = useContentfulLocale()
  const { data, isLoading } = useSportbookBannersQuery(
    { locale },
    { staleTime: 100_000, gcTime: Infinity, placeholderData: keepPreviousData },
  )
  const placements = data?.sportbookBannersConfigurationCollection?.items[0]
  return { data: isSportbookBanners(placements) ? placements : undefined, isLoading }
}
