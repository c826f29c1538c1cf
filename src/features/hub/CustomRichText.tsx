import { ContentBlock } from '@/common/content/ContentBlock'
import { RichText } from '@/common/content/RichText'
import type { CustomRichTextFragment } from '@/core/contentful/documents/richContentBlocks'

type CustomRichTextProps = { component: Pick<CustomRichTextFragment, 'content'>; embedded?: boolean }

/** A text among the blocks of a page. */
export function CustomRichText({ component: { content }, embedded }: CustomRichTextProps) {
  if (!content?.json) return null
  return (
    <ContentBlock embedded={embedded}>
      <RichText document={content.json} assets={content.links.assets} entries={content.links.entries} />
    </ContentBlock>
  )
}
