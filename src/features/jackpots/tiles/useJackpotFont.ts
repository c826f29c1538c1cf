import { useFonts } from 'expo-font'

const bebasNeue = { fontFamily: 'Bebas Neue', fontWeight: '400', letterSpacing: 0 } as const

/** The letters of the jackpots. They load with the first one, and the app's own stand in until then. */
export function useJackpotFont() {
  const [isLoaded] = useFonts({ [bebasNeue.fontFamily]: require('./BebasNeue.ttf') })
  return isLoaded && bebasNeue
}
