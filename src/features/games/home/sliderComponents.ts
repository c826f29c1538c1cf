import type { ComponentType } from 'react'
import { CategoriesSlider } from './CategoriesSlider'
import { GamesStackGamesSlider } from './GamesStackGamesSlider'
import { ProvidersSlider } from './ProvidersSlider'
import { Section } from './Section'
import type { SliderConfig, SliderProps } from './SliderProps'
import { ThemesSlider } from './ThemesSlider'

/** What draws each kind of entry. A kind that is not listed takes no room. */
const components: { [Config in SliderConfig as Config['__typename']]?: ComponentType<SliderProps<Config>> } = {
  GamesSlider: GamesStackGamesSlider,
  ProvidersSlider,
  CategoriesSlider,
  ThemesSlider,
  Section,
}

export const getSliderComponent = ({ __typename }: SliderConfig) =>
  components[__typename] as ComponentType<SliderProps> | undefined
