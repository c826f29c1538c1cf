import { useNavigation } from '@react-navigation/native'
import { capitalize } from '@/base/format/capitalize'
import { brand } from '@/brands/brand'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import { useTranslation } from '@/i18n/useTranslation'
import type { GameCategory } from '@/store/operations/games'
import { useCategories } from '../grids/useCategories'
import { useGameStudios } from '../grids/useGameStudios'
import { FilterByRow } from './FilterByRow'
import { getGroupTitle } from './getGroupTitle'
import { getTagsWithRelevantThemeNames } from './getTagsWithRelevantThemeNames'
import type { SearchGamesParams } from './searchGamesParams'
import { useTaggedThemes } from './useTaggedThemes'

const hasThemes = brand.hasGameThemes
const options = { staleTime: 1_000_000 }

/** The filters that are chosen by name. A name is shown as it is until a list with its title has been read. */
export function FilterByRows({ categories = [], studios = [], themes = [], themesWithTags }: SearchGamesParams) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { appLanguage } = useAppLanguage()
  const { data: allCategories = [] } = useCategories({}, options)
  const { data: allStudios = [] } = useGameStudios({}, options)
  const { data: allThemes = [] } = useTaggedThemes()

  const getTitles = (names: string[], groups: GameCategory[]) =>
    names.map(name => {
      const group = groups.find(each => each.name === name)
      return group ? getGroupTitle(group, appLanguage) : name
    })

  return (
    <>
      <FilterByRow
        title={t('games.search.categoriesListItemTitle')}
        chosen={getTitles(categories, allCategories)}
        onPress={() => navigation.navigate('SearchGamesFilterCategoriesFormSheet')}
      />
      <FilterByRow
        title={t('games.search.providersListItemTitle')}
        chosen={studios.map(urlName => allStudios.find(studio => studio.urlName === urlName)?.name || urlName)}
        onPress={() => navigation.navigate('SearchGamesFilterProvidersFormSheet')}
      />
      {hasThemes && (
        <FilterByRow
          title={t('games.search.themesListItemTitle')}
          chosen={getTitles(themes, allThemes)}
          onPress={() => navigation.navigate('SearchGamesFilterThemesFormSheet')}
        />
      )}
      {hasThemes &&
        getTagsWithRelevantThemeNames(allThemes, appLanguage, themesWithTags).map(({ tag, themeTitles }) => (
          <FilterByRow
            key={tag}
            title={capitalize(tag)}
            chosen={themeTitles}
            onPress={() => navigation.navigate('SearchGamesFilterThemesWithTagsFormSheet', { selectedTag: tag })}
          />
        ))}
    </>
  )
}
