import { useIsFocused } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { View } from 'react-native'
import { useReducedMotion } from 'react-native-reanimated'
import { StyleSheet } from 'react-native-unistyles'
import { useContentfulLink } from '@/common/content/useContentfulLink'
import { pauseRive, playRive } from '@/common/media/rive'
import type { ContentfulBanner } from '@/core/contentful/useContentfulBanners'
import { Image, type ImageProps } from '@/design-system/atoms/Image'
import { Pressable } from '@/design-system/atoms/Pressable'
import { RiveView } from '@/platform/RiveView'
import type { RiveHandle } from '@/platform/RiveView.types'
import { isPhoneWidth } from './bannerSizes'
import { BannerVideo } from './BannerVideo'

type BannerProps = ContentfulBanner &
  Omit<ImageProps, 'source'> & {
    windowWidth: number
    /** Whether it is the one in sight; only that one moves. */
    selected: boolean
    repeat?: boolean
  }

/** An animation, a film or a picture of the CMS that leads somewhere. */
export function Banner({
  selected,
  repeat = false,
  windowWidth,
  image,
  mobileImage,
  video,
  rive,
  link,
  label,
  ...picture
}: BannerProps) {
  const openLink = useContentfulLink()
  const isPlaying = useIsFocused() && selected
  const playbackId = useReducedMotion() ? undefined : video?.playbackId
  const [animation, setAnimation] = useState<RiveHandle>()
  const isStill = !playbackId && isPhoneWidth(windowWidth)

  useEffect(() => {
    void animation?.reset?.().catch(() => {})
    if (isPlaying) playRive(animation)
    else pauseRive(animation)
  }, [animation, isPlaying])

  const content = (
    <>
      {/* The picture stays under a film that has not started or does not load. */}
      <Image {...picture} source={{ uri: isStill ? mobileImage : image }} />
      {playbackId && !animation && <BannerVideo playbackId={playbackId} isPlaying={isPlaying} repeat={repeat} />}
      {rive && (
        <RiveView source={rive} fit="layout" autoPlay={false} onChange={setAnimation} style={styles.animation} />
      )}
    </>
  )
  if (!link) {
    return (
      <View accessible role="img" aria-label={label ?? undefined}>
        {content}
      </View>
    )
  }
  return (
    <Pressable
      role="link"
      accessibilityLabel={link.page?.label ?? link.blogItem?.title ?? label ?? undefined}
      onPress={() => openLink(link)}
    >
      {content}
    </Pressable>
  )
}

const styles = StyleSheet.create({ animation: { position: 'absolute', inset: 0, pointerEvents: 'none' } })
