import type { ColumnsFragment } from '@/core/contentful/documents/richContent'
import { isPromotionFeatureInfoItem } from '@/core/contentful/guards'
import { ContentItem } from './ContentItem'
import { PromotionFeatureInfoCard } from './PromotionFeatureInfoCard'

/** What stands in columns on the website; here one block follows the other. */
export function Columns({ component }: { component: ColumnsFragment }) {
  const { leftCollection, middleLeftCollection, middleRightCollection, rightCollection } = component
  return [leftCollection, middleLeftCollection, middleRightCollection, rightCollection]
    .flatMap(column => column?.items ?? [])
    .filter(item => item !== null)
    .map((item, index) => {
      const key = `${item.__typename}-${index}`
      // This kind of block exists only in columns, not directly on a page.
      if (isPromotionFeatureInfoItem(item)) return <PromotionFeatureInfoCard key={key} feature={item} />
      return <ContentItem key={key} item={item} />
    })
}
