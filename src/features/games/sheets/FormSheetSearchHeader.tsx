import type { ComponentProps } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import type { EGameSortingType } from '@/base/enums'
import { withColon } from '@/base/format/withColon'
import { useOwnScreen } from '@/core/screens/useOwnScreen'
import { Button } from '@/design-system/atoms/Button'
import { Header } from '@/design-system/atoms/Header'
import { IconButton } from '@/design-system/atoms/IconButton'
import { Typography } from '@/design-system/atoms/Typography'
import { SearchBar } from '@/design-system/components/SearchBar'
import { IconSource } from '@/design-system/icons'
import { getSortingKey } from '@/features/games/search/getSortingKey'
import { DEFAULT_GAME_SORTING_TYPE_PARAMETER } from '@/features/games/search/searchGamesParams'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import { useTranslation } from '@/i18n/useTranslation'

type FormSheetSearchHeaderProps = ComponentProps<typeof SearchBar> & {
  /** Without it the list cannot be sorted. */
  onPressSorting?: () => void
  sortingType?: EGameSortingType
  totalGames?: number
  headerStyle?: StyleProp<ViewStyle>
}

/** The search of a form sheet, with the number of games found and their order. */
export function FormSheetSearchHeader({
  onPressSorting,
  sortingType = DEFAULT_GAME_SORTING_TYPE_PARAMETER,
  totalGames = 0,
  headerStyle,
  ...searchBar
}: FormSheetSearchHeaderProps) {
  const { t } = useTranslation()
  const { appLanguage } = useAppLanguage()
  const { close } = useOwnScreen()

  return (
    <Header presentation="formSheet" style={[styles.header, headerStyle]}>
      <View style={styles.row}>
        <IconButton source={IconSource.ArrowLeft} accessibilityLabel={t('common.goBackButton')} onPress={close} />
        <View style={styles.search}>
          <SearchBar autoCorrect={false} {...searchBar} />
        </View>
      </View>
      {(totalGames > 0 || onPressSorting) && (
        <View style={[styles.row, styles.facts]}>
          <Typography.Display6 numberOfLines={1} style={styles.total}>
            {totalGames > 0 &&
              `${withColon(t('games.search.totalDisplayedGamesTextTitle'), appLanguage)} ${totalGames}`}
          </Typography.Display6>
          {onPressSorting && (
            <Button
              mini
              type="tertiary"
              title={t(getSortingKey(sortingType))}
              iconRight={IconSource.ArrowsUpDown}
              onPress={onPressSorting}
            />
          )}
        </View>
      )}
    </Header>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  header: { flexDirection: 'column', alignItems: 'stretch', gap: gridSize(0.5), paddingTop: gridSize(2) },
  row: { flexDirection: 'row', alignItems: 'center', paddingRight: gridSize(2) },
  search: { flex: 1 },
  facts: { paddingLeft: gridSize(2), paddingRight: 0 },
  total: { flex: 1, fontWeight: 'bold' },
}))
