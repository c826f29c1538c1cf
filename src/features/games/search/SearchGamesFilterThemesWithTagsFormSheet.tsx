import { mapRead } from '@/core/reading/mapRead'
import { useParams } from '@/core/screens/useParams'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import { useTranslation } from '@/i18n/useTranslation'
import { useGameThemes } from '../grids/useGameThemes'
import { FilterPickSheet } from './FilterPickSheet'
import { hasTag } from './getTagsWithRelevantThemeNames'
import { toGroupOption } from './toGroupOption'

/** The themes of one tag. All tags share one filter, as a theme can carry several. */
export function SearchGamesFilterThemesWithTagsFormSheet() {
  const { t } = useTranslation()
  const { appLanguage } = useAppLanguage()
  const selectedTag = useParams('SearchGamesFilterThemesWithTagsFormSheet')?.selectedTag?.trim()
  const themes = useGameThemes({ useTags: true }, { staleTime: 100_000 })
  return (
    <FilterPickSheet
      isShared
      title={t('games.search.filterThemesWithTagsTitle')}
      searchPlaceholder={selectedTag ? t('games.search.searchThemesWithTagsTitle', { selectedTag }) : ''}
      filter="themesWithTags"
      read={mapRead(themes, all =>
        all
          .filter(theme => theme.name && selectedTag && hasTag(theme, selectedTag))
          .map(theme => toGroupOption(theme, appLanguage)),
      )}
    />
  )
}
