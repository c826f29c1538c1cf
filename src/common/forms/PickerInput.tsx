import { useId } from 'react'
import { type AccessibilityValue, View } from 'react-native'
import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import type { PickerOption } from '@/common/sheets/SheetsNavigationStack'
import { usePicker } from '@/common/sheets/usePicker'
import { IconSvg } from '@/design-system/atoms/IconSvg'
import { Pressable } from '@/design-system/atoms/Pressable'
import { Text } from '@/design-system/atoms/Text'
import { InputHelperText } from '@/design-system/components/InputHelperText'
import { InputLabel } from '@/design-system/components/InputLabel'
import {
  BORDER_WIDTH,
  INPUT_FONT_STYLE,
  INPUT_PADDING_GRIDSIZE,
  useInputStyle,
} from '@/design-system/hooks/useInputStyle'
import { IconSource } from '@/design-system/icons'

export type PickerInputProps = {
  label?: string
  required?: boolean
  disabled?: boolean
  helperText?: string
  error?: boolean
  /** Nothing until they have been read. */
  options?: PickerOption[]
  /** Only after that has failed. */
  reload?: () => unknown
  selectedValue?: string | null
  onValueChange?: (value: string, index: number) => unknown
  /** With it the list can be searched. */
  searchPlaceholder?: string
  accessibilityLabel?: string
  accessibilityValue?: AccessibilityValue
  testID?: string
}

/** A field for one value of a list, which opens in a sheet. */
export function PickerInput({
  label,
  required,
  disabled = false,
  helperText,
  error = false,
  options,
  reload,
  selectedValue,
  onValueChange,
  searchPlaceholder,
  accessibilityLabel = label,
  accessibilityValue,
  testID,
}: PickerInputProps) {
  const { icon } = useUnistyles().theme.color
  const open = usePicker({
    title: accessibilityLabel,
    options,
    reload,
    selectedValue,
    onValueChange,
    searchPlaceholder,
  })
  const boxStyle = useInputStyle({ error })
  const helperId = useId()
  const selected = options?.find(({ value }) => value === selectedValue)

  return (
    <View style={styles.field}>
      {!!label && <InputLabel label={label} required={required} />}
      <Pressable
        accessibilityRole="spinbutton"
        accessibilityLabel={accessibilityLabel}
        accessibilityValue={accessibilityValue ?? { text: selected?.label }}
        accessibilityHint={helperText}
        aria-disabled={disabled}
        aria-invalid={error}
        aria-describedby={helperText && helperId}
        testID={testID}
        disabled={disabled}
        onPress={open}
        style={[boxStyle as object, styles.row, disabled && styles.disabled]}
      >
        {selected?.icon && <IconSvg source={selected.icon} />}
        <Text.Body1 style={[styles.value, disabled && styles.disabledValue]}>{selected?.label}</Text.Body1>
        <IconSvg source={IconSource.CaretDown} size={16} color={disabled ? icon.action.disabled : icon.primary} />
      </Pressable>
      <InputHelperText id={helperId} helperText={helperText} error={error} />
    </View>
  )
}

const styles = StyleSheet.create(({ color, spacing: { gridSize } }) => ({
  field: { marginBottom: gridSize(2) },
  /** A long value, such as an account number, takes a second line. */
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: gridSize(),
    height: 'auto',
    minHeight: (gridSize(INPUT_PADDING_GRIDSIZE) + BORDER_WIDTH) * 2 + INPUT_FONT_STYLE.lineHeight,
  },
  disabled: { borderColor: color.border.action.disabled, backgroundColor: 'transparent' },
  value: { flex: 1 },
  disabledValue: { color: color.text.secondary },
}))
