import { Alert, AppState } from 'react-native'
import type { ShowAlert } from './alert.types'

/**
 * Waits until the app is in front. Android loses a dialog that opens while something else is in front, such as the
 * question for a permission, and then there is never an answer.
 */
function waitForFront() {
  if (AppState.currentState === 'active') return undefined
  return new Promise<void>(resolve => {
    const subscription = AppState.addEventListener('change', state => {
      if (state !== 'active') return
      subscription.remove()
      resolve()
    })
  })
}

export const showAlert: ShowAlert = async ({ title, message, buttons, isCancelable = false, appearance }) => {
  await waitForFront()
  return new Promise(resolve =>
    Alert.alert(
      title,
      message,
      buttons.map(({ key, label, isPreferred, isCancel }) => ({
        text: label,
        isPreferred,
        style: isCancel ? 'cancel' : 'default',
        onPress: () => resolve(key),
      })),
      { cancelable: isCancelable, onDismiss: () => resolve(undefined), userInterfaceStyle: appearance },
    ),
  )
}
