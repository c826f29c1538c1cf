import type { PressableProps } from '@/design-system/atoms/Pressable'
import { ListItem } from '@/design-system/components/ListItem'
import type { IconSource } from '@/design-system/icons'

type LinkRowProps = PressableProps & { icon: IconSource; title: string; caption?: string; badge?: string }

/** A row that leads to another screen. */
export const LinkRow = ({ icon, title, caption, badge, ...rest }: LinkRowProps) => (
  <ListItem role="link" {...rest}>
    <ListItem.IconSvg source={icon} />
    <ListItem.Content title={title} caption={caption} badge={badge} />
    <ListItem.Chevron />
  </ListItem>
)
