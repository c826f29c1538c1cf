import { useIsFocused, useNavigation } from '@react-navigation/native'
import { useEffect, useEffectEvent, useRef, useSyncExternalStore } from 'react'
import { create } from 'zustand'
import { FORM_SHEETS_ANIMATION_TIMEOUT } from '@/base/constants'
import type { NavigationContextKind } from '@/base/NavigationContextKind'
import { brand } from '@/brands/brand'
import { navigationRef, resetTo } from '@/core/links/navigationRef'
import { useLimitOverviewStore } from '@/core/preferences/useLimitOverviewStore'
import { usePrompt } from '@/core/prompts/usePrompt'
import { useAuthStore } from '@/login/useAuthStore'

/** Players of some brands see their limits after the login and each time they enter the sportsbook. */
export const isLimitOverviewDue = (context: NavigationContextKind, lastContext?: NavigationContextKind) =>
  context !== lastContext && (!lastContext || context === 'sport')

/** A link that asked for the login closes all sheets and opens its place first; the limits then wait for the way back. */
const DELAY_MS = 2 * FORM_SHEETS_ANIMATION_TIMEOUT

/**
 * When the sheet comes back that was closed before the limits could be read. Until then the player can withdraw, ask for
 * help or log out; each game still waits for the limits.
 */
const REPEAT_MS = 60_000
/** Kept outside of the screen, because the lobby gets a new one after a visit to the sportsbook. */
const useUnreadStore = create(() => ({ isUnread: false }))
const setIsUnread = (isUnread: boolean) => useUnreadStore.setState({ isUnread })

const subscribe = (onChange: () => void) => navigationRef.addListener('state', onChange)
/** In the sportsbook, which a link may open also among the tabs of the casino, or at live tables. */
const isWhereToPlay = () =>
  navigationRef.isReady() && ['Altenar', 'PlayLobby'].includes(navigationRef.getCurrentRoute()?.name ?? '')

export function useShowLimitOverview(context: NavigationContextKind) {
  const isLoggedIn = useAuthStore(state => state.auth.isLoggedIn)
  const isFocused = useIsFocused()
  const navigation = useNavigation()
  const { isUnread } = useUnreadStore()
  const hasOpened = useRef(false)
  const isToPlay = useSyncExternalStore(subscribe, isWhereToPlay)
  useEffect(() => {
    if (!isLoggedIn) setIsUnread(false)
  }, [isLoggedIn])

  const { lastShownContext, setLastShownContext } = useLimitOverviewStore()
  const isWanted = brand.hasLimitOverview && isFocused && isLoggedIn
  const isDue = isLimitOverviewDue(context, lastShownContext)

  function onSeen() {
    setIsUnread(false)
    setLastShownContext(context)
  }
  function open() {
    setIsUnread(true)
    hasOpened.current = true
    navigation.navigate('LimitOverviewFormSheet', { source: 'logIn', onSeen })
  }
  // A turn closes open questions, so it is only asked for if there is something to show.
  usePrompt('limitOverview', isWanted && isDue && context, open, isUnread && !isToPlay ? REPEAT_MS : DELAY_MS)
  const skip = useEffectEvent(onSeen)
  useEffect(() => {
    if (isWanted && !isDue) skip()
  }, [isWanted, isDue, context])

  // As with a game, a player who has not seen the limits leaves a place to play.
  const comeBack = useEffectEvent(() => {
    if (hasOpened.current && isUnread && isWhereToPlay()) resetTo({ name: 'Root', params: { context: 'casino' } })
  })
  useEffect(() => {
    if (isFocused) comeBack()
  }, [isFocused])
}
