import type { ReactNode } from 'react'
import type { ColorValue } from 'react-native'
import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import type { IconSource } from '@/design-system/icons'
import { ActivityIndicator } from './ActivityIndicator'
import { IconSvg } from './IconSvg'
import { LinearGradient } from './LinearGradient'
import { Pressable, type PressableProps } from './Pressable'

export type IconButtonProps = Omit<PressableProps, 'children'> & {
  source: IconSource
  variant?: 'simple' | 'neutral' | 'primary' | 'brand'
  size?: number
  color?: ColorValue
  loading?: boolean
  /** Drawn over the icon, such as a badge. */
  children?: ReactNode
}

/** A round button that shows only an icon; give it an accessibility label. */
export function IconButton({
  source,
  variant = 'simple',
  size,
  color,
  loading = false,
  disabled,
  style,
  children,
  ...rest
}: IconButtonProps) {
  const { icon } = useUnistyles().theme.color
  const variantColor = {
    simple: icon.action['tertiary-default'],
    neutral: icon.action['tertiary-default'],
    primary: icon.action['on-primary'],
    brand: icon.action['on-active'],
  }[variant]
  const iconColor = color ?? variantColor

  return (
    <Pressable
      role="button"
      hitSlop={8}
      {...rest}
      disabled={disabled || loading}
      style={[styles.button, variant === 'neutral' && styles.neutral, style]}
    >
      {(variant === 'primary' || variant === 'brand') && <LinearGradient type={variant} style={styles.gradient} />}
      {loading ? (
        <ActivityIndicator size={24} color={iconColor} style={styles.spinner} />
      ) : (
        <IconSvg source={source} size={size} color={iconColor} />
      )}
      {children}
    </Pressable>
  )
}

const styles = StyleSheet.create(({ color, radius, spacing: { gridSize } }) => ({
  button: { borderRadius: radius.full, padding: gridSize(), zIndex: 1 },
  neutral: { backgroundColor: color.surface.tertiary },
  gradient: { borderRadius: radius.full },
  spinner: { flex: 0, flexBasis: 'auto' },
}))
