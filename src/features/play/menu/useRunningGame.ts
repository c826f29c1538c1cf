import { StackActions, useNavigation, useNavigationState } from '@react-navigation/native'
import { usePlayGame } from '@/common/play/usePlayGame'
import { resetTo } from '@/core/links/navigationRef'
import type { AppParamList } from '@/core/screens/AppStack'
import { useOwnScreen } from '@/core/screens/useOwnScreen'
import { openGame } from '@/features/games/info/openGame'
import type { PlayGameParams } from '@/features/play/WebViewsNavigationStack'

const isPlayGameRoute = ({ name }: { name: string }) => name === 'PlayGame'

/** The game beneath the menu, and what the menu can do with it. */
export function useRunningGame() {
  const navigation = useNavigation()
  const menu = useOwnScreen()
  const { playGame } = usePlayGame()
  const game = useNavigationState<AppParamList, PlayGameParams | undefined>(
    ({ routes }) => routes.findLast(isPlayGameRoute)?.params as PlayGameParams | undefined,
  )

  return {
    isDemo: game?.mode === 'demo',
    playForReal: () =>
      playGame(() => {
        const { studioUrlName, gameUrlName } = game ?? {}
        // Without a mode a game runs for money.
        if (studioUrlName && gameUrlName) openGame({ studioUrlName, gameUrlName })
      }),
    /** Closes the game with all that lies above it. */
    closeGame() {
      const { key, routes } = navigation.getState()!
      const index = routes.findLastIndex(isPlayGameRoute)
      if (index < 0) menu.close()
      // A link can start the app with a game.
      else if (index === 0) resetTo({ name: 'Root' })
      else navigation.dispatch({ ...StackActions.pop(routes.length - index), target: key })
    },
  }
}
