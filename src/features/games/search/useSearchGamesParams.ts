import { CommonActions, type NavigationAction, useNavigationState, useRoute } from '@react-navigation/native'
import type { AppParamList } from '@/core/screens/AppStack'
import { findSearchRoute } from './findSearchRoute'
import type { SearchGamesParams } from './searchGamesParams'
import { type LinkedParams, useLinkedNames } from './useLinkedNames'

/**
 * The filters of the search on this screen or, for a sheet, of the search beneath it; a function to change them; and
 * whether names from a link still have to be looked up.
 */
export function useSearchGamesParams(dispatch: (action: NavigationAction) => void) {
  const { key } = useRoute()
  const route = useNavigationState<AppParamList, ReturnType<typeof findSearchRoute>>(({ routes }) =>
    findSearchRoute(routes, key),
  )
  const { params, isPending } = useLinkedNames(route?.params as LinkedParams | undefined)

  function setParams(changes: SearchGamesParams) {
    if (route) dispatch({ ...CommonActions.setParams(changes), source: route.key })
  }
  return [params, setParams, isPending] as const
}
