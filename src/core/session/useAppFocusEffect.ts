import { useNetInfo } from '@react-native-community/netinfo'
import { focusManager, onlineManager } from '@tanstack/react-query'
import { useEffect } from 'react'
import { checkStoredLogin } from './checkStoredLogin'
import { useAppState } from './useAppState'

/** Tells the query cache when the app is in front and connected, and repeats a login check that had no connection. */
export function useAppFocusEffect() {
  const isActive = useAppState() === 'active'
  const { isConnected } = useNetInfo()

  useEffect(() => focusManager.setFocused(isActive), [isActive])
  useEffect(() => {
    if (isConnected === null) return
    onlineManager.setOnline(isConnected)
    if (isConnected) void checkStoredLogin()
  }, [isConnected])
}
