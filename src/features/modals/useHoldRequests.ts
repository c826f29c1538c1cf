import { useIsFocused, useRoute } from '@react-navigation/native'
import { useEffect } from 'react'
import { holdRequests } from '@/core/session/holdRequests'

/** Lets the query cache's reads wait while the screen is in front. */
export function useHoldRequests() {
  const isFocused = useIsFocused()
  const { key } = useRoute()

  useEffect(() => {
    if (!isFocused) return
    holdRequests(key, true)
    return () => holdRequests(key, false)
  }, [isFocused, key])
}
