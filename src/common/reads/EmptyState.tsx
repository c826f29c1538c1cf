import type { ReactNode } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { IconSvg } from '@/design-system/atoms/IconSvg'
import { Typography } from '@/design-system/atoms/Typography'
import { IconSource } from '@/design-system/icons'

type EmptyStateProps = {
  title?: string
  description?: string
  icon?: IconSource
  /** A row for cards and sections, instead of a whole screen. */
  mini?: boolean
  containerStyle?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** Says that there is nothing to show; never for what could not be read. */
export function EmptyState({
  title,
  description,
  icon = IconSource.EmptyState,
  mini = false,
  containerStyle,
  children,
}: EmptyStateProps) {
  const align = !mini && styles.centered
  return (
    <View style={[styles.container, mini ? styles.row : styles.screen, containerStyle]}>
      <IconSvg source={icon} size={48} />
      <View style={mini && styles.rowTexts}>
        {!!title && <Typography.Display4 style={[styles.title, align]}>{title}</Typography.Display4>}
        {!!description && (
          <Typography.Subtitle1 type="secondary" style={[align, !mini && !!title && styles.description]}>
            {description}
          </Typography.Subtitle1>
        )}
      </View>
      {children}
    </View>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  container: { alignItems: 'center', justifyContent: 'center', gap: gridSize(2) },
  screen: { flexGrow: 1, paddingHorizontal: '15%', paddingVertical: gridSize(6) },
  row: { flexDirection: 'row', padding: gridSize(2) },
  rowTexts: { flexShrink: 1 },
  centered: { textAlign: 'center' },
  title: { fontWeight: 'bold' },
  description: { marginTop: gridSize(2) },
}))
