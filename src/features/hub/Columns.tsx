import type { ColumnsFragment } from '@/core/contentful/documents/richContent'
import { ContentItem } from './ContentItem'

/** What stands in columns on the website; here one block follows the other. */
export function Columns({ component }: { component: ColumnsFragment }) {
  const { leftCollection, middleLeftCollection, middleRightCollection, rightCollection } = component
  return [leftCollection, middleLeftCollection, middleRightCollection, rightCollection]
    .flatMap(column => column?.items ?? [])
    .filter(item => item !== null)
    .map((item, index) => <ContentItem key={`${item.__typename}-${index}`} item={item} />)
}
