import type { TextInputProps } from 'react-native'

type DateDialogOptions = {
  value: Date
  minimumDate?: Date
  maximumDate?: Date
  confirmText?: string
  cancelText?: string
}

/** Asks for a day in the system's own dialog; no date when it is dismissed. */
export type OpenDateDialog = (options: DateDialogOptions) => Promise<Date | undefined>

/** What makes a text field open the dialog: a touch; in the browser also a click, Enter or the space bar. */
export type GetDateFieldEvents = (open: () => void) => TextInputProps

export type CompactDatePickerProps = {
  value: Date
  minimumDate?: Date
  maximumDate?: Date
  disabled?: boolean
  /** Language tag of the month names. */
  locale?: string
  appearance: 'dark' | 'light'
  onValueChange: (date: Date) => void
  onDismiss?: () => void
}
