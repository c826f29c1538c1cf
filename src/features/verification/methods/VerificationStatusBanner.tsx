import { LinearGradient } from 'expo-linear-gradient'
import { View, type ViewProps } from 'react-native'
import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import { IconSvg } from '@/design-system/atoms/IconSvg'
import { Typography } from '@/design-system/atoms/Typography'
import type { IconSource } from '@/design-system/icons'

type VerificationStatusBannerProps = Omit<ViewProps, 'children'> & {
  variant: 'success' | 'info' | 'error'
  icon: IconSource
  title: string
  description?: string | false
  dateLabel?: string
  date?: string
}

/** Where the player stands, across the top of a verification. */
export function VerificationStatusBanner({
  variant,
  icon,
  title,
  description,
  dateLabel,
  date,
  style,
  ...rest
}: VerificationStatusBannerProps) {
  const { color } = useUnistyles().theme
  return (
    <View {...rest} style={[styles.banner, { borderColor: color.border[variant] }, style]}>
      <LinearGradient
        colors={[color.surface.root, color.surface[`${variant}-tertiary`]]}
        style={StyleSheet.absoluteFill}
      />
      <IconSvg source={icon} size={64} color={color.icon[`${variant}-primary`]} />
      <View style={styles.texts}>
        <Typography.Display4>{title}</Typography.Display4>
        {!!description && <Typography.Subtitle1 type="tertiary">{description}</Typography.Subtitle1>}
        {!!date && (
          <View>
            {!!dateLabel && <Typography.Subtitle2 type="tertiary">{dateLabel}</Typography.Subtitle2>}
            <Typography.Subtitle1>{date}</Typography.Subtitle1>
          </View>
        )}
      </View>
    </View>
  )
}

const styles = StyleSheet.create(({ radius, spacing: { gridSize } }) => ({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: gridSize(2),
    overflow: 'hidden',
    padding: gridSize(2),
    borderWidth: 1,
    borderRadius: radius.brand,
  },
  texts: { flex: 1, gap: gridSize() },
}))
