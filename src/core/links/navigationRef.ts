import { CommonActions, createNavigationContainerRef, StackActions } from '@react-navigation/native'
import type { AppParamList } from '@/core/screens/AppStack'

/** The root stack, for what acts outside of screens. */
export const navigationRef = createNavigationContainerRef<AppParamList>()

/** Leaves nothing of the stack but these routes, the last one shown. */
export function resetTo(...routes: { name: keyof AppParamList; params?: object }[]) {
  if (navigationRef.isReady()) navigationRef.reset({ index: routes.length - 1, routes })
}

/** Opens a place above the others. A second press on its link finds it open already; a game takes the place of another. */
export function pushPlace(name: keyof AppParamList, params: object = {}) {
  const inFront = [navigationRef.getRootState()?.routes.at(-1), navigationRef.getCurrentRoute()]
  const isOpen = inFront.some(
    route => route?.name === name && JSON.stringify(route.params ?? {}) === JSON.stringify(params),
  )
  if (isOpen) return
  // Out of sight the other one would go on taking bets.
  if (name === 'PlayGame') navigationRef.dispatch(CommonActions.navigate(name, params, { pop: true }))
  else navigationRef.dispatch(StackActions.push(name, params))
}
