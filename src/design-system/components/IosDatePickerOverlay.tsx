import { useState } from 'react'
import { type LayoutChangeEvent, View } from 'react-native'
import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import { useLocale } from '@/i18n/useLocale'
import { CompactDatePicker } from '@/platform/date-picker'

type IosDatePickerOverlayProps = {
  value?: Date
  minimumDate?: Date
  maximumDate?: Date
  disabled?: boolean
  onValueChange: (date: Date) => void
  onOpen?: () => void
  onDismiss?: () => void
}

type Size = { width: number; height: number }

/** iOS has no date dialog, only a small control that opens a calendar: it lies unseen over the whole field. */
export function IosDatePickerOverlay({ value, disabled, onOpen, ...rest }: IosDatePickerOverlayProps) {
  const { appearance } = useUnistyles().theme
  const { code } = useLocale()
  const [today] = useState(() => new Date())
  const [field, setField] = useState<Size>()
  const [picker, setPicker] = useState<Size>()
  const stretch = field && picker && [{ scaleX: field.width / picker.width }, { scaleY: field.height / picker.height }]

  return (
    <View
      pointerEvents={disabled ? 'none' : 'auto'}
      onLayout={event => setField(getSize(event))}
      onTouchStart={onOpen}
      style={styles.overlay}
    >
      <View onLayout={event => setPicker(getSize(event))} style={[styles.picker, { transform: stretch }]}>
        <CompactDatePicker {...rest} value={value ?? today} disabled={disabled} locale={code} appearance={appearance} />
      </View>
    </View>
  )
}

const getSize = ({ nativeEvent: { layout } }: LayoutChangeEvent): Size => layout

const styles = StyleSheet.create({
  overlay: { position: 'absolute', inset: 0, zIndex: -1, alignItems: 'center', justifyContent: 'center' },
  // At less than 0.01 iOS passes touches through.
  picker: { opacity: 0.011 },
})
