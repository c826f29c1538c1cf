import { Keyboard, Platform } from 'react-native'
import { formatDate } from '@/base/format/formatDate'
import { Pressable } from '@/design-system/atoms/Pressable'
import { useLocale } from '@/i18n/useLocale'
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
  const isAndroid = Platform.OS === 'android'
  const text = value ? formatDate(value, code) : ''
  const field = (
    <TextInput
      {...rest}
      disabled={disabled}
      value={text}
      showSoftInputOnFocus={false}
      caretHidden
      importantForAccessibility={isAndroid ? 'no' : undefined}
      {...(isIos ? { pointerEvents: 'none' } : getDateFieldEvents(pickDate))}
    >
      {isIos && <IosDatePickerOverlay {...range} value={value} disabled={disabled} onValueChange={onValueChange} />}
    </TextInput>
  )
  if (!isAndroid) return field

  // Screen readers, switches and keyboards press without touching, and a press only puts the caret into a text field.
  return (
    <Pressable
      role="button"
      accessibilityLabel={rest.accessibilityLabel ?? rest.label}
      accessibilityValue={{ text }}
      accessibilityHint={rest.helperText}
      disabled={disabled}
      onPress={pickDate}
    >
      {field}
    </Pressable>
  )
}
