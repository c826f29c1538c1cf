import { useSyncExternalStore } from 'react'
import { AppState } from 'react-native'

function subscribe(onChange: () => void) {
  const subscription = AppState.addEventListener('change', onChange)
  return () => subscription.remove()
}

/** Whether the app is in front: "active", "background" or "inactive". */
export const useAppState = () => useSyncExternalStore(subscribe, () => AppState.currentState)
