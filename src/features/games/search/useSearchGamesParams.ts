import { CommonActions, type NavigationAction, useNavigationState, useRoute } from '@react-navigation/native'
import type { AppParamList } from '@/core/screens/AppStack'
import { findSearchRoute } from './findSearchRoute'
import type { SearchGamesParams } from './searchGamesParams'

/** The filters of the search that the caller belongs to: its own screen, or the one beneath its sheet. */
export function useSearchGamesParams(dispatch: (action: NavigationAction) => void) {
  const { key } = useRoute()
  const route = useNavigationState<AppParamList, ReturnType<typeof findSearchRoute>>(({ routes }) =>
    findSearchRoute(routes, key),
  )
  const params = route?.params as SearchGamesParams | undefined

  function setParams(changes: SearchGamesParams) {
    if (route) dispatch({ ...CommonActions.setParams(changes), source: route.key })
  }
  return [params, setParams] as const
}
