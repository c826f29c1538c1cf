import { CommonActions } from '@react-navigation/native'
import { navigationRef } from '@/core/links/navigationRef'
import type { PlayGameParams } from './WebViewsNavigationStack'

/**
 * Starts the open game anew after a deposit that was made above it, for it may read the balance only at its start. An older
 * payment that is only told there disturbs no round.
 */
export function restartGame() {
  const routes = navigationRef.getRootState()?.routes ?? []
  const index = routes.findLastIndex(({ name }) => name === 'PlayGame')
  const game = routes[index]
  const isOnlyTold = routes[index + 1]?.name === 'DepositStatus'
  if (game && !isOnlyTold && (game.params as PlayGameParams | undefined)?.mode !== 'demo')
    navigationRef.dispatch({ ...CommonActions.setParams({}), source: game.key })
}
