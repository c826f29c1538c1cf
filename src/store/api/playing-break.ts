// Written by `npm run api` from the tables of operations. Change those.

import { createFamily } from '@/store/family'
import { playingBreak } from '@/store/operations/playing-break'

export const {
  getGetPlayingBreakUrl,
  useGetPlayingBreakHook,
  getGetPlayingBreakQueryKey,
  useGetPlayingBreakQueryOptions,
  useGetPlayingBreak,
  getSetPlayingBreakUrl,
  useSetPlayingBreakHook,
  getSetPlayingBreakMutationKey,
  useSetPlayingBreakMutationOptions,
  useSetPlayingBreak,
  getRequestPlayingBreakCancellationUrl,
  useRequestPlayingBreakCancellationHook,
  getRequestPlayingBreakCancellationMutationKey,
  useRequestPlayingBreakCancellationMutationOptions,
  useRequestPlayingBreakCancellation,
} = createFamily(playingBreak)
