import { keepPreviousData } from '@tanstack/react-query'
import type { ResultOf } from 'gql.tada'
import { useWebsiteAssetsQuery } from './client/reads'
import type { WebsiteAssetsDocument } from './documents/site'
import { useContentfulLocale } from './useContentfulLocale'

type Assets = NonNullable<
  NonNullable<ResultOf<typeof WebsiteAssetsDocument>['websiteAssetsCollection']>['items'][number]
>
const none: Partial<Assets> = {}

/** The site's named pictures, none of them until they are read. */
export function useWebsiteAssets(): Partial<Assets> {
  const locale = useContentfulLocale()
  const { data } = useWebsiteAssetsQuery(
    { locale },
    { staleTime: 10_000_000, gcTime: Infinity, placeholderData: keepPreviousData },
  )
  return data?.websiteAssetsCollection?.items[0] ?? none
}
