import type { ComponentType } from 'react'
import { BlogSlider } from '@/features/blog/BlogSlider'
import { AltenarSlider } from '@/features/games/sections/AltenarSlider'
import { GameHighlightSection } from '@/features/games/sections/GameHighlightSection'
import { RecentWinsSlider, TopWinsSlider } from '@/features/games/wins/WinsSliders'
import { TournamentsSlider } from '@/features/tournaments/cards/TournamentsSlider'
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
  RecentWinsSlider,
  TopWinsSlider,
  BlogSlider,
  TournamentsSlider,
  GameHighlightSection,
  AltenarSlider,
}

export const getSliderComponent = ({ __typename }: SliderConfig) =>
  components[__typename] as ComponentType<SliderProps> | undefined
