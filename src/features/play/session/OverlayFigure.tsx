import { View } from 'react-native'
import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import { IconSvg } from '@/design-system/atoms/IconSvg'
import { Typography } from '@/design-system/atoms/Typography'
import type { IconSource } from '@/design-system/icons'
import { runningDigits } from '@/theme/typography'

type OverlayFigureProps = {
  icon: IconSource
  iconSize: number
  text: string
  /** What the icon says to those who see it. */
  accessibilityLabel?: string
  bold?: boolean
}

/** A figure in the bar above a game. */
export function OverlayFigure({ icon, iconSize, text, accessibilityLabel, bold = false }: OverlayFigureProps) {
  const white = useUnistyles().theme.color.surface['white-constant']
  return (
    <View accessible accessibilityLabel={accessibilityLabel && `${accessibilityLabel}: ${text}`} style={styles.figure}>
      <IconSvg source={icon} size={iconSize} color={white} />
      <Typography.Subtitle2 numberOfLines={1} style={[styles.text, bold && styles.bold]}>
        {text}
      </Typography.Subtitle2>
    </View>
  )
}

const styles = StyleSheet.create(({ color, spacing: { gridSize } }) => ({
  figure: { flexDirection: 'row', alignItems: 'center', gap: gridSize(0.5) },
  text: { color: color.surface['white-constant'], ...runningDigits },
  bold: { fontWeight: 'bold' },
}))
