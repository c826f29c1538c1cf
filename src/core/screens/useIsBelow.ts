import { useNavigationState, useRoute } from '@react-navigation/native'
import { hasRouteOf } from './routeNames'

/** Whether one of these routes lies above the calling screen, right there or further up. */
export function useIsBelow(names: readonly string[]) {
  const { key: own } = useRoute()
  return useNavigationState(({ routes }) =>
    hasRouteOf(routes.slice(routes.findIndex(({ key }) => key === own) + 1), names),
  )
}
