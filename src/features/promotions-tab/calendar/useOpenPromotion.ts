import { useContentfulLink } from '@/common/content/useContentfulLink'
import type { PromotionItemFragment } from '@/core/contentful/documents/pages'

/** Opens what a promotion is about; nothing for one that leads nowhere. */
export function useOpenPromotion({ link }: Pick<PromotionItemFragment, 'link'>) {
  const openLink = useContentfulLink()
  return link ? () => openLink(link) : undefined
}
