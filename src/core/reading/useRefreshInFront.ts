import { useIsFocused } from '@react-navigation/native'
import { focusManager, type InvalidateOptions, type QueryClient, useQueryClient } from '@tanstack/react-query'
import { useEffect, useEffectEvent } from 'react'
import { useRefreshAtEnd } from './useRefreshAtEnd'

const EVERY_MS = 60_000

export type Refresh = (client: QueryClient, options?: InvalidateOptions) => unknown

/**
 * While the screen is in front, reads anew what it relies on: each minute, and at these moments, in milliseconds, when
 * something begins or ends.
 */
export function useRefreshInFront(refresh: Refresh, moments: readonly number[] = []) {
  const client = useQueryClient()
  const isFocused = useIsFocused()
  // On a slow line an answer may still be on its way.
  const renew = useEffectEvent(() => void (focusManager.isFocused() && refresh(client, { cancelRefetch: false })))
  useRefreshAtEnd(isFocused ? moments : [], () => refresh(client))
  useEffect(() => {
    if (!isFocused) return undefined
    const timer = setInterval(() => renew(), EVERY_MS)
    return () => clearInterval(timer)
  }, [isFocused])
}
