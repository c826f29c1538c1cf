import { useSyncExternalStore } from 'react'
import { getNow } from '@/base/time/clock'
import { findBreak } from '@/core/account/isBarredFromPlay'
import { useAuthenticatedStartupRead } from '@/core/account/useAuthenticatedStartup'
import { client } from '@/core/queryClient'
import { playerNotes } from '@/core/session/playerNotes'
import { useAuthStore } from '@/login/useAuthStore'
import { type AuthenticatedStartup, authentication } from '@/store/operations/authentication'

const BREAK_END = 'break-end'
/** Stands for an end that nobody knows yet. */
const OPEN_END = Number.MAX_SAFE_INTEGER
const listen = (onChange: () => void) => playerNotes.listen(BREAK_END, onChange)
const readBreakEnd = () => playerNotes.read<number>(BREAK_END, Infinity) ?? 0

function findBreakEnd({ allowedGames, playingBreakEndDate, selfExclusionExpiryDate }: AuthenticatedStartup) {
  const now = getNow()
  const ends = [playingBreakEndDate, selfExclusionExpiryDate].map(date => Date.parse(date ?? '') || 0)
  if (findBreak(allowedGames)) return Math.max(...ends) > now ? Math.max(...ends) : OPEN_END
  // Whoever may play before the end that was noted has been let go early.
  return Math.max(Math.min(readBreakEnd(), now), ...ends.filter(end => end <= now))
}

// After the break the record may name its end no more. It is noted with each answer, before any screen knows that one, and
// from the start on, as live messages ask below even when there are none.
client.getQueryCache().subscribe(event => {
  if (event.type !== 'updated' || event.action.type !== 'success') return
  if (event.query.queryKey[0] !== authentication.GetAuthenticatedStartup.path) return
  const end = findBreakEnd(event.query.state.data as AuthenticatedStartup)
  if (end !== readBreakEnd()) playerNotes.write(BREAK_END, end)
})

/** When the player's last known break ends or has ended, in milliseconds. Offers from before then don't open by themselves. */
export const useBreakEnd = () => useSyncExternalStore(listen, readBreakEnd)

/** Whether a break holds back what there is to offer. It asks anew each time: what comes right after the break is not void. */
export function useIsHeldByBreak(hasOffer: boolean) {
  const enabled = useAuthStore(state => state.auth.isLoggedIn) && hasOffer
  const { data, isFetching, isError } = useAuthenticatedStartupRead({ enabled, staleTime: 0 })
  return enabled && !isFetching && !isError && !!findBreak(data?.allowedGames)
}
