import { SESSION_LIMIT_STORE } from '@/base/constants'
import { createPreferenceStore } from '@/base/storage/createPreferenceStore'
import type { PlayedSeconds } from './sessionLimitWarnings'

/** By player: up to what time of play the warnings of the session limits have been given. */
export const useSessionLimitStore = createPreferenceStore(
  SESSION_LIMIT_STORE,
  { warnedUpTo: {} as Record<string, PlayedSeconds> },
  set => ({
    setWarnedUpTo: (playerId: string, seconds: PlayedSeconds) =>
      set(({ warnedUpTo }) => ({ warnedUpTo: { ...warnedUpTo, [playerId]: seconds } })),
  }),
)
