import { onlineManager } from '@tanstack/react-query'
import { useEffect, useEffectEvent } from 'react'
import { AppState } from 'react-native'
import { useAuthStore } from '@/core/session/useAuthStore'
import { useTabBar } from './useTabBar'

/** How long the partner lets a token serve, in milliseconds. */
export const TOKEN_STALE_TIME = 1_000_000

type TokenRead = { dataUpdatedAt: number; refetch: () => Promise<unknown> }

/** Loads the page afresh after a long absence, at a press on its own tab, and where a lost connection kept the widget away. */
export function useAltenarReload({ dataUpdatedAt, refetch }: TokenRead, hasWidget: boolean, reload: () => void) {
  const tabBar = useTabBar()
  const isLoggedIn = useAuthStore(state => state.auth.isLoggedIn)

  const refresh = useEffectEvent(async () => {
    if (isLoggedIn) await refetch()
    reload()
  })
  const refreshOldPage = useEffectEvent(() => {
    if (isLoggedIn && Date.now() - dataUpdatedAt > TOKEN_STALE_TIME) void refresh()
  })

  useEffect(() => {
    const subscription = AppState.addEventListener('change', state => state === 'active' && refreshOldPage())
    return () => subscription.remove()
  }, [])
  useEffect(() => {
    if (!hasWidget) return onlineManager.subscribe(isOnline => isOnline && void refresh())
  }, [hasWidget])
  useEffect(() => tabBar?.addListener('tabPress', () => void refresh()), [tabBar])
}
