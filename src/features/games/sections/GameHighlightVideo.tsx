import { useIsFocused } from '@react-navigation/native'
import { useVideoPlayer, type VideoPlayer } from 'expo-video'
import { useEffect, useEffectEvent, useState } from 'react'
import { StyleSheet } from 'react-native-unistyles'
import { FilmView } from '@/common/media/FilmView'
import { setUpFilm } from '@/common/media/setUpFilm'
import { useAppState } from '@/core/session/presence/useAppState'
import { IconButton } from '@/design-system/atoms/IconButton'
import { IconSource } from '@/design-system/icons'
import { useTranslation } from '@/i18n/useTranslation'
import { viaOrigin } from '@/platform/outside'

/** A film that repeats while its screen is in front; silent until the player asks for the sound. */
export function GameHighlightVideo({ address, onError }: { address: string; onError: () => void }) {
  const { t } = useTranslation()
  // Without a copy a phone would load the film anew for each repetition.
  const player = useVideoPlayer({ uri: viaOrigin(address), useCaching: true }, setUp)
  const [hasBegun, setHasBegun] = useState(false)
  const [isMuted, setIsMuted] = useState(true)
  const isFocused = useIsFocused()
  const isPlaying = useAppState() === 'active' && isFocused

  const tellFailure = useEffectEvent(onError)
  useEffect(() => {
    const subscription = player.addListener('statusChange', ({ status }) => status === 'error' && tellFailure())
    return () => subscription.remove()
  }, [player])

  useEffect(() => {
    if (isPlaying) player.play()
    else player.pause()
  }, [player, isPlaying])

  useEffect(() => mute(player, isMuted), [player, isMuted])

  return (
    <>
      <FilmView
        player={player}
        contentFit="cover"
        onFirstFrameRender={() => setHasBegun(true)}
        style={{ opacity: hasBegun ? 1 : 0 }}
      />
      {hasBegun && (
        <IconButton
          variant="neutral"
          source={isMuted ? IconSource.SpeakerSlashFill : IconSource.SpeakerHighFill}
          accessibilityLabel={t(isMuted ? 'games.gameHighlightUnmuteButton' : 'games.gameHighlightMuteButton')}
          onPress={() => setIsMuted(!isMuted)}
          style={styles.sound}
        />
      )}
    </>
  )
}

function setUp(player: VideoPlayer) {
  setUpFilm(player)
  player.loop = true
}

function mute(player: VideoPlayer, isMuted: boolean) {
  player.muted = isMuted
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  sound: { position: 'absolute', right: gridSize(), bottom: gridSize() },
}))
