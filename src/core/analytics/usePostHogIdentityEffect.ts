import { useEffect, useRef } from 'react'
import { usePostHogClient } from './usePostHogClient'

/** Ties product analytics to the player while logged in. */
export function usePostHogIdentityEffect({ isLoggedIn, userId }: { isLoggedIn: boolean; userId?: number }) {
  const client = usePostHogClient()
  const player = userId ? String(userId) : undefined
  const identity = isLoggedIn ? player : null
  const last = useRef<string | null>(undefined)

  useEffect(() => {
    if (identity === last.current) return
    if (identity) client?.identify(identity)
    // At the start too: the client still knows a player whose login ended while the app was closed.
    else client?.reset()
    last.current = identity
  }, [client, identity])
}
