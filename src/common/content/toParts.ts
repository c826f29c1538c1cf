import type { RichTextNode } from '@/core/contentful/RichTextNode'

const inlineTypes = new Set([
  'text',
  'hyperlink',
  'entry-hyperlink',
  'asset-hyperlink',
  'resource-hyperlink',
  'embedded-entry-inline',
  'embedded-resource-inline',
])
export const isInline = ({ nodeType }: RichTextNode) => inlineTypes.has(nodeType)

const blockTypes = new Set([
  'document',
  'paragraph',
  'heading-1',
  'heading-2',
  'heading-3',
  'heading-4',
  'heading-5',
  'heading-6',
  'unordered-list',
  'ordered-list',
  'list-item',
  'hr',
  'blockquote',
  'embedded-entry-block',
  'embedded-asset-block',
  'embedded-resource-block',
  'table',
  'table-row',
  'table-cell',
  'table-header-cell',
])

type Part = { nodes: RichTextNode[]; index: number; isLine: boolean }

/** Neighbours that run in a line belong together; a block stands alone, and nodes of other kinds are left out. */
export function toParts(nodes: RichTextNode[] = []) {
  const parts: Part[] = []
  nodes.forEach((node, index) => {
    const isLine = isInline(node)
    const last = parts.at(-1)
    if (isLine && last?.isLine) last.nodes.push(node)
    else if (isLine || blockTypes.has(node.nodeType)) parts.push({ nodes: [node], index, isLine })
  })
  return parts
}
