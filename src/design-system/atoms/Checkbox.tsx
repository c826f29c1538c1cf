import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import { IconSource } from '@/design-system/icons'
import { IconSvg } from './IconSvg'
import { LinearGradient } from './LinearGradient'
import { Pressable, type PressableProps } from './Pressable'

export type CheckboxProps = Omit<PressableProps, 'children' | 'onPress'> & {
  /** Checked when truthy. */
  value?: unknown
  onValueChange?: (isChecked: boolean) => void
}

export function Checkbox({ value, onValueChange, style, ...rest }: CheckboxProps) {
  const { icon } = useUnistyles().theme.color
  const isChecked = !!value

  return (
    <Pressable
      hitSlop={8}
      {...rest}
      role="checkbox"
      aria-checked={isChecked}
      onPress={() => onValueChange?.(!isChecked)}
      style={[styles.box, isChecked && styles.checked, style]}
    >
      {isChecked && <LinearGradient type="brand" />}
      {isChecked && <IconSvg source={IconSource.Check} size={12} color={icon.action['on-active']} />}
    </Pressable>
  )
}

const styles = StyleSheet.create(({ color: { border }, radius, spacing: { gridSize } }) => ({
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    width: gridSize(2) + 2,
    height: gridSize(2) + 2,
    borderRadius: radius.sm,
    borderWidth: 1,
    borderColor: border.action['secondary-default'],
  },
  checked: { borderColor: border.action['active-default'] },
}))
