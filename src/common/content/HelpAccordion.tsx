import type { HelpAccordionFragment } from '@/core/contentful/documents/shared'
import { Accordion } from '@/design-system/components/Accordion'
import { ContentBlock } from './ContentBlock'
import { RichTextDocument } from './RichTextDocument'

type HelpAccordionProps = { component: HelpAccordionFragment; embedded?: boolean }

/** A question whose answer opens below it. */
export const HelpAccordion = ({ component: { title, content }, embedded }: HelpAccordionProps) => (
  <ContentBlock embedded={embedded}>
    <Accordion title={title ?? ''}>
      <RichTextDocument document={content?.json} />
    </Accordion>
  </ContentBlock>
)
