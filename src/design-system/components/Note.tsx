import { View, type ViewProps } from 'react-native'
import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import { IconSvg } from '@/design-system/atoms/IconSvg'
import { Typography } from '@/design-system/atoms/Typography'
import { getStatusIcon } from '@/design-system/getStatusIcon'
import type { StatusVariant } from '@/design-system/StatusVariant'

type NoteProps = ViewProps & {
  variant: StatusVariant
  title?: string
  titleNumberOfLines?: number
  description?: string
}

/** A message box in the colours of a state; children, such as a small button, follow the texts. */
export function Note({ variant, title, titleNumberOfLines = 1, description, style, children, ...rest }: NoteProps) {
  const { surface, border, icon, text } = useUnistyles().theme.color
  const statusIcon = getStatusIcon(variant)
  const textColor = { color: text[`${variant}-secondary`] }
  const boxColors = { backgroundColor: surface[`${variant}-tertiary`], borderColor: border[variant] }

  return (
    <View {...rest} style={[styles.note, boxColors, style]}>
      {statusIcon && <IconSvg source={statusIcon} color={icon[`${variant}-primary`]} style={styles.icon} />}
      <View style={styles.content}>
        {!!title && (
          <Typography.Subtitle1 numberOfLines={titleNumberOfLines} style={[styles.title, textColor]}>
            {title}
          </Typography.Subtitle1>
        )}
        {!!description && <Typography.Subtitle1 style={textColor}>{description}</Typography.Subtitle1>}
        {children}
      </View>
    </View>
  )
}

const styles = StyleSheet.create(({ radius, spacing: { gridSize } }) => ({
  note: { flexDirection: 'row', gap: gridSize(), padding: gridSize(2), borderRadius: radius.brand, borderWidth: 1 },
  icon: { marginRight: gridSize() },
  content: { flex: 1, gap: gridSize() },
  title: { fontWeight: 'bold' },
}))
