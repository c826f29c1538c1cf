import type { CarouselPanGesture } from 'react-native-reanimated-carousel'

/** Sideways drags move the carousel; all others scroll the page. */
export function configurePan(gesture: CarouselPanGesture) {
  gesture.activeOffsetX([-5, 5])
  gesture.config.touchAction = 'pan-y'
}
