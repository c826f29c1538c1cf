import type { PromotionItemFragment } from '@/core/contentful/documents/pages'
import { useContentfulLink } from '@/core/links/useContentfulLink'

/** Opens what a promotion is about. */
export function useOpenPromotion({ link }: Pick<PromotionItemFragment, 'link'>) {
  const openLink = useContentfulLink()
  return () => link && openLink(link)
}
