import { useNavigation } from '@react-navigation/native'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { useSearchString } from '@/common/reads/useSearchString'
import { AllGamesDisplay } from './AllGamesDisplay'
import { RecentGamesDisplay } from './RecentGamesDisplay'
import { SearchGamesHeader } from './SearchGamesHeader'
import { DEFAULT_GAME_SORTING_TYPE_PARAMETER, hasSearchParams } from './searchGamesParams'
import { useSearchGamesParams } from './useSearchGamesParams'
import { TYPED, useSearchText } from './useSearchText'
import { useSortingPicker } from './useSortingPicker'
import { useTaggedThemes } from './useTaggedThemes'

/** Finds games by text and filters; offers something to explore until there is anything to search by. */
export function SearchGamesScreen() {
  const navigation = useNavigation()
  const [params, setParams, isPending] = useSearchGamesParams(navigation.dispatch)
  const [text, setText] = useSearchText(params?.searchString, () => setParams({ searchString: TYPED }))
  const { searchString, ...typing } = useSearchString(text)
  const isDeferred = isPending || typing.isDeferred
  const sortingType = params?.sorting || DEFAULT_GAME_SORTING_TYPE_PARAMETER

  const openSorting = useSortingPicker(sortingType, sorting => setParams({ sorting }))
  // Read ahead: among the open filters their rows would push away the ones below.
  useTaggedThemes()

  return (
    <View style={styles.screen}>
      <SearchGamesHeader
        text={text}
        onChangeText={setText}
        autoFocus={params?.autoFocus}
        sortingType={sortingType}
        onPressSorting={openSorting}
        onPressFilter={() => navigation.navigate('SearchGamesFilterOverviewFormSheet')}
      />
      {text.trim() || hasSearchParams(params) ? (
        <AllGamesDisplay searchString={searchString} isDeferred={isDeferred} />
      ) : (
        <RecentGamesDisplay isDeferred={isDeferred} />
      )}
    </View>
  )
}

const styles = StyleSheet.create(({ color }) => ({ screen: { flex: 1, backgroundColor: color.surface.root } }))
