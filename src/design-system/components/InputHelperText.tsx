import type { ReactNode } from 'react'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { Typography } from '@/design-system/atoms/Typography'

type InputHelperTextProps = {
  /** For the field that the line describes. */
  id?: string
  helperText?: ReactNode
  error?: unknown
}

/** The line under a field: a hint, or what is wrong with the value. */
export const InputHelperText = ({ id, helperText, error }: InputHelperTextProps) => (
  // Screen readers speak up only for changes within a region that is there already.
  <View id={id} aria-live="polite">
    {!!helperText && (
      <Typography.Subtitle1 style={[styles.text, !!error && styles.error]}>{helperText}</Typography.Subtitle1>
    )}
  </View>
)

const styles = StyleSheet.create(({ color, spacing: { gridSize } }) => ({
  text: { marginTop: gridSize(0.5) },
  error: { color: color.text['error-primary'] },
}))
