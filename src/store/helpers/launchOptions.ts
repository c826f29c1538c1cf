/**
 * For every read that starts a game, lobby or tournament: each visit starts anew,
 * and neither a refusal nor a moment outside the app posts the launch again.
 */
export const LAUNCH_OPTIONS = {
  staleTime: 0,
  gcTime: 0,
  retry: false,
  refetchOnReconnect: false,
  refetchOnWindowFocus: false,
} as const
