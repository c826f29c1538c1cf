import { useIsFocused, useNavigation } from '@react-navigation/native'
import { useEffect } from 'react'
import type { NavigationContextKind } from '@/core/base/NavigationContextKind'
import { useLimitOverviewStore } from '@/core/preferences/useLimitOverviewStore'
import { useAuthStore } from '@/core/session/useAuthStore'
import { config } from '@/platform/config'

/** Dutch players see their limits after the login and each time they enter the sportsbook. */
export const isLimitOverviewDue = (context: NavigationContextKind, lastContext?: NavigationContextKind) =>
  context !== lastContext && (!lastContext || context === 'sport')

export function useShowLimitOverview(context: NavigationContextKind) {
  const isLoggedIn = useAuthStore(state => state.auth.isLoggedIn)
  const isFocused = useIsFocused()
  const navigation = useNavigation()

  useEffect(() => {
    if (config.TENANT_NAME !== 'VelmoraNL' || !isFocused) return
    const { lastShownContext, setLastShownContext } = useLimitOverviewStore.getState()
    setLastShownContext(isLoggedIn ? context : undefined)
    if (isLoggedIn && isLimitOverviewDue(context, lastShownContext)) {
      navigation.navigate('LimitOverviewFormSheet', { source: 'logIn' })
    }
  }, [context, isFocused, isLoggedIn, navigation])
}
