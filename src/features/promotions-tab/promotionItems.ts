import { PageType } from '@/core/contentful/contentKinds'
import type { PromotionItemFragment } from '@/core/contentful/documents/pages'

/** Whether a promotion has any of the chosen tags; without a choice all pass. */
export const hasTag = ({ tagsCollection }: Pick<PromotionItemFragment, 'tagsCollection'>, codes: readonly string[]) =>
  !codes.length || !!tagsCollection?.items.some(tag => tag?.code && codes.includes(tag.code))

/** The way to the loyalty club has a card of its own. */
export const isClubItem = ({ link }: Pick<PromotionItemFragment, 'link'>) => link?.page?.pageType === PageType.Club
