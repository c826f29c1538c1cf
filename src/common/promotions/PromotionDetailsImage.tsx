import { LinearGradient } from 'expo-linear-gradient'
import { type StyleProp, useWindowDimensions, View, type ViewStyle } from 'react-native'
import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import { PromotionPicture } from './cards/PromotionPicture'

type PromotionDetailsImageProps = { image?: string | null; imageStyle?: StyleProp<ViewStyle> }

/** The picture at the top of a details sheet: it reaches the edges and fades into the sheet. A low window has no room for it. */
export function PromotionDetailsImage({ image, imageStyle }: PromotionDetailsImageProps) {
  const { root } = useUnistyles().theme.color.surface
  const { width, height } = useWindowDimensions()
  if (width > height) return null

  return (
    <View style={styles.bleed}>
      <PromotionPicture image={image} style={imageStyle} />
      <LinearGradient colors={[`${root}00`, root]} locations={[0.8, 1]} style={fade} />
    </View>
  )
}

// One point lower than the picture, whose own edge would else show as a line.
const fade = { position: 'absolute', top: 0, right: 0, bottom: -1, left: 0 } as const

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  bleed: { marginTop: -gridSize(2), marginHorizontal: -gridSize(2) },
}))
