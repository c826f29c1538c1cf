import { AssetReference } from '@/common/content/AssetReference'
import { CallToAction } from '@/common/content/CallToAction'
import { HelpAccordion } from '@/common/content/HelpAccordion'
import type { ColumnItemFragment, RichContentFragment } from '@/core/contentful/documents/richContent'
import {
  isAssetReference,
  isCallToAction,
  isCustomRichText,
  isGamesSlider,
  isHelpAccordion,
  isItemTextPair,
} from '@/core/contentful/guards'
import { GamesStackGamesSlider } from '@/features/games/home/GamesStackGamesSlider'
import { CustomRichText } from './CustomRichText'
import { ItemTextPair } from './ItemTextPair'

type Collection = NonNullable<RichContentFragment['itemsCollection']>
export type RichContentItem = NonNullable<Collection['items'][number]>

/** The blocks that a page and its columns have in common. Other kinds take no room. */
export function ContentItem({ item }: { item: RichContentItem | ColumnItemFragment }) {
  if (isAssetReference(item)) return <AssetReference component={item} />
  if (isCustomRichText(item)) return <CustomRichText component={item} />
  if (isCallToAction(item)) return <CallToAction component={item} />
  if (isItemTextPair(item)) return <ItemTextPair component={item} />
  if (isHelpAccordion(item)) return <HelpAccordion component={item} />
  if (isGamesSlider(item)) return <GamesStackGamesSlider config={item} />
  return null
}
