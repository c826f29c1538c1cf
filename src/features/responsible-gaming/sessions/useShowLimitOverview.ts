import { useIsFocused, useNavigation } from '@react-navigation/native'
import { brand } from '@/brands/brand'
import { FORM_SHEETS_ANIMATION_TIMEOUT } from '@/core/base/constants'
import type { NavigationContextKind } from '@/core/base/NavigationContextKind'
import { useLimitOverviewStore } from '@/core/preferences/useLimitOverviewStore'
import { usePrompt } from '@/core/prompts/usePrompt'
import { useAuthStore } from '@/core/session/useAuthStore'

/** Players of some brands see their limits after the login and each time they enter the sportsbook. */
export const isLimitOverviewDue = (context: NavigationContextKind, lastContext?: NavigationContextKind) =>
  context !== lastContext && (!lastContext || context === 'sport')

/** A link that asked for the login closes all sheets and opens its place first; the limits then wait for the way back. */
const DELAY_MS = 2 * FORM_SHEETS_ANIMATION_TIMEOUT

export function useShowLimitOverview(context: NavigationContextKind) {
  const isLoggedIn = useAuthStore(state => state.auth.isLoggedIn)
  const isFocused = useIsFocused()
  const navigation = useNavigation()

  function open() {
    const { lastShownContext, setLastShownContext } = useLimitOverviewStore.getState()
    const onSeen = () => setLastShownContext(context)
    if (isLimitOverviewDue(context, lastShownContext))
      navigation.navigate('LimitOverviewFormSheet', { source: 'logIn', onSeen })
    else onSeen()
  }
  const isWanted = brand.hasLimitOverview && isFocused && isLoggedIn
  usePrompt('limitOverview', isWanted && context, open, DELAY_MS)
}
