import { useSyncExternalStore } from 'react'
import { AppState } from 'react-native'

function subscribe(onChange: () => void) {
  const subscription = AppState.addEventListener('change', onChange)
  return () => subscription.remove()
}

/** Whether the app is in front: "active", "background" or "inactive". */
export const useAppState = () => useSyncExternalStore(subscribe, () => AppState.currentState)

let frontSince = 0
AppState.addEventListener('change', state => {
  frontSince = state === 'active' ? Date.now() : Infinity
})

/**
 * When the player came back to the app, in milliseconds by the phone's clock; never while it is away. What was read before
 * may have changed.
 */
export const useFrontSince = () => useSyncExternalStore(subscribe, () => frontSince)
