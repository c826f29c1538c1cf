import { Alert, AppState } from 'react-native'
import type { ShowAlert } from './alert.types'
import { waitForReturn } from './waitForReturn'

export const showAlert: ShowAlert = async ({ title, message, buttons, isCancelable = false, appearance }) => {
  // Android loses a dialog that opens while something else is in front, such as the question for a permission, and then
  // there is never an answer.
  if (AppState.currentState !== 'active') await waitForReturn()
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
