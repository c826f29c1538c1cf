import { mapRead } from '@/core/reading/mapRead'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import { useTranslation } from '@/i18n/useTranslation'
import { useCategories } from '../grids/useCategories'
import { FilterPickSheet } from './FilterPickSheet'
import { toGroupOption } from './toGroupOption'

export function SearchGamesFilterCategoriesFormSheet() {
  const { t } = useTranslation()
  const { appLanguage } = useAppLanguage()
  const categories = useCategories({}, { staleTime: 100_000 })
  return (
    <FilterPickSheet
      title={t('games.search.filterCategoriesTitle')}
      searchPlaceholder={t('games.search.searchCategoriesTitle')}
      filter="categories"
      read={mapRead(categories, all =>
        all.map(category => ({ ...toGroupOption(category, appLanguage), isFixed: !category.code })),
      )}
    />
  )
}
