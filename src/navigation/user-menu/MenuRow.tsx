import type { ColorValue } from 'react-native'
import { ListItem } from '@/design-system/components/ListItem'
import type { IconSource } from '@/design-system/icons'

type MenuRowProps = {
  icon: IconSource
  title: string
  badge?: string
  color?: ColorValue
  onPress: () => void
}

/** One line of the menu, which leads somewhere. */
export const MenuRow = ({ icon, title, badge, color, onPress }: MenuRowProps) => (
  <ListItem role="button" onPress={onPress}>
    <ListItem.IconSvg source={icon} color={color} />
    <ListItem.Content title={title} titleStyle={color ? { color } : undefined} badge={badge} />
    <ListItem.Chevron color={color} />
  </ListItem>
)
