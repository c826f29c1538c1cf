import { useId } from 'react'
import { View, type ViewProps } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { Pressable } from '@/design-system/atoms/Pressable'
import { Radio } from '@/design-system/atoms/Radio'
import { Typography } from '@/design-system/atoms/Typography'
import { InputHelperText } from './InputHelperText'
import { InputLabel } from './InputLabel'

type RadioInputProps<Value> = Omit<ViewProps, 'children'> & {
  label?: string
  required?: boolean
  helperText?: string
  error?: unknown
  options: readonly { label: string; value: Value }[]
  direction?: 'horizontal' | 'vertical'
  selected?: Value
  onChange: (value: Value) => void
}

/** One choice of several. Every option carries the same `testID`. */
export function RadioInput<Value>({
  label,
  required,
  helperText,
  error,
  options,
  direction = 'horizontal',
  selected,
  onChange,
  style,
  testID,
  ...rest
}: RadioInputProps<Value>) {
  const helperId = useId()
  return (
    <View
      role="radiogroup"
      accessibilityLabel={label}
      aria-invalid={!!error}
      aria-describedby={helperText && helperId}
      {...rest}
      style={[styles.group, style]}
    >
      <InputLabel label={label} required={required} />
      <View style={styles[direction]}>
        {options.map(option => (
          <Pressable
            key={option.label}
            role="radio"
            aria-checked={option.value === selected}
            testID={testID}
            hitSlop={8}
            onPress={() => onChange(option.value)}
            style={styles.option}
          >
            <Radio selected={option.value === selected} error={!!error} />
            <Typography.Display6 style={[styles.label, !!error && styles.error]}>{option.label}</Typography.Display6>
          </Pressable>
        ))}
      </View>
      <InputHelperText id={helperId} helperText={helperText} error={error} />
    </View>
  )
}

const styles = StyleSheet.create(({ color, spacing: { gridSize } }) => ({
  group: { marginBottom: gridSize(2) },
  // The options' own margins end at the edges of the group.
  horizontal: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -gridSize(2), marginTop: -gridSize() },
  vertical: { marginHorizontal: -gridSize(2), marginVertical: -gridSize() },
  option: { flexDirection: 'row', alignItems: 'center', marginHorizontal: gridSize(2), marginVertical: gridSize() },
  label: { flexShrink: 1, marginLeft: gridSize() },
  error: { color: color.text['error-primary'] },
}))
