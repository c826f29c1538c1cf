import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native'
import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import type { IconSource } from '@/design-system/icons'
import type { StatusVariant } from '@/design-system/StatusVariant'
import type { AppTheme } from '@/theme'
import { IconSvg } from './IconSvg'
import { type GradientType, LinearGradient } from './LinearGradient'
import { Typography } from './Typography'

export type StampType = 'primary' | 'brand' | 'highlight' | 'neutral' | 'disabled' | StatusVariant
type StampVariant = 'default' | 'highlight'

type StampProps = {
  label: string
  type?: StampType
  /** Changes only the look of the four states. */
  variant?: StampVariant
  icon?: IconSource
  /** For words that may not lose their end. */
  numberOfLines?: number
  containerStyle?: StyleProp<ViewStyle>
  labelStyle?: StyleProp<TextStyle>
}

/** A short label: a status, a tag or a date. */
export function Stamp({
  label,
  type = 'brand',
  variant = 'default',
  icon,
  numberOfLines = 1,
  containerStyle,
  labelStyle,
}: StampProps) {
  const { theme } = useUnistyles()
  const look = getStampLook(theme, type, variant)

  return (
    <View style={[styles.stamp, { backgroundColor: look.fill }, containerStyle]}>
      {look.gradient && <LinearGradient type={look.gradient} />}
      {icon && <IconSvg source={icon} size={16} color={look.iconColor} style={styles.icon} />}
      <Typography.Subtitle2
        numberOfLines={numberOfLines}
        style={[styles.label, { color: look.labelColor }, labelStyle]}
      >
        {label}
      </Typography.Subtitle2>
    </View>
  )
}

type StampLook = { gradient?: GradientType; fill?: string; labelColor: string; iconColor: string }

function getStampLook({ color, onHighlight }: AppTheme, type: StampType, variant: StampVariant): StampLook {
  const { surface, text, icon } = color
  switch (type) {
    case 'primary':
      return { gradient: type, labelColor: text.action['on-primary'], iconColor: icon.action['on-primary'] }
    case 'brand':
      return { gradient: type, labelColor: text.action['on-active'], iconColor: icon.action['on-active'] }
    case 'highlight':
      return { gradient: type, labelColor: onHighlight, iconColor: onHighlight }
    case 'neutral':
      return { fill: surface.secondary, labelColor: text.primary, iconColor: icon.primary }
    case 'disabled':
      // Only the fill is that of a control that can't be pressed: what a stamp says is there to be read.
      return { fill: surface.action.disabled, labelColor: text.primary, iconColor: icon.primary }
    default:
      return variant === 'highlight'
        ? { gradient: type, labelColor: text[`${type}-tertiary`], iconColor: icon[`${type}-tertiary`] }
        : {
            fill: surface[`${type}-tertiary`],
            labelColor: text[`${type}-primary`],
            iconColor: icon[`${type}-primary`],
          }
  }
}

const styles = StyleSheet.create(({ radius, spacing: { gridSize } }) => ({
  stamp: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    paddingHorizontal: gridSize(),
    paddingVertical: gridSize(0.5),
    borderRadius: radius.stamp,
  },
  icon: { marginRight: gridSize(0.5) },
  label: { flexShrink: 1, fontWeight: 'bold', textAlign: 'center' },
}))
