import { useNetInfo } from '@react-native-community/netinfo'
import { useIsFocused } from '@react-navigation/native'
import { onlineManager } from '@tanstack/react-query'
import { useEffect, useEffectEvent } from 'react'

/** Lets the query cache's reads wait while the screen is in front. */
export function useHoldRequests() {
  const isFocused = useIsFocused()
  const { isConnected } = useNetInfo()
  const goOn = useEffectEvent(() => onlineManager.setOnline(isConnected !== false))

  useEffect(() => {
    if (!isFocused) return undefined
    onlineManager.setOnline(false)
    return () => goOn()
  }, [isFocused])
}
