import { useState } from 'react'
import { useWindowDimensions, View } from 'react-native'
import { useReducedMotion } from 'react-native-reanimated'
import { StyleSheet } from 'react-native-unistyles'
import { isPhoneWidth } from '@/common/banners/bannerSizes'
import { Image } from '@/design-system/atoms/Image'
import { useContentfulImage } from '@/design-system/hooks/useContentfulImage'
import { MEDIA_ASPECT_RATIO, MEDIA_WIDTH_TABLET } from './gameHighlightLayout'
import { GameHighlightVideo } from './GameHighlightVideo'

type GameHighlightMediaProps = { thumbnailUrl?: string | null; thumbHash?: string | null; videoUrl?: string | null }

/** A picture, and over it the film as soon as that has begun. */
export function GameHighlightMedia({ thumbnailUrl, thumbHash, videoUrl }: GameHighlightMediaProps) {
  const { width } = useWindowDimensions()
  const isStill = useReducedMotion()
  const [hasFailed, setHasFailed] = useState(false)
  const uri = useContentfulImage(thumbnailUrl, { width })
  return (
    <View style={[styles.media, !isPhoneWidth(width) && styles.beside]}>
      {!!uri && <Image source={{ uri }} thumbHash={thumbHash} width={width} height={0} style={styles.picture} />}
      {!!videoUrl && !isStill && !hasFailed && (
        <GameHighlightVideo key={videoUrl} address={videoUrl} onError={() => setHasFailed(true)} />
      )}
    </View>
  )
}

const styles = StyleSheet.create(({ color, radius }) => ({
  media: {
    width: '100%',
    aspectRatio: MEDIA_ASPECT_RATIO,
    overflow: 'hidden',
    borderRadius: radius.xl,
    backgroundColor: color.surface.secondary,
  },
  beside: { width: MEDIA_WIDTH_TABLET },
  picture: { width: '100%', height: '100%' },
}))
