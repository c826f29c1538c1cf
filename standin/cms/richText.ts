import type { RichTextNode } from '@/core/contentful/RichTextNode'

const node = (nodeType: string, content: RichTextNode[], data = {}): RichTextNode => ({ nodeType, data, content })
const text = (value: string, mark?: string): RichTextNode => ({
  nodeType: 'text',
  value,
  marks: mark ? [{ type: mark }] : [],
  data: {},
})

/** `**bold**`, `_italic_` and `[words](address)`. */
const inline = (line: string) =>
  line
    .split(/(\*\*.+?\*\*|_.+?_|\[.+?\]\(.+?\))/)
    .filter(Boolean)
    .map(part => {
      const [, words, uri] = /^\[(.+)\]\((.+)\)$/.exec(part) ?? []
      if (words) return node('hyperlink', [text(words)], { uri })
      if (part.startsWith('**')) return text(part.slice(2, -2), 'bold')
      return /^_.+_$/.test(part) ? text(part.slice(1, -1), 'italic') : text(part)
    })
const paragraph = (line: string) => node('paragraph', inline(line))

const blocks: [start: RegExp, toNode: (lines: string[], found: string[]) => RichTextNode][] = [
  [/^(#+) /, ([line], [, hashes]) => node(`heading-${hashes!.length}`, inline(line!))],
  [
    /^- /,
    lines =>
      node(
        'unordered-list',
        lines.map(line => node('list-item', [paragraph(line)])),
      ),
  ],
  [
    /^\d+\. /,
    lines =>
      node(
        'ordered-list',
        lines.map(line => node('list-item', [paragraph(line)])),
      ),
  ],
  [/^> /, ([line]) => node('blockquote', [paragraph(line!)])],
  [/^---/, () => node('hr', [])],
  [/^\| /, lines => node('table', lines.map(toRow))],
  [/^\{(entry|asset) (.+)\}/, (_, [, kind, id]) => node(`embedded-${kind}-block`, [], { target: { sys: { id } } })],
]
const toRow = (line: string, index: number) =>
  node(
    'table-row',
    line
      .split('|')
      .filter(cell => cell.trim())
      .map(cell => node(index ? 'table-cell' : 'table-header-cell', [paragraph(cell.trim())])),
  )

/** Replaces the name in each `{entry name}` by the full id of that entry, which begins with the brand. */
const nameEntries = (markup: string, ids: string[]) =>
  markup.replace(/^\{entry (.+)\}/gm, (_, name: string) => `{entry ${ids.find(id => id.endsWith(name)) ?? name}}`)

/**
 * The CMS's form of a text with a block between every two empty lines: `# heading`, lines of `- item`, `1. item` or
 * `| cell | cell |`, `> quote`, `---`, `{entry name}` and `{asset id}`, else a paragraph.
 */
export function toRichText(markup: string, entryIds: string[] = []): RichTextNode {
  const content = nameEntries(markup, entryIds)
    .trim()
    .split(/\n\s*\n/)
    .map(block => {
      const lines = block.split('\n').map(line => line.trim())
      for (const [start, toNode] of blocks) {
        const found = start.exec(lines[0]!)
        if (found)
          return toNode(
            lines.map(line => line.replace(start, '')),
            found,
          )
      }
      return paragraph(lines.join(' '))
    })
  return node('document', content)
}
