import { Keyboard, Platform } from 'react-native'
import { formatDate } from '@/core/base/format/formatDate'
import { useLocale } from '@/core/base/format/useLocale'
import { getDateFieldEvents, openDateDialog } from '@/platform/date-picker'
import { IosDatePickerOverlay } from './IosDatePickerOverlay'
import { TextInput, type TextInputProps } from './TextInput'

export type DatePickerInputProps = Omit<TextInputProps, 'ref' | 'value' | 'onChangeText'> & {
  value?: Date
  minimumDate?: Date
  maximumDate?: Date
  confirmText: string
  cancelText: string
  onValueChange: (date: Date) => void
}

export function DatePickerInput({
  value,
  minimumDate,
  maximumDate,
  confirmText,
  cancelText,
  onValueChange,
  disabled = false,
  ...rest
}: DatePickerInputProps) {
  const { code } = useLocale()
  const range = { minimumDate, maximumDate }

  async function pickDate() {
    if (disabled) return
    const date = await openDateDialog({ ...range, value: value ?? new Date(), confirmText, cancelText })
    if (date) onValueChange(date)
    // Leaving the field tells its form that it has been visited.
    Keyboard.dismiss()
  }

  const isIos = Platform.OS === 'ios'
  return (
    <TextInput
      {...rest}
      disabled={disabled}
      value={value ? formatDate(value, code) : ''}
      showSoftInputOnFocus={false}
      caretHidden
      {...(isIos ? { pointerEvents: 'none' } : getDateFieldEvents(pickDate))}
    >
      {isIos && <IosDatePickerOverlay {...range} value={value} disabled={disabled} onValueChange={onValueChange} />}
    </TextInput>
  )
}
