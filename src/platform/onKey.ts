import { DeviceEventEmitter } from 'react-native'

type KeyEvent = { eventKeyAction: number }

/** Hears the keys of a keyboard, whatever has the focus. */
export function onKey(listener: () => void) {
  const subscription = DeviceEventEmitter.addListener('onHWKeyEvent', ({ eventKeyAction }: KeyEvent) => {
    // Android also tells here that the focus has moved, maybe by itself.
    if (eventKeyAction >= 0) listener()
  })
  return () => subscription.remove()
}
