import { useNavigation } from '@react-navigation/native'
import { useThemedIcon } from '@/core/contentful/useThemedIcon'
import { ListItem } from '@/design-system/components/ListItem'
import type { HelpCategory } from './articles'

export function CategoryListItem({ category }: { category: HelpCategory }) {
  const navigation = useNavigation()
  const icon = useThemedIcon(category)

  return (
    <ListItem role="link" onPress={() => navigation.navigate('HelpCategory', { path: category.path ?? '' })}>
      {icon?.url && <ListItem.Image source={{ uri: icon.url }} size={24} />}
      <ListItem.Content title={category.title ?? ''} />
      <ListItem.Chevron />
    </ListItem>
  )
}
