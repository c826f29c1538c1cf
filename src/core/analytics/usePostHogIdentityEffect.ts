import { useEffect, useRef } from 'react'
import { usePostHogClient } from './usePostHogClient'

/** Ties product analytics to the player while logged in. */
export function usePostHogIdentityEffect({ isLoggedIn, userId }: { isLoggedIn: boolean; userId?: number }) {
  const client = usePostHogClient()
  const identity = isLoggedIn && userId ? String(userId) : undefined
  const last = useRef<string>(undefined)

  useEffect(() => {
    if (identity === last.current) return
    if (identity) client?.identify(identity)
    else client?.reset()
    last.current = identity
  }, [client, identity])
}
