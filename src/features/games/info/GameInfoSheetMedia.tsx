import { View } from 'react-native'
import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import { Image } from '@/design-system/atoms/Image'
import { RiveView } from '@/platform/RiveView'
import type { GameImagesV2 } from '@/store'
import { RETENTION_IMAGE_ASPECT_RATIO, RETENTION_IMAGE_HEIGHT_GRIDSIZE } from './gameInfoLayout'
import { GameInfoVideo } from './GameInfoVideo'

/** The game's film, else its animation; its picture lies beneath until these have loaded. */
export function GameInfoSheetMedia({ images }: { images?: GameImagesV2 | null }) {
  const height = useUnistyles().theme.spacing.gridSize(RETENTION_IMAGE_HEIGHT_GRIDSIZE)
  const { previewVideo, riveAnimation, thumbnailLandscape } = images ?? {}
  const video = previewVideo?.imageSourcePath
  const animation = riveAnimation?.imageSourcePath

  return (
    <View style={styles.media}>
      <Image
        source={{ uri: thumbnailLandscape?.imageSourcePath }}
        thumbHash={thumbnailLandscape?.thumbHash}
        width={height * RETENTION_IMAGE_ASPECT_RATIO}
        height={height}
        style={styles.picture}
      />
      {video ? (
        <GameInfoVideo key={video} address={video} />
      ) : (
        animation?.endsWith('.riv') && <RiveView key={animation} source={animation} fit="cover" style={styles.layer} />
      )}
    </View>
  )
}

const styles = StyleSheet.create(({ radius }) => ({
  media: { width: '100%', height: '100%', overflow: 'hidden', borderRadius: radius.xl },
  picture: { width: '100%', height: '100%' },
  layer: { position: 'absolute', inset: 0, pointerEvents: 'none' },
}))
