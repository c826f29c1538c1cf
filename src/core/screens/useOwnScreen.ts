import { type NavigationAction, StackActions, useRoute } from '@react-navigation/native'
import { navigationRef, resetTo } from '@/core/links/navigationRef'
import type { RootStackParamList } from '@/navigation/routes'

/** Steps of a screen of the root stack that concern it alone, whatever lies above it by then. Once it is gone they do nothing. */
export function useOwnScreen() {
  const { key: source } = useRoute()

  function act(getAction: (isAlone: boolean) => NavigationAction | undefined) {
    const state = navigationRef.isReady() ? navigationRef.getRootState() : undefined
    if (!state?.routes.some(({ key }) => key === source)) return
    const action = getAction(state.routes.length === 1)
    if (action) navigationRef.dispatch({ ...action, source, target: state.key })
    else resetTo({ name: 'Root' })
  }

  return {
    close: () => act(isAlone => (isAlone ? undefined : StackActions.pop())),
    replace: (name: keyof RootStackParamList) => act(() => StackActions.replace(name)),
  }
}
