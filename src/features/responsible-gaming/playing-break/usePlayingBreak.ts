import type { Read } from '@/core/reading/Read'
import { useGetPlayingBreak } from '@/store/api/playing-break'
import type { ReadOptions } from '@/store/family'
import type { UserPlayingBreak } from '@/store/operations/playing-break'

/** The player's break; null without one, but undefined if it can't be read: a break must never seem to be missing. */
export function usePlayingBreak(options?: ReadOptions<UserPlayingBreak | ''>['query']): Read<UserPlayingBreak | null> {
  const { data, isError, refetch } = useGetPlayingBreak({ query: options })
  const playingBreak = typeof data === 'object' ? data : null
  return { data: data === undefined || (isError && !playingBreak) ? undefined : playingBreak, isError, refetch }
}
