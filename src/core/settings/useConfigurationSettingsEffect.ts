import { focusManager, useQueryClient } from '@tanstack/react-query'
import { useEffect } from 'react'
import { getGetUserBalanceQueryKey } from '@/store/api/account'
import { useConfigurationSettings } from './useConfigurationSettings'

const SHORTEST_INTERVAL = 1000

/** Reads the balance anew as often as the operator's settings ask for. */
export function useConfigurationSettingsEffect() {
  const client = useQueryClient()
  const interval = useConfigurationSettings()?.pollingInterval?.balance ?? 0

  useEffect(() => {
    if (!interval) return
    const refresh = () => {
      // While the app is hidden, the balance is only marked as old. It is read when the app is back in front.
      const refetchType = focusManager.isFocused() ? 'active' : 'none'
      // A read that is under way goes on. On a slow line none would ever end if each tick began a new one.
      void client.invalidateQueries({ queryKey: getGetUserBalanceQueryKey(), refetchType }, { cancelRefetch: false })
    }
    const timer = setInterval(refresh, Math.max(interval, SHORTEST_INTERVAL))
    // Phones stop the timer of a hidden app, so nothing may have marked the balance there.
    const stopWatching = focusManager.subscribe(isFocused => isFocused && refresh())
    return () => {
      clearInterval(timer)
      stopWatching()
    }
  }, [client, interval])
}
