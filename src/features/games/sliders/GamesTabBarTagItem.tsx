import { memo } from 'react'
import { StyleSheet } from 'react-native-unistyles'
import { Tag } from '@/design-system/atoms/Tag'
import type { GamesTabItemProps } from './GamesTabBar'

export const GamesTabBarTagItem = memo(function GamesTabBarTagItem({
  tab: { label, activeIcon, inactiveIcon },
  isSelected,
  setSelected,
}: GamesTabItemProps) {
  const icon = (isSelected ? activeIcon : inactiveIcon)?.url
  return (
    <Tag
      role="tab"
      label={label ?? ''}
      selected={isSelected}
      imageLeft={icon ? { uri: icon } : undefined}
      hitSlop={8}
      onPress={setSelected}
      style={styles.tag}
    />
  )
})

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({ tag: { height: gridSize(4) } }))
