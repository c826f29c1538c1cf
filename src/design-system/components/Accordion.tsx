import { type ReactNode, useState } from 'react'
import { View } from 'react-native'
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated'
import { StyleSheet } from 'react-native-unistyles'
import { IconSvg } from '@/design-system/atoms/IconSvg'
import { Pressable } from '@/design-system/atoms/Pressable'
import { Typography } from '@/design-system/atoms/Typography'
import { IconSource } from '@/design-system/icons'
import { Card } from './Card'

const TURN_DURATION = 200

/** A card whose content opens and closes under its title. */
export function Accordion({ title, icon, children }: { title: string; icon?: IconSource; children?: ReactNode }) {
  const [isOpen, setIsOpen] = useState(false)
  const caretStyle = useAnimatedStyle(() => ({
    transform: [{ rotate: withTiming(isOpen ? '180deg' : '0deg', { duration: TURN_DURATION }) }],
  }))

  return (
    <Card>
      <Pressable role="button" aria-expanded={isOpen} onPress={() => setIsOpen(!isOpen)} style={styles.header}>
        <View style={styles.heading}>
          {icon && <IconSvg source={icon} />}
          <Typography.Display5 style={styles.title}>{title}</Typography.Display5>
        </View>
        <Animated.View style={caretStyle}>
          <IconSvg source={IconSource.CaretDown} />
        </Animated.View>
      </Pressable>
      {isOpen && <View style={styles.content}>{children}</View>}
    </Card>
  )
}

const styles = StyleSheet.create(({ color: { surface }, radius, spacing: { gridSize } }) => ({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: gridSize(2),
    backgroundColor: surface['main-primary'],
    borderRadius: radius.brand,
    _web: { '_focus-visible': { outlineOffset: -2 } },
  },
  heading: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: gridSize(2) },
  title: { flex: 1, fontWeight: 'bold' },
  content: { padding: gridSize(2), backgroundColor: surface.secondary },
}))
