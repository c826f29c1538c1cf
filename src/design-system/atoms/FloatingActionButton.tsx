import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { StyleSheet } from 'react-native-unistyles'
import { useButtonColors } from '@/design-system/hooks/useButtonColors'
import type { IconSource } from '@/design-system/icons'
import type { StatusVariant } from '@/design-system/StatusVariant'
import { IconSvg } from './IconSvg'
import { LinearGradient } from './LinearGradient'
import { Pressable, type PressableProps } from './Pressable'

export type FloatingActionButtonProps = Omit<PressableProps, 'children'> & {
  icon: IconSource
  visible?: boolean
  color?: StatusVariant
}

/** A round button over the bottom right corner of a screen; give it an accessibility label. */
export function FloatingActionButton({ icon, visible = true, color, style, ...rest }: FloatingActionButtonProps) {
  const { bottom, right } = useSafeAreaInsets()
  const { gradient, iconColor, containerStyle } = useButtonColors('primary', color)

  if (!visible) return null
  return (
    <Pressable role="button" {...rest} style={[styles.button(bottom, right), containerStyle, style]}>
      {gradient && <LinearGradient type={gradient} style={styles.gradient} />}
      <IconSvg source={icon} size={40} color={iconColor} />
    </Pressable>
  )
}

const styles = StyleSheet.create(({ radius, spacing: { gridSize } }) => ({
  button: (bottomInset: number, rightInset: number) => ({
    position: 'absolute',
    bottom: gridSize(2) + bottomInset,
    right: gridSize(2) + rightInset,
    padding: gridSize(2.5),
    borderRadius: radius.full,
  }),
  gradient: { borderRadius: radius.full },
}))
