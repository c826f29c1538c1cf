import { View } from 'react-native'
import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import { IconSvg } from '@/design-system/atoms/IconSvg'
import { Text } from '@/design-system/atoms/Text'
import { Typography } from '@/design-system/atoms/Typography'
import type { IconSource } from '@/design-system/icons'

type MicroblinkSheetHeaderProps = {
  icon: IconSource
  title: string
  category?: string
  severity: 'warning' | 'error'
}

/** What has happened to a scan, and how grave it is. */
export function MicroblinkSheetHeader({ icon, title, category, severity }: MicroblinkSheetHeaderProps) {
  const { color } = useUnistyles().theme
  return (
    <View style={styles.header}>
      <View style={styles.box}>
        <View style={[styles.layer, styles.fill, { backgroundColor: color.surface[`${severity}-tertiary`] }]} />
        <View style={[styles.layer, styles.border, { borderColor: color.border[severity] }]} />
        <IconSvg source={icon} size={32} color={color.icon[`${severity}-primary`]} />
      </View>
      <View style={styles.texts}>
        {!!category && <Text.Overline style={{ color: color.text[`${severity}-primary`] }}>{category}</Text.Overline>}
        <Typography.Display4 role="heading" style={styles.title}>
          {title}
        </Typography.Display4>
      </View>
    </View>
  )
}

const styles = StyleSheet.create(({ radius, spacing: { gridSize } }) => ({
  header: { flexDirection: 'row', alignItems: 'center', gap: gridSize(2) },
  box: { alignItems: 'center', justifyContent: 'center', width: gridSize(9), height: gridSize(9) },
  layer: { position: 'absolute', inset: 0, borderRadius: radius.xl },
  fill: { opacity: 0.15 },
  border: { borderWidth: 1, opacity: 0.3 },
  texts: { flex: 1 },
  title: { fontWeight: 'bold' },
}))
