import { type QueryClient, useQuery, type UseQueryOptions, type UseQueryResult } from '@tanstack/react-query'
import type { TadaDocumentNode } from 'gql.tada'
import { fetcher } from './fetcher'
import { toText } from './graphql'

export type ReadOptions<Result, Selected = Result> = Partial<UseQueryOptions<Result, Error, Selected>>

/** The variables of a document. They may be left out if all of them are optional. */
type Given<Variables> = object extends Variables ? Variables | void : Variables

/**
 * The cached read of a document; its `getKey` and `fetcher` fill the same entry from outside a screen, and `findAnswers`
 * gives what has been read so far, in whatever language.
 */
export function createRead<Result, Variables>(document: TadaDocumentNode<Result, Variables>) {
  const operation = /query (\w+)/.exec(toText(document))![1]!
  const getKey = (variables: Given<Variables>) => (variables ? [operation, variables] : [operation])
  const read = (variables: Given<Variables>, headers?: Record<string, string>) =>
    fetcher(document, variables as Variables | undefined, headers)
  const findAnswers = (client: QueryClient) =>
    client.getQueriesData<Result>({ queryKey: [operation] }).flatMap(([, data]) => data ?? [])

  function useRead<Selected = Result>(
    variables: Given<Variables>,
    options?: ReadOptions<Result, Selected>,
  ): UseQueryResult<Selected> {
    return useQuery({ queryKey: getKey(variables), queryFn: read(variables), ...options })
  }

  return Object.assign(useRead, { operation, getKey, fetcher: read, findAnswers })
}
