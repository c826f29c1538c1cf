import { memo } from 'react'
import { StyleSheet } from 'react-native-unistyles'
import { Image } from '@/design-system/atoms/Image'
import { Pressable } from '@/design-system/atoms/Pressable'
import { Typography } from '@/design-system/atoms/Typography'
import type { GamesTabItemProps } from './GamesTabBar'

export const GamesTabBarUnderlinedItem = memo(function GamesTabBarUnderlinedItem({
  tab: { label, activeIcon, inactiveIcon },
  isSelected,
  setSelected,
}: GamesTabItemProps) {
  const icon = (isSelected ? activeIcon : inactiveIcon)?.url
  return (
    <Pressable
      role="tab"
      aria-selected={isSelected}
      onPress={setSelected}
      style={[styles.tab, isSelected && styles.selected]}
    >
      {!!icon && <Image source={{ uri: icon }} width={24} height={24} />}
      <Typography.Display6 numberOfLines={1} style={styles.label}>
        {label}
      </Typography.Display6>
    </Pressable>
  )
})

const styles = StyleSheet.create(({ onBrand, spacing: { gridSize } }) => ({
  tab: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: gridSize(0.5),
    height: gridSize(4),
    borderBottomWidth: 1,
    borderBottomColor: 'transparent',
  },
  selected: { borderBottomColor: onBrand },
  label: { color: onBrand },
}))
