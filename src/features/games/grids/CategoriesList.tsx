import { useNavigation } from '@react-navigation/native'
import { useConfiguration } from '@/core/contentful'
import type { GameCategory, GetGameGroupsParams } from '@/store/operations/games'
import { CategoryImageCard } from './CategoryImageCard'
import { getSearchText } from './getSearchText'
import { ImageCardList } from './ImageCardList'
import { useCategories } from './useCategories'

type CategoriesListProps = {
  params?: GetGameGroupsParams
  variant?: string | null
  showTitle?: boolean
  isEmbedded?: boolean
}

const getKey = ({ code }: GameCategory) => code

export function CategoriesList({ params = {}, variant, showTitle, isEmbedded }: CategoriesListProps) {
  const navigation = useNavigation()
  const { data: configuration } = useConfiguration()
  const read = useCategories(params)
  const filterLive = params.isLive ?? undefined

  return (
    <ImageCardList
      kind="categories"
      read={read}
      variant={variant ?? configuration?.categoriesCardsVariant}
      isEmbedded={isEmbedded}
      getKey={getKey}
      getSearchText={getSearchText}
      renderCard={(category, look) => (
        <CategoryImageCard
          {...look}
          category={category}
          showTitle={showTitle}
          onPress={() => navigation.navigate('SearchGames', { filterLive, categories: [category.name] })}
        />
      )}
    />
  )
}
