import { keepPreviousData, type QueryClient, useQueryClient } from '@tanstack/react-query'
import type { ResultOf } from 'gql.tada'
import { mapRead } from '@/core/reading/mapRead'
import { usePageQuery } from './client/reads'
import type { PageType } from './contentKinds'
import type { PageDocument } from './documents/pages'
import { useContentfulLocale } from './useContentfulLocale'

type PageVariables = { locale: string; urlIdentifier?: string }

/** The page as it was read by whoever had to find out its type. */
function findKnownPage(client: QueryClient, variables: PageVariables, pageType?: PageType) {
  const known = client.getQueryState<ResultOf<typeof PageDocument>>(usePageQuery.getKey(variables))
  return known?.data?.pageCollection?.items[0]?.pageType === pageType ? known : undefined
}

export function usePage({ urlIdentifier, pageType }: { urlIdentifier?: string; pageType?: PageType }) {
  const client = useQueryClient()
  const variables = { locale: useContentfulLocale(), urlIdentifier }

  const read = usePageQuery(pageType ? { ...variables, pageType } : variables, {
    staleTime: 100_000,
    gcTime: 10_000_000,
    placeholderData: keepPreviousData,
    initialData: () => findKnownPage(client, variables, pageType)?.data,
    initialDataUpdatedAt: () => findKnownPage(client, variables, pageType)?.dataUpdatedAt,
  })
  return mapRead(read, ({ pageCollection }) => pageCollection?.items[0] ?? null)
}
