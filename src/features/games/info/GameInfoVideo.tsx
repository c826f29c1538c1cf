import { useVideoPlayer, type VideoPlayer } from 'expo-video'
import { useEffect } from 'react'
import { FilmView } from '@/common/media/FilmView'
import { setUpFilm } from '@/common/media/setUpFilm'
import { viaOrigin } from '@/platform/outside'

/** A silent film that begins again at its end. */
export function GameInfoVideo({ address }: { address: string }) {
  const player = useVideoPlayer(viaOrigin(address), setUp)
  // The browser ignores a start during the set-up.
  useEffect(() => player.play(), [player])

  return <FilmView player={player} contentFit="cover" />
}

function setUp(player: VideoPlayer) {
  setUpFilm(player)
  player.loop = true
}
