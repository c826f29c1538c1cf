import { type Query, useQueryClient } from '@tanstack/react-query'

const listPath = /^\/(v2\/(games|tournaments)|gamelobbies|general\/wins|(operator-)?jackpots)/

/** The page and the lists on it. */
const isOfLobby = ({ queryKey }: Pick<Query, 'queryKey'>) =>
  queryKey.some(part => part === 'Page' || (typeof part === 'string' && listPath.test(part)))

/** Reads anew what the lobby shows, whichever tab is open. */
export function useRefetchLobby() {
  const client = useQueryClient()
  return () => client.refetchQueries({ type: 'active', predicate: isOfLobby })
}
