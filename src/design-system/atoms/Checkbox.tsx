import { View } from 'react-native'
import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import { IconSource } from '@/design-system/icons'
import { IconSvg } from './IconSvg'
import { LinearGradient } from './LinearGradient'
import { Pressable, type PressableProps } from './Pressable'

export type CheckboxProps = Omit<PressableProps, 'children' | 'onPress'> & {
  /** Checked when truthy. */
  value?: unknown
  /** Without it the box is only to look at: the row around it is the control. */
  onValueChange?: (isChecked: boolean) => void
}

export function Checkbox({ value, onValueChange, style, ...rest }: CheckboxProps) {
  const { icon } = useUnistyles().theme.color
  const isChecked = !!value

  const boxStyle = [styles.box, isChecked && styles.checked, style]
  const mark = isChecked && (
    <>
      <LinearGradient type="brand" />
      <IconSvg source={IconSource.Check} size={12} color={icon.action['on-active']} />
    </>
  )

  if (!onValueChange) {
    return (
      <View aria-hidden style={boxStyle}>
        {mark}
      </View>
    )
  }
  return (
    <Pressable
      hitSlop={8}
      {...rest}
      role="checkbox"
      aria-checked={isChecked}
      onPress={() => onValueChange(!isChecked)}
      style={boxStyle}
    >
      {mark}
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
