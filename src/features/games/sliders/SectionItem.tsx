import type { ComponentType } from 'react'
import type { SectionType } from '@/core/contentful/contentKinds'
import type { SectionItemFragment } from '@/core/contentful/documents/sections'

type SectionBlockProps = {
  config: SectionItemFragment
  /** Whether it stands beside a text instead of in the lobby. */
  embedded?: boolean
}

/** The block for each type of section; a type without one takes no room. */
const blocks: Partial<Record<SectionType, ComponentType<SectionBlockProps>>> = {}

/** A block that editors have placed in the lobby or beside a text. */
export function SectionItem({ section, embedded }: { section: SectionItemFragment; embedded?: boolean }) {
  const Block = blocks[section.type as SectionType]
  return Block && <Block config={section} embedded={embedded} />
}
