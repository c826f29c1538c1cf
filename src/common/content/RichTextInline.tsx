import { type StyleProp, Text as NativeText, type TextStyle } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import type { RichTextNode } from '@/core/contentful/RichTextNode'
import { Typography } from '@/design-system/atoms/Typography'
import { Link } from '@/design-system/components/Link'
import { isInline } from './toParts'

export type InlineProps = {
  node: RichTextNode
  /** The measures of the block around it: a link in a heading is as large as the heading. */
  size?: Pick<TextStyle, 'fontSize' | 'lineHeight'>
  /** Makes the text bold even if the editor has not marked it as bold, for example in table headers. */
  isBold?: boolean
  nodeStyle?: StyleProp<TextStyle>
  onOpenLink: (address: string) => unknown
}

/** A run of text, or what stands in the line with it. */
export function RichTextInline({ node, ...context }: InlineProps) {
  const { size, isBold, nodeStyle, onOpenLink } = context
  if (node.nodeType === 'text') {
    const marks = node.marks?.map(({ type }) => type) ?? []
    const markStyle = [
      (isBold || marks.includes('bold')) && styles.bold,
      marks.includes('italic') && styles.italic,
      marks.includes('underline') && styles.underlined,
    ]
    return (
      <NativeText allowFontScaling={false} style={[styles.run, markStyle, nodeStyle]}>
        {node.value}
      </NativeText>
    )
  }

  const children = node.content
    ?.filter(isInline)
    .map((child, index) => <RichTextInline {...context} key={index} node={child} />)
  if (node.nodeType !== 'hyperlink')
    return <Typography.Display6 style={[size, nodeStyle]}>{children}</Typography.Display6>

  const address = node.data?.uri
  return (
    <Link typeStyle="display6" onPress={() => address && onOpenLink(address)} style={[size, nodeStyle]}>
      {children}
    </Link>
  )
}

const styles = StyleSheet.create(({ typography }) => ({
  run: { fontFamily: typography.fontFamily, fontWeight: 'normal' },
  bold: { fontWeight: 'bold' },
  italic: { fontStyle: 'italic' },
  underlined: { textDecorationLine: 'underline' },
}))
