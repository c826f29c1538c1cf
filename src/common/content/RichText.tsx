import type { AssetFragment } from '@/core/contentful/documents/shared'
import { isAssetReference, isCallToAction, isHelpAccordion } from '@/core/contentful/guards'
import { AssetReference } from './AssetReference'
import { CallToAction } from './CallToAction'
import { ContentAsset } from './ContentAsset'
import { HelpAccordion } from './HelpAccordion'
import { RichTextDocument, type RichTextDocumentProps } from './RichTextDocument'

type Entry =
  | Parameters<typeof AssetReference>[0]['component']
  | Parameters<typeof CallToAction>[0]['component']
  | Parameters<typeof HelpAccordion>[0]['component']
/** Documents ask for more kinds of entries than a text can show. */
type LinkedEntry = { __typename: string; sys: { id: string } }
type Block<Item> = { block: readonly (Item | null)[] } | null

type RichTextProps = Omit<RichTextDocumentProps, 'drawEntry' | 'drawAsset'> & {
  /** What the text embeds, as it comes beside the document. */
  assets?: Block<AssetFragment>
  entries?: Block<LinkedEntry>
}

/** Text as editors write it in the CMS, with its pictures, buttons and questions. */
export function RichText({ assets, entries, ...rest }: RichTextProps) {
  function drawAsset(id: string) {
    const asset = assets?.block.find(item => item?.sys.id === id)
    return asset && <ContentAsset asset={asset} />
  }

  function drawEntry(id: string) {
    const entry = entries?.block.find(item => item?.sys.id === id) as Entry | undefined
    if (isAssetReference(entry)) return <AssetReference embedded component={entry} />
    if (isCallToAction(entry)) return <CallToAction embedded component={entry} />
    if (isHelpAccordion(entry)) return <HelpAccordion embedded component={entry} />
    return null
  }

  return <RichTextDocument {...rest} drawAsset={drawAsset} drawEntry={drawEntry} />
}
