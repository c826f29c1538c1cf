import { useVideoPlayer, type VideoPlayer } from 'expo-video'
import { useEffect } from 'react'
import { config } from '@/brands/config'
import { FilmView } from '@/common/media/FilmView'
import { setUpFilm } from '@/common/media/setUpFilm'
import { viaOrigin } from '@/platform/outside'

type BannerVideoProps = { playbackId: string; isPlaying: boolean; repeat: boolean }

/** A silent film without controls, from its beginning each time it comes on. */
export function BannerVideo({ playbackId, isPlaying, repeat }: BannerVideoProps) {
  const address = `https://${config.CONTENTFUL_VIDEOS_HOST}/${encodeURIComponent(playbackId)}.m3u8`
  const player = useVideoPlayer({ uri: viaOrigin(address), contentType: 'hls' }, setUpFilm)

  useEffect(() => setRepeat(player, repeat), [player, repeat])
  useEffect(() => {
    rewind(player)
    if (isPlaying) player.play()
    else player.pause()
  }, [player, isPlaying])

  return <FilmView player={player} contentFit="contain" />
}

function rewind(player: VideoPlayer) {
  player.currentTime = 0
}

function setRepeat(player: VideoPlayer, repeat: boolean) {
  player.loop = repeat
}
