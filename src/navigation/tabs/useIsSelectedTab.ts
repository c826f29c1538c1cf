import { useIsFocused, useNavigationState, useRoute } from '@react-navigation/native'

/** Whether this tab is the one in front, also while a screen lies over the tabs. */
export function useIsSelectedTab() {
  const { key } = useRoute()
  // The state alone doesn't report it when the selected tab is removed and this one takes its place.
  const isFocused = useIsFocused()
  const isSelected = useNavigationState(state => state.routes[state.index]?.key === key)
  return isFocused || isSelected
}
