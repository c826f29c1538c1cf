import { useEffect, useRef } from 'react'
import { postHog, resetPostHog } from './postHog'

/** Ties product analytics to the player while logged in. */
export function usePostHogIdentityEffect({ isLoggedIn, userId }: { isLoggedIn: boolean; userId?: number }) {
  const identity = isLoggedIn && userId ? String(userId) : undefined
  const last = useRef<string>(undefined)

  useEffect(() => {
    if (identity === last.current) return
    if (identity) postHog?.identify(identity)
    else resetPostHog()
    last.current = identity
  }, [identity])
}
