import { useIsFocused } from '@react-navigation/native'
import { useAppState } from '@/core/session/presence/useAppState'

/** Whether the player can see this screen: nothing lies over it, and the app is not hidden. */
export function useIsInFront() {
  const isFocused = useIsFocused()
  const isActive = useAppState() === 'active'
  return isFocused && isActive
}
