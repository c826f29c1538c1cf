import { useNavigationState, useRoute } from '@react-navigation/native'

/** Whether this tab is the one in front, also while a screen lies over the tabs. */
export function useIsSelectedTab() {
  const { key } = useRoute()
  return useNavigationState(state => state.routes[state.index]?.key === key)
}
