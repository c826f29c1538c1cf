import { useIsFocused, useNavigationState, useRoute } from '@react-navigation/native'

/** Whether this tab is the one in front, also while a screen lies over the tabs. */
export function useIsSelectedTab() {
  const { key } = useRoute()
  // The state alone tells nothing when the tab in front is taken away and this one follows.
  const isFocused = useIsFocused()
  const isSelected = useNavigationState(state => state.routes[state.index]?.key === key)
  return isFocused || isSelected
}
