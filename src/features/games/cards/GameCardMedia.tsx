import { memo } from 'react'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { Image } from '@/design-system/atoms/Image'
import { useContentfulImage } from '@/design-system/hooks/useContentfulImage'
import type { GameImagesV2 } from '@/store/records/games'
import { GameCardAnimation } from './GameCardAnimation'
import type { GameCardVariantName } from './gameCardSizes'
import { getThumbnail } from './getThumbnail'

type GameCardMediaProps = { images?: GameImagesV2 | null; variant?: GameCardVariantName; width: number; height: number }

/** The picture of a game, or its animation once that has loaded; as large as it is told to be from the start. */
export const GameCardMedia = memo(function GameCardMedia({ images, variant, width, height }: GameCardMediaProps) {
  const thumbnail = getThumbnail(images, variant)
  const uri = useContentfulImage(thumbnail?.imageSourcePath, { width, height })
  const animation = images?.riveAnimation?.imageSourcePath

  const picture = (
    <Image source={{ uri }} width={width} height={height} thumbHash={thumbnail?.thumbHash} style={styles.media} />
  )

  if (!animation?.endsWith('.riv')) return picture
  return (
    <View style={{ width, height }}>
      {picture}
      <GameCardAnimation key={animation} source={animation} />
    </View>
  )
})

const styles = StyleSheet.create(({ placeholder }) => ({ media: { backgroundColor: placeholder } }))
