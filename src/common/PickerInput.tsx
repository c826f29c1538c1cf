import { useNavigation } from '@react-navigation/native'
import { type AccessibilityValue, View } from 'react-native'
import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import type { PickerOption } from '@/common/sheets/SheetsNavigationStack'
import { IconSvg } from '@/design-system/atoms/IconSvg'
import { Pressable } from '@/design-system/atoms/Pressable'
import { Text } from '@/design-system/atoms/Text'
import { InputHelperText } from '@/design-system/components/InputHelperText'
import { InputLabel } from '@/design-system/components/InputLabel'
import { useInputStyle } from '@/design-system/hooks/useInputStyle'
import { IconSource } from '@/design-system/icons'

export type PickerInputProps = {
  label?: string
  required?: boolean
  disabled?: boolean
  helperText?: string
  error?: boolean
  options: PickerOption[]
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
  selectedValue,
  onValueChange,
  searchPlaceholder,
  accessibilityLabel = label,
  accessibilityValue,
  testID,
}: PickerInputProps) {
  const { icon } = useUnistyles().theme.color
  const navigation = useNavigation()
  const boxStyle = useInputStyle({ error })
  const selected = options.find(({ value }) => value === selectedValue)

  return (
    <View style={styles.field}>
      {!!label && <InputLabel label={label} required={required} />}
      <Pressable
        accessibilityRole="spinbutton"
        accessibilityLabel={accessibilityLabel}
        accessibilityValue={accessibilityValue ?? { text: selected?.label }}
        aria-disabled={disabled}
        testID={testID}
        disabled={disabled}
        onPress={() =>
          navigation.navigate('PickerFormSheet', { options, selectedValue, onValueChange, searchPlaceholder })
        }
        style={[boxStyle as object, styles.row, disabled && styles.disabled]}
      >
        {selected?.icon && <IconSvg source={selected.icon} />}
        <Text.Body1 numberOfLines={1} style={[styles.value, disabled && styles.disabledValue]}>
          {selected?.label}
        </Text.Body1>
        <IconSvg source={IconSource.CaretDown} size={16} color={disabled ? icon.action.disabled : icon.primary} />
      </Pressable>
      <InputHelperText helperText={helperText} error={error} />
    </View>
  )
}

const styles = StyleSheet.create(({ color, spacing: { gridSize } }) => ({
  field: { marginBottom: gridSize(2) },
  row: { flexDirection: 'row', alignItems: 'center', gap: gridSize() },
  disabled: { backgroundColor: color.surface.action.disabled },
  value: { flex: 1 },
  disabledValue: { color: color.text.action.disabled },
}))
