import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import { IconSvg } from '@/design-system/atoms/IconSvg'
import { Image } from '@/design-system/atoms/Image'
import { IconSource } from '@/design-system/icons'
import { getMenuIconUrl, type MenuItem } from './rootContent'

const ICON_SIZE = 24

/** The picture of a tab; the side menu's button stands out from the others. */
export function TabBarIcon({ focused, menuItem }: { focused: boolean; menuItem?: MenuItem }) {
  const { appearance } = useUnistyles().theme
  if (!menuItem) return <IconSvg source={IconSource.List} style={styles.menu} />

  const uri = getMenuIconUrl(menuItem, focused, appearance)
  return uri ? <Image source={{ uri }} width={ICON_SIZE} height={ICON_SIZE} resizeMode="contain" /> : null
}

const styles = StyleSheet.create(({ color, radius, shadows, spacing: { gridSize } }) => ({
  menu: {
    width: gridSize(5.5),
    height: gridSize(5.5),
    borderRadius: radius.full,
    backgroundColor: color.surface.secondary,
    ...shadows.default,
  },
}))
