import { useEventListener } from 'expo'
import { useVideoPlayer, VideoView } from 'expo-video'
import { useState } from 'react'
import { StyleSheet } from 'react-native-unistyles'
import { viaOrigin } from '@/platform/outside'

/** A film that the reader starts. It takes its own proportions once they are known. */
export function AssetVideo({ url, aspectRatio }: { url: string; aspectRatio: number }) {
  const player = useVideoPlayer(viaOrigin(url))
  const [ownRatio, setOwnRatio] = useState<number>()

  useEventListener(player, 'sourceLoad', ({ availableVideoTracks: [track] }) => {
    if (track?.size.width && track.size.height) setOwnRatio(track.size.width / track.size.height)
  })

  return <VideoView player={player} style={[styles.video, { aspectRatio: ownRatio ?? aspectRatio }]} />
}

const styles = StyleSheet.create(({ color, radius }) => ({
  video: { width: '100%', overflow: 'hidden', borderRadius: radius.md, backgroundColor: color['dark-constant'] },
}))
