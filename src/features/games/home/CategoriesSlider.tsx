import { useNavigation } from '@react-navigation/native'
import { type CategoriesSliderFragment, useCategoriesParams } from '@/core/contentful'
import { CategoryImageCard } from '@/features/games/grids/CategoryImageCard'
import type { GameCategory } from '@/store/operations/games'
import { useCategories } from '../grids/useCategories'
import { ImageCardsSlider, SLIDER_READ } from './ImageCardsSlider'
import type { SliderProps } from './SliderProps'

const getKey = ({ code }: GameCategory) => code

export function CategoriesSlider({ config, style }: SliderProps<CategoriesSliderFragment>) {
  const navigation = useNavigation()
  const params = useCategoriesParams(config)
  const { categories } = useCategories(params, SLIDER_READ)
  const { name, variant } = config
  const showTitle = !!config.showCardTitle
  const filterLive = config.isLive ?? undefined

  return (
    <ImageCardsSlider
      config={config}
      items={categories}
      getKey={getKey}
      openAll={() => navigation.navigate('CategoriesGrid', { title: name ?? '', params, showTitle, variant })}
      renderCard={(category, look) => (
        <CategoryImageCard
          {...look}
          category={category}
          showTitle={showTitle}
          onPress={() => navigation.navigate('SearchGames', { filterLive, categories: [category.name] })}
        />
      )}
      style={style}
    />
  )
}
