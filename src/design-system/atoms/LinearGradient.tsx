import { LinearGradient as NativeLinearGradient, type LinearGradientProps as NativeProps } from 'expo-linear-gradient'
import { View } from 'react-native'
import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import type { StatusVariant } from '@/design-system/StatusVariant'
import type { AppTheme } from '@/theme'

export type GradientType = 'primary' | 'brand' | 'highlight' | StatusVariant

type LinearGradientProps = Omit<NativeProps, 'colors' | 'start' | 'end'> & {
  type: GradientType
  /** In degrees: 0 points up, 90 to the right. Between these it follows the proportions of the box. */
  angle?: number
}

/** Fills its parent with two colours of the theme, behind the elements that follow. */
export function LinearGradient({ type, angle = 180, locations = [0.5, 1], style, ...rest }: LinearGradientProps) {
  const { gradient } = useUnistyles().theme.color.surface
  const gradientView = (
    <NativeLinearGradient
      key={type}
      {...rest}
      {...getPoints(angle)}
      colors={getStops(gradient, type)}
      locations={locations}
      style={StyleSheet.absoluteFill}
    />
  )
  return style ? <View style={[styles.clip, style]}>{gradientView}</View> : gradientView
}

function getStops({ accent, states }: AppTheme['color']['surface']['gradient'], type: GradientType) {
  switch (type) {
    case 'primary':
    case 'brand':
    case 'highlight':
      return [accent[`${type}-stop_1-default`], accent[`${type}-stop_2-default`]] as const
    default:
      return [states[`${type}-stop_1-default`], states[`${type}-stop_2-default`]] as const
  }
}

/** Where the gradient begins and ends, in fractions of its box: as in a browser, the colours end in the corners. */
function getPoints(angle: number) {
  const radians = (angle * Math.PI) / 180
  const [right, down] = [Math.sin(radians), -Math.cos(radians)]
  const reach = (Math.abs(right) + Math.abs(down)) / 2
  return {
    start: { x: 0.5 - right * reach, y: 0.5 - down * reach },
    end: { x: 0.5 + right * reach, y: 0.5 + down * reach },
  }
}

const styles = StyleSheet.create({ clip: { position: 'absolute', inset: 0, overflow: 'hidden' } })
