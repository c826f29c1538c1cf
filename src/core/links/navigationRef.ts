import { createNavigationContainerRef, StackActions } from '@react-navigation/native'
import type { AppParamList } from '@/core/screens/AppStack'

/** The root stack, for what acts outside of screens. */
export const navigationRef = createNavigationContainerRef<AppParamList>()

/** Leaves nothing of the stack but these routes, the last one shown. */
export function resetTo(...routes: { name: keyof AppParamList; params?: object }[]) {
  if (navigationRef.isReady()) navigationRef.reset({ index: routes.length - 1, routes })
}

/**
 * Opens a place above the others. A second press on its link finds it open already. A game ends the one that runs: out of
 * sight that one would go on taking bets.
 */
export function pushPlace(name: keyof AppParamList, params: object = {}) {
  const state = navigationRef.getRootState()
  const inFront = [state?.routes.at(-1), navigationRef.getCurrentRoute()]
  const isOpen = inFront.some(
    route => route?.name === name && JSON.stringify(route.params ?? {}) === JSON.stringify(params),
  )
  if (isOpen) return
  navigationRef.dispatch(StackActions.push(name, params))
  const running = name === 'PlayGame' && state?.routes.findLast(route => route.name === name)
  if (running) navigationRef.dispatch({ ...StackActions.pop(), source: running.key, target: state?.key })
}
