import { LinearGradient } from 'expo-linear-gradient'
import { type StyleProp, useWindowDimensions, View, type ViewStyle } from 'react-native'
import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import { PromotionPicture } from '@/common/promotions/cards/PromotionPicture'

type TournamentDetailsImageProps = { image?: string | null; style?: StyleProp<ViewStyle> }

/** The banner above the details, which fades into the sheet. A low window has no room for it. */
export function TournamentDetailsImage({ image, style }: TournamentDetailsImageProps) {
  const { root } = useUnistyles().theme.color.surface
  const { width, height } = useWindowDimensions()
  if (width > height) return null

  return (
    <View style={style}>
      <PromotionPicture image={image} style={styles.picture} />
      <LinearGradient colors={[`${root}00`, root]} locations={[0.72, 1]} style={fade} />
    </View>
  )
}

// One point lower than the picture, whose own edge would else show as a line.
const fade = { position: 'absolute', top: 0, right: 0, bottom: -1, left: 0 } as const

const styles = StyleSheet.create({ picture: { aspectRatio: 16 / 9 } })
