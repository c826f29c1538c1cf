import { keepPreviousData } from '@tanstack/react-query'
import type { ResultOf } from 'gql.tada'
import type { ReadOptions } from './client/createRead'
import { useContentfulResourceByCodenameQuery } from './client/reads'
import type { ContentfulResourceByCodenameDocument } from './documents/site'
import type { ResourceType } from './resourceKeys'
import { toResourceMap } from './toResourceMap'
import { useContentfulLocale } from './useContentfulLocale'

type Result = ResultOf<typeof ContentfulResourceByCodenameDocument>

const listResources = (result: Result | undefined) =>
  result && (result.resourcesCollection?.items[0]?.itemsCollection?.items.filter(item => item !== null) ?? [])

/** A collection of named pictures, texts and entries. The hub's need its tag; a tag without a value would read every tenant's. */
export function useContentfulResourceByCodename(
  variables: { codename: ResourceType; tag?: string },
  options?: ReadOptions<Result>,
) {
  const locale = useContentfulLocale()
  const { data, isLoading, isError, refetch } = useContentfulResourceByCodenameQuery(
    { locale, ...variables },
    { staleTime: 10_000_000, gcTime: Infinity, placeholderData: keepPreviousData, ...options },
  )
  const resources = listResources(data)
  return { data: toResourceMap(resources), isLoading, isError, refetch, resources }
}
