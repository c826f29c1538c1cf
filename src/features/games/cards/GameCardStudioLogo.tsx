import { memo } from 'react'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { Image } from '@/design-system/atoms/Image'
import type { GameStudio } from '@/store/operations/games'

const LOGO_SIZE = 16

type GameCardStudioLogoProps = { gameStudio?: GameStudio; hasAdjacentBadge: boolean }

/** The light logo in either appearance, as it lies on a dark ground of its own. */
export const GameCardStudioLogo = memo(function GameCardStudioLogo({
  gameStudio,
  hasAdjacentBadge,
}: GameCardStudioLogoProps) {
  const { imageSourcePath, thumbHash } = gameStudio?.miniLogoColorLight ?? {}
  if (!imageSourcePath) return null
  return (
    <View style={[styles.chip, hasAdjacentBadge && styles.joined]}>
      <Image
        source={{ uri: imageSourcePath }}
        width={LOGO_SIZE}
        height={LOGO_SIZE}
        resizeMode="contain"
        thumbHash={thumbHash}
        accessibilityLabel={gameStudio?.name}
      />
    </View>
  )
})

const styles = StyleSheet.create(({ color, spacing: { gridSize } }) => ({
  chip: {
    justifyContent: 'center',
    paddingHorizontal: gridSize(),
    paddingVertical: gridSize(0.5),
    borderBottomRightRadius: gridSize(),
    backgroundColor: color.surface.overlay,
  },
  joined: { borderBottomRightRadius: 0 },
}))
