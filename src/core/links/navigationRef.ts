import { createNavigationContainerRef } from '@react-navigation/native'
import type { RootStackParamList } from '@/navigation/routes'

/** The root stack, for what acts outside of screens. */
export const navigationRef = createNavigationContainerRef<RootStackParamList>()

/** Leaves nothing of the stack but these routes, the last one shown. */
export function resetTo(...routes: { name: keyof RootStackParamList; params?: object }[]) {
  if (navigationRef.isReady()) navigationRef.reset({ index: routes.length - 1, routes })
}
