import type { VideoPlayer } from 'expo-video'

/** For films that begin by themselves: nobody may hear them, or even look at them. */
export function setUpFilm(player: VideoPlayer) {
  player.muted = true
  // Music of another app plays on.
  player.audioMixingMode = 'mixWithOthers'
  // By default a phone never turns its screen off while a film is in view, not even after the end.
  player.keepScreenOnWhilePlaying = false
}
