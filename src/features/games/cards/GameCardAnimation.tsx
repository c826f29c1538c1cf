import { useIsFocused } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { StyleSheet } from 'react-native-unistyles'
import { pauseRive, playRive } from '@/common/media/rive'
import { RiveView } from '@/platform/RiveView'
import type { RiveHandle } from '@/platform/RiveView.types'

/** Lies over the picture, which shows until the file is there, and moves only on the screen in front. */
export function GameCardAnimation({ source }: { source: string }) {
  const isFocused = useIsFocused()
  const [animation, setAnimation] = useState<RiveHandle>()

  useEffect(() => {
    if (!isFocused) return
    playRive(animation)
    return () => pauseRive(animation)
  }, [animation, isFocused])

  return (
    <RiveView
      source={source}
      fit="cover"
      autoPlay={false}
      onChange={setAnimation}
      style={[styles.animation, animation && styles.loaded]}
    />
  )
}

const styles = StyleSheet.create(({ placeholder }) => ({
  animation: { position: 'absolute', inset: 0, pointerEvents: 'none' },
  loaded: { backgroundColor: placeholder },
}))
