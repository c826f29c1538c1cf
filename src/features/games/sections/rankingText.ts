import { StyleSheet } from 'react-native-unistyles'

/** The words on a ranking's panel, which is light or dark by theme, or on its picture. */
export const rankingText = StyleSheet.create(({ color, spacing: { gridSize } }) => ({
  onPanel: { color: color.text.primary },
  // Legible on any part of the picture.
  onPicture: { color: color['white-constant'], textShadowColor: color['dark-constant'], textShadowRadius: gridSize() },
}))

export type RankingGround = 'onPanel' | 'onPicture'
