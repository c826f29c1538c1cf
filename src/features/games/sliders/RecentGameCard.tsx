import { memo } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { Image } from '@/design-system/atoms/Image'
import { PictureName } from '@/design-system/atoms/PictureName'
import { Pressable } from '@/design-system/atoms/Pressable'
import { useOpenGameInfo } from '@/features/games/cards/useOpenGameInfo'
import type { GameV2 } from '@/store/operations/games'

const SIZE = 96

export const RecentGameCard = memo(function RecentGameCard({
  game,
  style,
}: {
  game: GameV2
  style?: StyleProp<ViewStyle>
}) {
  const openGameInfo = useOpenGameInfo(game, true)
  const { imageSourcePath, thumbHash } = game.imagesV2?.thumbnailSquare ?? {}
  return (
    <Pressable
      role="button"
      accessibilityLabel={game.name}
      testID="RecentGameCard"
      onPress={openGameInfo}
      style={[styles.circle, style]}
    >
      {imageSourcePath ? (
        <Image
          source={{ uri: imageSourcePath }}
          thumbHash={thumbHash}
          width={SIZE}
          height={SIZE}
          style={styles.picture}
        />
      ) : (
        <PictureName name={game.name ?? ''} style={styles.name} />
      )}
    </Pressable>
  )
})

export const RecentGameCardContentLoader = memo(function RecentGameCardContentLoader({
  style,
}: {
  style?: StyleProp<ViewStyle>
}) {
  return <View style={[styles.circle, style]} />
})

const styles = StyleSheet.create(({ color, placeholder, radius }) => ({
  circle: {
    overflow: 'hidden',
    width: SIZE,
    height: SIZE,
    borderWidth: 2,
    borderRadius: radius.full,
    borderColor: color.border.white,
    backgroundColor: placeholder,
  },
  /** Moves the picture by the width of the border, so that it is centred in the circle. */
  picture: { margin: -2 },
  name: { flex: 1 },
}))
