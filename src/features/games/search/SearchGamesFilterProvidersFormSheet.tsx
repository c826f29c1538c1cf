import { mapRead } from '@/core/reading/mapRead'
import { useTranslation } from '@/i18n/useTranslation'
import { useGameStudios } from '../grids/useGameStudios'
import { FilterPickSheet } from './FilterPickSheet'

export function SearchGamesFilterProvidersFormSheet() {
  const { t } = useTranslation()
  const studios = useGameStudios({}, { staleTime: 100_000 })
  return (
    <FilterPickSheet
      title={t('games.search.filterProvidersTitle')}
      searchPlaceholder={t('games.search.searchProvidersTitle')}
      filter="studios"
      read={mapRead(studios, all =>
        all.map(({ urlName = '', name = '' }) => ({ value: urlName, title: name, searchText: name })),
      )}
    />
  )
}
