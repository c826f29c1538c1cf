import type { ComponentType, ReactNode } from 'react'
import { type StyleProp, type TextProps, type TextStyle, View, type ViewStyle } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import type { RichTextNode } from '@/core/contentful/RichTextNode'
import { useOpenLink } from '@/core/links/useOpenLink'
import { Divider } from '@/design-system/atoms/Divider'
import { Text } from '@/design-system/atoms/Text'
import { FontStyles, type FontType } from '@/theme'
import { type InlineProps, RichTextInline } from './RichTextInline'
import { RichTextTable, RichTextTableCell, RichTextTableRow } from './RichTextTable'
import { toParts } from './toParts'

type Embedded = {
  /** Draws an embedded entry, whose content comes beside the document. Without this function entries are left out. */
  drawEntry?: (id: string) => ReactNode
  drawAsset?: (id: string) => ReactNode
}
type Context = Omit<InlineProps, 'node' | 'size'> & Embedded & { font: FontType; level?: number; isCentered?: boolean }
type BlockProps = Context & { node: RichTextNode; parent?: RichTextNode; index?: number }

const headings: Record<string, FontType> = {
  'heading-1': 'H4',
  'heading-2': 'H5',
  'heading-3': 'H6',
  'heading-4': 'Subtitle1',
  'heading-5': 'Subtitle1',
  'heading-6': 'Subtitle2',
}

/** Lines of running text stand further apart than the one-line labels that the style was made for. */
const measures = (font: FontType): Required<Pick<TextStyle, 'fontSize' | 'lineHeight'>> => {
  const { fontSize, lineHeight } = FontStyles[font]
  return { fontSize, lineHeight: font.startsWith('Body') ? Math.round((fontSize * 3) / 8) * 4 : lineHeight }
}

function Line({ nodes, level, font, isCentered, ...inline }: Context & { nodes: RichTextNode[] }) {
  const StyledText: ComponentType<TextProps & { 'aria-level'?: number }> = Text[font]
  const size = measures(font)
  return (
    <StyledText
      role={level ? 'heading' : undefined}
      aria-level={level}
      style={[size, isCentered && styles.centered, inline.nodeStyle]}
    >
      {nodes.map((node, index) => (
        <RichTextInline {...inline} key={index} node={node} size={size} />
      ))}
    </StyledText>
  )
}

const Content = ({ node, ...context }: Context & { node: RichTextNode }) =>
  toParts(node.content).map(({ nodes, index, isLine }) =>
    isLine ? (
      <Line {...context} key={index} nodes={nodes} />
    ) : (
      <Block {...context} key={index} node={nodes[0]!} parent={node} index={index} />
    ),
  )

const isBlank = ({ content = [] }: RichTextNode) =>
  content.every(({ nodeType, value }) => nodeType === 'text' && !value?.trim())

function Block({ node, parent, index = 0, ...context }: BlockProps) {
  const content = <Content {...context} node={node} />
  const id = node.data?.target?.sys.id
  const heading = headings[node.nodeType]

  if (heading) {
    return (
      <View style={[styles.heading, index > 0 && styles.nextHeading]}>
        <Content {...context} font={heading} level={Number(node.nodeType.at(-1))} node={node} />
      </View>
    )
  }

  switch (node.nodeType) {
    case 'paragraph':
      // Editors leave empty paragraphs behind. They are left out, as the app itself puts space between blocks.
      return isBlank(node) ? null : content
    case 'document':
    case 'embedded-resource-block':
      return <View style={styles.blocks}>{content}</View>
    case 'unordered-list':
    case 'ordered-list':
      return <View style={styles.list}>{content}</View>
    case 'list-item':
      return (
        <View style={styles.item}>
          <Text.Body1 numberOfLines={1} style={[measures('Body1'), styles.prefix, context.nodeStyle]}>
            {parent?.nodeType === 'ordered-list' ? `${index + 1}.` : '•'}
          </Text.Body1>
          <View style={styles.itemContent}>{content}</View>
        </View>
      )
    case 'hr':
      return <Divider style={styles.rule} />
    case 'blockquote':
      return <View style={styles.quote}>{content}</View>
    case 'embedded-entry-block':
      return id && context.drawEntry?.(id)
    case 'embedded-asset-block':
      return id && context.drawAsset?.(id)
    case 'table':
      return <RichTextTable>{content}</RichTextTable>
    case 'table-row':
      return <RichTextTableRow index={index}>{content}</RichTextTableRow>
    case 'table-cell':
    case 'table-header-cell': {
      const isHeader = node.nodeType === 'table-header-cell'
      return (
        <RichTextTableCell isHeader={isHeader}>
          <Content {...context} font="Body2" isCentered isBold={isHeader} node={node} />
        </RichTextTableCell>
      )
    }
    default:
      return null
  }
}

export type RichTextDocumentProps = Embedded & {
  document?: RichTextNode | null
  style?: StyleProp<ViewStyle>
  /** Laid over the style of every text, such as a colour. */
  nodeStyle?: StyleProp<TextStyle>
}

/** Text as editors write it in the CMS, without knowing what they can embed. */
export function RichTextDocument({ document, style, ...drawing }: RichTextDocumentProps) {
  const openLink = useOpenLink()
  return (
    <View style={[styles.document, style]}>
      {document && <Block {...drawing} font="Body1" onOpenLink={openLink} node={document} />}
    </View>
  )
}

const styles = StyleSheet.create(({ color, spacing: { gridSize } }) => ({
  // Longer lines are tiring to read.
  document: { width: '100%', maxWidth: gridSize(85) },
  blocks: { gap: gridSize(2) },
  // A heading belongs to what follows it.
  heading: { marginBottom: -gridSize() },
  nextHeading: { marginTop: gridSize() },
  centered: { textAlign: 'center' },
  list: { gap: gridSize() },
  item: { flexDirection: 'row', gap: gridSize() },
  prefix: { minWidth: gridSize(2.5), textAlign: 'right' },
  itemContent: { flex: 1, gap: gridSize() },
  rule: { marginVertical: gridSize() },
  quote: {
    gap: gridSize(),
    paddingLeft: gridSize(2),
    borderLeftWidth: 3,
    borderLeftColor: color.border['divider-light'],
  },
}))
