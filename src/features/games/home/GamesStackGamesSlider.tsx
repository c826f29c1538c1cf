import { useNavigation } from '@react-navigation/native'
import { type GamesSliderFragment, useGamesParams } from '@/core/contentful'
import { GamesSlider } from '@/features/games/sliders/GamesSlider'
import type { SliderProps } from './SliderProps'

/** A row of games that leads to all of its kind. */
export function GamesStackGamesSlider({ config, style }: SliderProps<GamesSliderFragment>) {
  const navigation = useNavigation()
  const params = useGamesParams(config)
  return (
    <GamesSlider
      config={config}
      params={params}
      onPress={() => navigation.navigate('SearchGames', params)}
      style={style}
    />
  )
}
