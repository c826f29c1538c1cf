import type { ResultOf } from 'gql.tada'
import { mapRead } from '@/core/reading/mapRead'
import type { ReadOptions } from './client/createRead'
import { useTabByPageQuery } from './client/reads'
import { PageType } from './contentKinds'
import type { TabByPageDocument } from './documents/pages'
import { useContentfulLocale } from './useContentfulLocale'

/** A tab that a link names although its page does not list it. */
export function useTabByPage(
  variables: { urlIdentifier: string; pathName: string },
  options?: ReadOptions<ResultOf<typeof TabByPageDocument>>,
) {
  const locale = useContentfulLocale()
  const read = useTabByPageQuery(
    { locale, pageType: PageType.Tabs, ...variables },
    { staleTime: 100_000, gcTime: 10_000_000, ...options },
  )
  return mapRead(read, ({ tabCollection }) => tabCollection?.items[0] ?? null)
}
