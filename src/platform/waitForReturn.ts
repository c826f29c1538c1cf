import { AppState } from 'react-native'

/** Waits until the player comes back to the app. */
export const waitForReturn = () =>
  new Promise<void>(resolve => {
    const subscription = AppState.addEventListener('change', state => {
      if (state !== 'active') return
      subscription.remove()
      resolve()
    })
  })
