import { Alert } from 'react-native'
import type { ShowAlert } from './alert.types'

export const showAlert: ShowAlert = ({ title, message, buttons, isCancelable = false, appearance }) =>
  new Promise(resolve =>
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
