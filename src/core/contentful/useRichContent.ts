import { keepPreviousData } from '@tanstack/react-query'
import type { ResultOf } from 'gql.tada'
import type { ReadOptions } from './client/createRead'
import { useRichContentQuery } from './client/reads'
import type { RichContentDocument } from './documents/richContent'
import { useContentfulLocale } from './useContentfulLocale'

export function useRichContent(variables: { id: string }, options?: ReadOptions<ResultOf<typeof RichContentDocument>>) {
  const locale = useContentfulLocale()
  return useRichContentQuery(
    { locale, ...variables },
    { staleTime: 1_000_000, placeholderData: keepPreviousData, ...options },
  )
}
