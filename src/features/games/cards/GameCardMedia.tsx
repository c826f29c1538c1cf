import { memo } from 'react'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { Image } from '@/design-system/atoms/Image'
import { PictureName } from '@/design-system/atoms/PictureName'
import { useContentfulImage } from '@/design-system/hooks/useContentfulImage'
import type { GameImagesV2 } from '@/store/operations/games'
import { GameCardAnimation } from './GameCardAnimation'
import type { GameCardVariantName } from './gameCardSizes'
import { getThumbnail } from './getThumbnail'

type GameCardMediaProps = {
  images?: GameImagesV2 | null
  variant?: GameCardVariantName
  width: number
  height: number
  /** Takes the place of a missing picture, on cards that don't write the name beside it. */
  name?: string
}

/** The picture of a game, or its animation once that has loaded; as large as it is told to be from the start. */
export const GameCardMedia = memo(function GameCardMedia({ images, variant, width, height, name }: GameCardMediaProps) {
  const thumbnail = getThumbnail(images, variant)
  const uri = useContentfulImage(thumbnail?.imageSourcePath, { width, height })
  const animation = images?.riveAnimation?.imageSourcePath

  if (!uri && !animation && name) return <PictureName name={name} style={{ width, height }} />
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
