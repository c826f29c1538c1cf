import { CommonActions } from '@react-navigation/native'
import { navigationRef } from '@/core/links/navigationRef'
import { isDepositStep } from '@/features/deposit/endDeposit'
import type { PlayGameParams } from './WebViewsNavigationStack'

/**
 * Starts the open game anew after a deposit that was made above it, for it may read the balance only at its start. An older
 * payment that is only told there, above the game or any sheet, disturbs no round.
 */
export function restartGame() {
  const routes = navigationRef.getRootState()?.routes ?? []
  const game = routes.findLast(({ name }) => name === 'PlayGame')
  const status = routes.findLastIndex(({ name }) => name === 'DepositStatus')
  const isOnlyTold = status > 0 && !isDepositStep(routes[status - 1]?.name)
  if (game && !isOnlyTold && (game.params as PlayGameParams | undefined)?.mode !== 'demo')
    navigationRef.dispatch({ ...CommonActions.setParams({}), source: game.key })
}
