import { type NavigationAction, StackActions, useNavigation, useRoute } from '@react-navigation/native'
import { resetTo } from '@/core/links/navigationRef'
import type { AppParamList } from './AppStack'

/** Navigation steps for the calling screen alone, whatever lies above it. They do nothing once it has closed. */
export function useOwnScreen() {
  const navigation = useNavigation()
  const { key: source } = useRoute()

  /** Runs the step. Returns false if the screen had already closed. */
  function act(getAction: (isAlone: boolean) => NavigationAction | undefined) {
    const state = navigation.getState()
    if (!state?.routes.some(({ key }) => key === source)) return false
    const action = getAction(state.routes.length === 1)
    if (action) navigation.dispatch({ ...action, source, target: state.key })
    else resetTo({ name: 'Root' })
    return true
  }

  return {
    close: () => act(isAlone => (isAlone ? undefined : StackActions.pop())),
    replace: (name: keyof AppParamList) => act(() => StackActions.replace(name)),
  }
}
