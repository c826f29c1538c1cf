import type { ReactNode } from 'react'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { IconSvg } from '@/design-system/atoms/IconSvg'
import { Typography } from '@/design-system/atoms/Typography'
import type { IconSource } from '@/design-system/icons'

type RuleRowProps = {
  icon: IconSource
  title: string
  body: ReactNode
  /** Draws the line that leads on to the next step. */
  hasNext?: boolean
}

/** One rule of a tournament, or one step of taking part. */
export const RuleRow = ({ icon, title, body, hasNext = false }: RuleRowProps) => (
  <View style={styles.row}>
    <View style={styles.rail}>
      <IconSvg source={icon} />
      {hasNext && <View style={styles.line} />}
    </View>
    <View style={styles.texts}>
      <Typography.Display6 style={styles.title}>{title}</Typography.Display6>
      <Typography.Subtitle1 type="secondary">{body}</Typography.Subtitle1>
    </View>
  </View>
)

const styles = StyleSheet.create(({ color, spacing: { gridSize } }) => ({
  row: { flexDirection: 'row', gap: gridSize(1.5) },
  rail: { alignItems: 'center', gap: gridSize(0.5), paddingTop: gridSize() },
  // Ends where the icon of the next row begins.
  line: { flex: 1, width: 1, marginBottom: -gridSize(0.5), backgroundColor: color.border.tertiary },
  texts: { flex: 1, paddingVertical: gridSize() },
  title: { fontWeight: 'bold' },
}))
