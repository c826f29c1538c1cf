import type { ReactNode } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { Card } from '@/design-system/components/Card'
import { BlogCardSize, CARD_WIDTH, getTextHeights, IMAGE_ASPECT_RATIO } from './blogCardLook'

export type BlogCardFrameProps = { size: BlogCardSize; variant?: string; style?: StyleProp<ViewStyle> }

type Parts = { picture?: ReactNode; onPress?: () => void; children: ReactNode }

/** The measures that a post and its placeholder share. Small cards stand in a row, equally high. */
export const BlogCardFrame = ({ size, variant, style, picture, onPress, children }: BlogCardFrameProps & Parts) => (
  <Card role={onPress && 'link'} onPress={onPress} style={[styles[size], style]}>
    <View style={styles.picture}>{picture}</View>
    <View style={[styles.texts, size === BlogCardSize.Small && { height: getTextHeights(size, variant).total }]}>
      {children}
    </View>
  </Card>
)

const styles = StyleSheet.create(({ placeholder, spacing: { gridSize } }) => ({
  small: { width: CARD_WIDTH },
  large: { flex: 1, margin: gridSize() },
  picture: { aspectRatio: IMAGE_ASPECT_RATIO, overflow: 'hidden', backgroundColor: placeholder },
  texts: { gap: gridSize(), padding: gridSize(2) },
}))
