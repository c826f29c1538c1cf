import { StyleSheet } from 'react-native-unistyles'
import { Typography } from '@/design-system/atoms/Typography'

export function InputLabel({ label = '', required = false }: { label?: string; required?: boolean }) {
  return <Typography.Subtitle1 style={styles.label}>{required ? `${label}*` : label}</Typography.Subtitle1>
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({ label: { paddingBottom: gridSize() } }))
