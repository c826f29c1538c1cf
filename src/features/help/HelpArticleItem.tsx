import { StackActions, useNavigation, useRoute } from '@react-navigation/native'
import { ListItem } from '@/design-system/components/ListItem'
import { IconSource } from '@/design-system/icons'
import type { HelpArticle } from './articles'

export function HelpArticleItem({ article }: { article: HelpArticle }) {
  const navigation = useNavigation()
  const isBesideArticle = useRoute().name === 'HelpArticle'
  const title = article.title ?? ''

  function open() {
    const params = { articleId: article.sys.id, title }
    // The next article replaces the open one, so that one step back leaves all articles.
    if (isBesideArticle) navigation.dispatch(StackActions.replace('HelpArticle', params))
    else navigation.navigate('HelpArticle', params)
  }

  return (
    <ListItem role="link" onPress={open}>
      <ListItem.IconSvg source={IconSource.Article} />
      <ListItem.Content title={title} />
      <ListItem.Chevron />
    </ListItem>
  )
}
