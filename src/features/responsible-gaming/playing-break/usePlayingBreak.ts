import type { Read } from '@/core/reading/Read'
import { useGetPlayingBreak } from '@/store/api/playing-break'
import type { ReadOptions } from '@/store/family'
import type { UserPlayingBreak } from '@/store/operations/playing-break'

/** The player's break; null without one, and only from a good answer: nobody on a break may read that there is none. */
export function usePlayingBreak(options?: ReadOptions<UserPlayingBreak | ''>['query']): Read<UserPlayingBreak | null> {
  const { data, isError, refetch } = useGetPlayingBreak({ query: options })
  const playingBreak = typeof data === 'object' ? data : null
  return { data: data === undefined || (isError && !playingBreak) ? undefined : playingBreak, isError, refetch }
}
