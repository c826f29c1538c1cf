import { useNavigation } from '@react-navigation/native'
import { type ThemesSliderFragment, useThemesParams } from '@/core/contentful'
import { ThemeImageCard } from '@/features/games/grids/ThemeImageCard'
import type { GameTheme } from '@/store/operations/games'
import { useGameThemes } from '../grids/useGameThemes'
import { ImageCardsSlider, SLIDER_READ } from './ImageCardsSlider'
import type { SliderProps } from './SliderProps'

const getKey = ({ code }: GameTheme) => code

export function ThemesSlider({ config, style }: SliderProps<ThemesSliderFragment>) {
  const navigation = useNavigation()
  const params = useThemesParams(config)
  const { themes } = useGameThemes(params, SLIDER_READ)
  const { name, variant } = config
  const showTitle = !!config.showCardTitle

  return (
    <ImageCardsSlider
      config={config}
      items={themes}
      getKey={getKey}
      openAll={() => navigation.navigate('ThemesGrid', { title: name ?? '', params, showTitle, variant })}
      renderCard={(theme, look) => <ThemeImageCard {...look} theme={theme} showTitle={showTitle} />}
      style={style}
    />
  )
}
