import { type StyleProp, useWindowDimensions, View, type ViewStyle } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { Image } from '@/design-system/atoms/Image'

/** Width over height. */
const RATIO = 311 / 175
/** Cards and sheets are never wider, however wide the window is. */
const MAX_WIDTH = 640

type PromotionPictureProps = {
  image?: string | null
  thumbHash?: string | null
  accessibilityLabel?: string
  style?: StyleProp<ViewStyle>
}

/** A picture as wide as its parent; without an address its place stays, so that cards of a row line up. */
export function PromotionPicture({ image, thumbHash, accessibilityLabel, style }: PromotionPictureProps) {
  const width = Math.min(useWindowDimensions().width, MAX_WIDTH)
  if (!image) {
    const role = accessibilityLabel ? 'img' : undefined
    return <View role={role} aria-label={accessibilityLabel} style={[styles.box, style]} />
  }
  return (
    <Image
      source={{ uri: image }}
      thumbHash={thumbHash}
      accessibilityLabel={accessibilityLabel}
      width={width}
      height={width / RATIO}
      style={[styles.box, style]}
    />
  )
}

const styles = StyleSheet.create(({ placeholder }) => ({
  box: { width: '100%', height: 'auto', aspectRatio: RATIO, backgroundColor: placeholder },
}))
