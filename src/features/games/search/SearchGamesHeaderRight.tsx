import type { ColorValue } from 'react-native'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { Badge } from '@/design-system/atoms/Badge'
import { IconButton } from '@/design-system/atoms/IconButton'
import { IconSource } from '@/design-system/icons'
import { useTranslation } from '@/i18n/useTranslation'
import type { EGameSortingType } from '@/store'
import { getSortingKey } from './getSortingKey'
import { useSearchGamesFilters } from './useSearchGamesFilters'

export type SearchGamesHeaderRightProps = {
  sortingType: EGameSortingType
  onPressSorting: () => void
  onPressFilter: () => void
  tintColor?: ColorValue
}

export function SearchGamesHeaderRight({
  sortingType,
  onPressSorting,
  onPressFilter,
  tintColor,
}: SearchGamesHeaderRightProps) {
  const { t } = useTranslation()
  const { amountOfFilters } = useSearchGamesFilters()

  return (
    <View style={styles.buttons}>
      <IconButton
        source={IconSource.ArrowsUpDown}
        color={tintColor}
        accessibilityLabel={t(getSortingKey(sortingType))}
        testID="SearchGamesSortingButton"
        onPress={onPressSorting}
      />
      <IconButton
        source={IconSource.Filter}
        color={tintColor}
        accessibilityLabel={[t('games.search.filterOverviewTitle'), amountOfFilters].filter(Boolean).join(', ')}
        testID="SearchGamesFilterButton"
        onPress={onPressFilter}
      >
        {amountOfFilters > 0 && (
          <Badge label={amountOfFilters > 9 ? '9+' : String(amountOfFilters)} containerStyle={styles.badge} />
        )}
      </IconButton>
    </View>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  buttons: { flexDirection: 'row' },
  badge: { position: 'absolute', top: 2, right: 2, width: 'auto', minWidth: gridSize(2), paddingHorizontal: 2 },
}))
