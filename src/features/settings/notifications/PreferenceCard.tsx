import type { ReactNode } from 'react'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { Typography } from '@/design-system/atoms/Typography'
import { Card } from '@/design-system/components/Card'

type PreferenceCardProps = {
  title: string
  description?: string
  /** What changes it. */
  control: ReactNode
  children?: ReactNode
}

/** One thing to choose, and what it is good for. */
export const PreferenceCard = ({ title, description, control, children }: PreferenceCardProps) => (
  <Card enableGutters contentContainerStyle={styles.card}>
    <View style={styles.row}>
      <Typography.Display6 style={styles.title}>{title}</Typography.Display6>
      {control}
    </View>
    {!!description && <Typography.Subtitle1 type="secondary">{description}</Typography.Subtitle1>}
    {children}
  </Card>
)

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  card: { gap: gridSize() },
  row: { flexDirection: 'row', alignItems: 'center', gap: gridSize(2) },
  title: { flex: 1 },
}))
