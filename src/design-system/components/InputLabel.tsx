import { StyleSheet } from 'react-native-unistyles'
import { Typography } from '@/design-system/atoms/Typography'

type InputLabelProps = {
  /** For the field that it names. */
  id?: string
  label?: string
  required?: boolean
}

export function InputLabel({ id, label = '', required = false }: InputLabelProps) {
  return (
    <Typography.Subtitle1 id={id} style={styles.label}>
      {required ? `${label}*` : label}
    </Typography.Subtitle1>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({ label: { paddingBottom: gridSize() } }))
