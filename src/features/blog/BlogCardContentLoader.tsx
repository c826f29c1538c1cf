import { View, type ViewStyle } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { BlogCardFrame, type BlogCardFrameProps } from './BlogCardFrame'
import { getTextHeights } from './blogCardLook'

/** A post that is still on its way. */
export function BlogCardContentLoader({ size, variant = 'vertical', style }: BlogCardFrameProps) {
  const { first, title, summary, readMore } = getTextHeights(size, variant)
  const bar = (height: number, width: ViewStyle['width']) => <View style={[styles.bar, { height, width }]} />

  return (
    <BlogCardFrame size={size} variant={variant} style={style}>
      {bar(first, variant === 'vertical v2' ? 96 : '40%')}
      {bar(title, '100%')}
      {bar(summary, '100%')}
      {readMore > 0 && bar(readMore, '45%')}
    </BlogCardFrame>
  )
}

const styles = StyleSheet.create(({ placeholder, radius }) => ({
  bar: { borderRadius: radius.sm, backgroundColor: placeholder },
}))
