import type { QueryKey } from '@tanstack/react-query'
import { client, persister } from '@/core/queryClient'
import { useAuthStore } from './useAuthStore'

const publicPaths = /^\/(configuration|general|gamelobbies|localization|jackpots|operator-jackpots|v2\/games)(?=\/|$)/
const privatePaths = /^\/v2\/games\/(recent|favorites)/

/** Reads of the CMS and of public lists, which a visitor sees too; everything else belongs to the player. */
function isPublicRead(queryKey: QueryKey) {
  const path = queryKey.find(part => part !== 'infinite' && part !== 'POST')
  return typeof path === 'string' && (!path.startsWith('/') || (publicPaths.test(path) && !privatePaths.test(path)))
}

const playerReads = { predicate: ({ queryKey }: { queryKey: QueryKey }) => !isPublicRead(queryKey) }

/** Drops what was read for a player, in memory and on the device: the next one on this device sees nothing of it. */
export function forgetPlayer() {
  client.getMutationCache().clear()
  const queries = client.getQueryCache().findAll(playerReads)
  if (!queries.length) return
  for (const query of queries) {
    query.reset()
    if (!query.getObserversCount()) client.getQueryCache().remove(query)
  }
  void persister.removeClient()
  // Reads that a screen still shows begin again, once it has drawn without the player.
  setTimeout(
    () => void client.refetchQueries({ ...playerReads, type: 'active', stale: true }, { cancelRefetch: false }),
  )
}

/** A login can end by a logout, a refused request or the back end's word; all of them pass here. */
useAuthStore.subscribe((state, before) => {
  if (before.auth.isLoggedIn && !state.auth.isLoggedIn) forgetPlayer()
})
