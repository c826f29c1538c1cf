import { mapRead } from '@/core/reading/mapRead'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import { useTranslation } from '@/i18n/useTranslation'
import { useGameThemes } from '../grids/useGameThemes'
import { FilterPickSheet } from './FilterPickSheet'
import { toGroupOption } from './toGroupOption'

export function SearchGamesFilterThemesFormSheet() {
  const { t } = useTranslation()
  const { appLanguage } = useAppLanguage()
  const themes = useGameThemes({}, { staleTime: 100_000 })
  return (
    <FilterPickSheet
      title={t('games.search.filterThemesTitle')}
      searchPlaceholder={t('games.search.searchThemesTitle')}
      filter="themes"
      read={mapRead(themes, all => all.map(theme => toGroupOption(theme, appLanguage)))}
    />
  )
}
