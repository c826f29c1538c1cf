import { StyleSheet } from 'react-native-unistyles'
import { Typography } from '@/design-system/atoms/Typography'

/** The line under a field: a hint, or what is wrong with the value. */
export function InputHelperText({ helperText, error }: { helperText?: string; error?: unknown }) {
  if (!helperText) return null
  return <Typography.Subtitle1 style={[styles.text, !!error && styles.error]}>{helperText}</Typography.Subtitle1>
}

const styles = StyleSheet.create(({ color, spacing: { gridSize } }) => ({
  text: { marginTop: gridSize(0.5) },
  error: { color: color.text['error-secondary'] },
}))
