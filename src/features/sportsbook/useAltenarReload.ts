import { useIsFocused } from '@react-navigation/native'
import { onlineManager, useQueryClient } from '@tanstack/react-query'
import { useEffect, useEffectEvent } from 'react'
import { AppState } from 'react-native'
import { useAuthStore } from '@/login/useAuthStore'
import { refreshAfterBet } from './refreshAfterBet'
import { useTabBar } from './useTabBar'

/** How long the partner lets a token serve, in milliseconds. */
export const TOKEN_STALE_TIME = 1_000_000

/** Between the looks for a bet whose page can't tell of it any more: taking one may last. */
const BET_PAUSES_MS = [2000, 3000, 5000, 10_000]

/** A press on a tab that opens its page by a link brings a new screen, which needs only a new token. */
export type Reload = (isReplaced?: boolean) => void

/**
 * Loads the page afresh on the return from a long absence, at a press on its own tab, and where a lost connection kept the
 * widget away. At other moments the player may be betting.
 */
export function useAltenarReload(tokenReadAt: number, hasWidget: boolean, reload: Reload) {
  const tabBar = useTabBar()
  const client = useQueryClient()
  const isFocused = useIsFocused()
  const isLoggedIn = useAuthStore(state => state.auth.isLoggedIn)

  const refresh = useEffectEvent(reload)
  const refreshOldPage = useEffectEvent(() => {
    if (isLoggedIn && tokenReadAt && Date.now() - tokenReadAt > TOKEN_STALE_TIME) reload()
  })

  useEffect(() => {
    const subscription = AppState.addEventListener('change', state => state === 'active' && refreshOldPage())
    return () => subscription.remove()
  }, [])
  useEffect(() => {
    if (!hasWidget) return onlineManager.subscribe(isOnline => isOnline && refresh())
    // The player may leave, or the page go, while a bet is being placed: the balance tells what became of it.
    return isFocused ? () => void refreshAfterBet(client, BET_PAUSES_MS) : undefined
  }, [client, hasWidget, isFocused])
  useEffect(() => tabBar?.addListener('tabPress', event => refresh(event.defaultPrevented)), [tabBar])
}
