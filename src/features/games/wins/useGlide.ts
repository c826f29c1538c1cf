import { useEffect } from 'react'
import type Animated from 'react-native-reanimated'
import { scrollTo, useAnimatedRef, useFrameCallback, useScrollOffset, useSharedValue } from 'react-native-reanimated'

const GLIDE_MS_PER_CARD = 8000

type Glide = {
  isGliding: boolean
  /** The distance after which the same cards follow again. */
  groupWidth: number
  cardsPerGroup: number
}

/** Scrolls a row on by itself, around and around. Each frame is worked out on the display's own thread. */
export function useGlide({ isGliding, groupWidth, cardsPerGroup }: Glide) {
  const scrollView = useAnimatedRef<Animated.ScrollView>()
  const scrolled = useScrollOffset(scrollView)
  // The row itself stops only at whole pixels.
  const position = useSharedValue(0)

  const frames = useFrameCallback(({ timeSincePreviousFrame: elapsedMs }) => {
    // The first frame begins where the player has left the row.
    if (elapsedMs === null) return position.set(scrolled.get())
    const step = (elapsedMs / GLIDE_MS_PER_CARD) * (groupWidth / cardsPerGroup)
    position.set((position.get() + step) % groupWidth)
    scrollTo(scrollView, position.get(), 0, false)
  }, false)

  useEffect(() => {
    frames.setActive(isGliding)
    return () => frames.setActive(false)
  }, [frames, isGliding])

  return scrollView
}
