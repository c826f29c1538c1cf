import { useQueryClient } from '@tanstack/react-query'
import { useEffect } from 'react'
import { usePageQuery } from './client/reads'
import { getLinkedPage } from './guards'
import { useContentfulLocale } from './useContentfulLocale'
import { useNavigations } from './useNavigations'

/** The page in front goes first. */
const AFTER_START_MS = 1000

/** Reads the pages behind the bottom tabs ahead, so that switching tabs finds them ready. */
export function usePrefetchPages() {
  const client = useQueryClient()
  const locale = useContentfulLocale()
  const { data } = useNavigations()
  const menu = data?.find(({ type }) => type === 'bottom')

  useEffect(() => {
    function prefetch() {
      for (const item of menu?.navigationItemsCollection?.items ?? []) {
        const { urlIdentifier, pageType } = getLinkedPage(item?.mainLink) ?? {}
        if (!urlIdentifier || !pageType) continue
        const variables = { urlIdentifier, locale, pageType }
        void client.prefetchQuery({
          queryKey: usePageQuery.getKey(variables),
          queryFn: usePageQuery.fetcher(variables),
          staleTime: 100_000,
        })
      }
    }
    const timer = setTimeout(prefetch, AFTER_START_MS)
    return () => clearTimeout(timer)
  }, [client, locale, menu])
}
