import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native-unistyles'
import { useContentfulLink } from '@/common/content/useContentfulLink'
import type { PromotionItemFragment } from '@/core/contentful/documents/pages'
import { Card } from '@/design-system/components/Card'
import { ListItem } from '@/design-system/components/ListItem'

export type PromotionItem = PromotionItemFragment

type PromotionItemCardProps = {
  item?: PromotionItem | null
  caption?: string
  testID?: string
  /** Above the texts. */
  children: ReactNode
}

/** What the cards of the promotions tab share. All are equally high, however long their texts are. */
export function PromotionItemCard({ item, caption, testID, children }: PromotionItemCardProps) {
  const openLink = useContentfulLink()
  const link = item?.link
  return (
    <Card testID={testID} onPress={link ? () => openLink(link) : undefined}>
      {children}
      {/* The whole card is one button. */}
      <ListItem disabled accessible={false}>
        <ListItem.Content
          title={item?.title || ' '}
          titleStyle={styles.title}
          caption={caption}
          captionStyle={styles.caption}
        />
        {link && <ListItem.Chevron />}
      </ListItem>
    </Card>
  )
}

const styles = StyleSheet.create(({ typography }) => ({
  title: { fontWeight: 'bold' },
  caption: { minHeight: 2 * typography.subtitle2.lineHeight },
}))
