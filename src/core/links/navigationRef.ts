import { createNavigationContainerRef } from '@react-navigation/native'
import type { AppParamList } from '@/core/screens/AppStack'

/** The root stack, for what acts outside of screens. */
export const navigationRef = createNavigationContainerRef<AppParamList>()

/** Leaves nothing of the stack but these routes, the last one shown. */
export function resetTo(...routes: { name: keyof AppParamList; params?: object }[]) {
  if (navigationRef.isReady()) navigationRef.reset({ index: routes.length - 1, routes })
}
