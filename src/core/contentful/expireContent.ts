import type { QueryClient } from '@tanstack/react-query'
import * as reads from './client/reads'

const operations: unknown[] = Object.values(reads).map(({ operation }) => operation)

/** Whatever was read of the CMS is asked for again at the next visit, however lately that was. */
export const expireContent = (client: QueryClient) =>
  client.invalidateQueries({
    predicate: ({ queryKey: [operation] }) => operations.includes(operation),
    refetchType: 'none',
  })
