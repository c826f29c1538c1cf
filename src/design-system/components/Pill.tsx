import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { LinearGradient } from '@/design-system/atoms/LinearGradient'
import { Pressable, type PressableProps } from '@/design-system/atoms/Pressable'
import { Typography } from '@/design-system/atoms/Typography'

type PillProps = Omit<PressableProps, 'children'> & { label: string; selected?: boolean; bold?: boolean }

/** One of several ready choices, such as an amount. */
export function Pill({ label, selected = false, bold = false, style, ...rest }: PillProps) {
  const Text = bold ? Typography.Display5 : Typography.Display6
  return (
    <Pressable role="button" aria-selected={selected} hitSlop={2} {...rest} style={[styles.pill, style]}>
      {selected ? <LinearGradient type="brand" /> : <View style={styles.outline} />}
      <Text numberOfLines={1} style={[styles.label, bold && styles.bold, selected && styles.selectedLabel]}>
        {label}
      </Text>
    </Pressable>
  )
}

const styles = StyleSheet.create(({ color: { border, text }, radius, spacing: { gridSize } }) => ({
  pill: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    height: gridSize(5),
    paddingHorizontal: gridSize(1.5),
    borderRadius: radius.button,
  },
  outline: {
    position: 'absolute',
    inset: 0,
    borderWidth: 1,
    borderRadius: radius.button,
    borderColor: border.action['tertiary-default'],
  },
  label: { flexShrink: 1 },
  bold: { fontWeight: 'bold' },
  selectedLabel: { color: text.action['on-active'] },
}))
