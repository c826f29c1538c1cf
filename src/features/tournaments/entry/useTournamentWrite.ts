import { type QueryKey, useIsMutating, useMutation, useQueryClient } from '@tanstack/react-query'
import { useRef } from 'react'
import { useWrite } from '@/core/writing/useWrite'

type TournamentWrite = Parameters<typeof useWrite<void>>[0] & {
  /** The read of the player's status in the tournament: `refresh` has to include it, and by default is that alone. */
  statusKey: QueryKey
}

/**
 * Changes the player's entry in a tournament, one change at a time over all its cards and sheets. It keeps running until
 * the status has been read anew: until then they would still offer what has just been done.
 */
export function useTournamentWrite({ statusKey, refresh, ...write }: TournamentWrite) {
  const client = useQueryClient()
  const refreshing = useRef<unknown>(undefined)
  const changes = { mutationKey: ['tournamentEntry', ...statusKey] }
  const isRunning = useIsMutating(changes) > 0

  const { run: send } = useWrite({
    ...write,
    refresh() {
      refreshing.current = refresh ? refresh(client) : client.invalidateQueries({ queryKey: statusKey })
    },
  })
  const { mutateAsync } = useMutation({
    ...changes,
    async mutationFn() {
      await send()
      await refreshing.current
    },
  })

  return { run: () => (client.isMutating(changes) ? undefined : mutateAsync()), isRunning }
}
