import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import type { IconSource } from '@/design-system/icons'
import { IconSvg } from './IconSvg'
import { Image, type ImageSource } from './Image'
import { LinearGradient } from './LinearGradient'
import { Pressable, type PressableProps } from './Pressable'
import { Typography } from './Typography'

export type TagProps = Omit<PressableProps, 'children'> & {
  label: string
  selected?: boolean
  disabled?: boolean
  iconLeft?: IconSource
  iconRight?: IconSource
  imageLeft?: ImageSource
  imageRight?: ImageSource
}

/** A selectable chip. */
export function Tag({
  label,
  selected = false,
  disabled = false,
  iconLeft,
  iconRight,
  imageLeft,
  imageRight,
  style,
  ...rest
}: TagProps) {
  const { icon } = useUnistyles().theme.color
  const activeIconColor = selected ? icon.action['on-active'] : icon.primary
  const iconColor = disabled ? icon.action.disabled : activeIconColor

  return (
    <Pressable
      role="button"
      aria-selected={selected}
      {...rest}
      disabled={disabled}
      style={[styles.tag, disabled && styles.disabled, style]}
    >
      {selected && !disabled && <LinearGradient type="brand" />}
      {iconLeft && <IconSvg source={iconLeft} size={16} color={iconColor} />}
      {imageLeft && <Image source={imageLeft} width={16} height={16} />}
      <Typography.Subtitle2
        numberOfLines={1}
        style={[styles.label, selected && styles.selectedLabel, disabled && styles.disabledLabel]}
      >
        {label}
      </Typography.Subtitle2>
      {imageRight && <Image source={imageRight} width={16} height={16} />}
      {iconRight && <IconSvg source={iconRight} size={16} color={iconColor} />}
    </Pressable>
  )
}

const styles = StyleSheet.create(({ color: { surface, text }, radius, spacing: { gridSize } }) => ({
  tag: {
    flexDirection: 'row',
    alignItems: 'center',
    overflow: 'hidden',
    gap: gridSize(0.5),
    paddingHorizontal: gridSize(),
    paddingVertical: gridSize(0.5),
    borderRadius: radius.button,
    backgroundColor: surface.tertiary,
  },
  disabled: { backgroundColor: surface.action.disabled },
  label: { flexShrink: 1, fontWeight: 'bold' },
  selectedLabel: { color: text.action['on-active'] },
  disabledLabel: { color: text.action.disabled },
}))
