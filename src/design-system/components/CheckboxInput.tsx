import type { ReactNode } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { Checkbox, type CheckboxProps } from '@/design-system/atoms/Checkbox'
import { Typography } from '@/design-system/atoms/Typography'

type CheckboxInputProps = CheckboxProps & {
  required?: boolean
  error?: unknown
  /** The label. Only the box takes presses, so the label may hold links. */
  children?: ReactNode
  contentContainerStyle?: StyleProp<ViewStyle>
}

export function CheckboxInput({ required, error, children, contentContainerStyle, ...rest }: CheckboxInputProps) {
  return (
    <View style={[styles.row, contentContainerStyle]}>
      <Checkbox
        accessibilityLabel={typeof children === 'string' ? children : undefined}
        aria-invalid={!!error}
        {...rest}
      />
      <Typography.Display6 style={[styles.label, !!error && styles.error]}>
        {children}
        {required && '*'}
      </Typography.Display6>
    </View>
  )
}

const styles = StyleSheet.create(({ color, spacing: { gridSize } }) => ({
  row: { flexDirection: 'row', marginBottom: gridSize(2), marginLeft: gridSize(), marginRight: gridSize(2) },
  label: { flexShrink: 1, marginLeft: gridSize(2), marginTop: -2 },
  error: { color: color.text['error-primary'] },
}))
