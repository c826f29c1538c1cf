import { useNetInfo } from '@react-native-community/netinfo'
import { focusManager } from '@tanstack/react-query'
import { useEffect } from 'react'
import { checkStoredLogin } from '../checkStoredLogin'
import { holdRequests, OFFLINE } from '../holdRequests'
import { useAppState } from './useAppState'

// In a browser the cache listens by itself, too: it would read everything anew whenever the page is being hidden.
focusManager.setEventListener(() => () => {})

/** Tells the query cache when the app is in front and connected, and repeats a login check that had no connection. */
export function useAppFocusEffect() {
  const isActive = useAppState() === 'active'
  const { isConnected } = useNetInfo()

  useEffect(() => focusManager.setFocused(isActive), [isActive])
  useEffect(() => {
    if (isConnected === null) return
    holdRequests(OFFLINE, !isConnected)
    if (isConnected) void checkStoredLogin()
  }, [isConnected])
}
