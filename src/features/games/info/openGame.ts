import { StackActions } from '@react-navigation/native'
import { navigationRef } from '@/core/links/navigationRef'
import type { PlayGameParams } from '@/navigation/routes'

/** Opens the game's screen in place of all sheets; a game that runs beneath them makes way. */
export function openGame(game: PlayGameParams) {
  const { key, routes } = navigationRef.getRootState()!
  const lowestSheet = routes.findIndex(({ name }) => name.endsWith('FormSheet'))
  if (lowestSheet >= 0) navigationRef.dispatch({ ...StackActions.pop(routes.length - lowestSheet), target: key })
  navigationRef.navigate('PlayGame', game, { pop: true })
}
