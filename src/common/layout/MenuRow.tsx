import type { ColorValue } from 'react-native'
import type { PressableProps } from '@/design-system/atoms/Pressable'
import { ListItem } from '@/design-system/components/ListItem'
import type { IconSource } from '@/design-system/icons'

type MenuRowProps = PressableProps & {
  icon: IconSource
  title: string
  caption?: string
  badge?: string
  color?: ColorValue
  /** Whether it leads further. */
  hasChevron?: boolean
}

/** One line of a menu. */
export const MenuRow = ({ icon, title, caption, badge, color, hasChevron = true, ...rest }: MenuRowProps) => (
  <ListItem role="button" {...rest}>
    <ListItem.IconSvg source={icon} color={color} />
    <ListItem.Content title={title} titleStyle={color ? { color } : undefined} caption={caption} badge={badge} />
    {hasChevron && <ListItem.Chevron color={color} />}
  </ListItem>
)
