import DateTimePicker, { DateTimePickerAndroid } from '@react-native-community/datetimepicker'
import { Keyboard } from 'react-native'
import type { CompactDatePickerProps, GetDateFieldEvents, OpenDateDialog } from './date-picker.types'

export const openDateDialog: OpenDateDialog = ({ confirmText, cancelText, ...options }) => {
  Keyboard.dismiss()
  return new Promise(resolve =>
    DateTimePickerAndroid.open({
      ...options,
      mode: 'date',
      positiveButton: { label: confirmText },
      negativeButton: { label: cancelText },
      onValueChange: (_event, date) => resolve(date),
      onDismiss: () => resolve(undefined),
      onError: () => resolve(undefined),
    }),
  )
}

export const getDateFieldEvents: GetDateFieldEvents = open => ({ onTouchStart: open })

/** The small inline control of iOS, which has no date dialog. */
export function CompactDatePicker({ appearance, ...rest }: CompactDatePickerProps) {
  return (
    <DateTimePicker
      {...rest}
      mode="date"
      display="compact"
      themeVariant={appearance}
      onValueChange={(_event, date) => rest.onValueChange(date)}
    />
  )
}
