import type { QueryClient, QueryKey } from '@tanstack/react-query'
import { rememberLogin } from '@/login/loginEnd'

/**
 * Shows the outcome of a write in every cached read under the key while the write runs,
 * and puts the earlier answers back if it fails. The caller has the reads refreshed afterwards.
 */
export async function writeOptimistically<Data, Answer>(
  client: QueryClient,
  queryKey: QueryKey,
  change: (data: Data) => Data,
  write: () => Promise<Answer>,
) {
  const isSameLogin = rememberLogin()
  // An answer under way still holds the old state.
  void client.cancelQueries({ queryKey })
  const changed = client
    .getQueryCache()
    .findAll({ queryKey, predicate: ({ state }) => state.data !== undefined })
    .map(query => ({ query, before: query.state.data as Data }))
  for (const { query, before } of changed) query.setData(change(before), { manual: true })
  try {
    return await write()
  } catch (error) {
    if (isSameLogin()) for (const { query, before } of changed) query.setData(before, { manual: true })
    throw error
  }
}
