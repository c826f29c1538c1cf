import { useNavigation } from '@react-navigation/native'
import { CLEARED_FILTERS, countFilters } from './searchGamesParams'
import { useSearchGamesParams } from './useSearchGamesParams'

/** The filters of the search and their number; a change shows in the results at once. */
export function useSearchGamesFilters() {
  const navigation = useNavigation()
  const [params, setParams] = useSearchGamesParams(navigation.dispatch)
  return { params, amountOfFilters: countFilters(params), setParams, clearFilters: () => setParams(CLEARED_FILTERS) }
}
