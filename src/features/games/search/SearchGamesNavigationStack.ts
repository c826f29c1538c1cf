import { flag, idList, positive } from '@/core/links/deepLinks'
import { createScreens } from '@/core/screens/createScreens'
import { HALF_SHEET_OPTIONS } from '@/core/screens/sheetOptions'
import { SearchGamesFilterCategoriesFormSheet } from './SearchGamesFilterCategoriesFormSheet'
import { SearchGamesFilterOverviewFormSheet } from './SearchGamesFilterOverviewFormSheet'
import { SearchGamesFilterProvidersFormSheet } from './SearchGamesFilterProvidersFormSheet'
import { SearchGamesFilterThemesFormSheet } from './SearchGamesFilterThemesFormSheet'
import { SearchGamesFilterThemesWithTagsFormSheet } from './SearchGamesFilterThemesWithTagsFormSheet'
import type { SearchGamesParams } from './searchGamesParams'
import { SearchGamesScreen } from './SearchGamesScreen'

export type SearchGamesRoutes = {
  SearchGames: (SearchGamesParams & { languageCode?: string }) | undefined
  SearchGamesFilterOverviewFormSheet: undefined
  SearchGamesFilterCategoriesFormSheet: undefined
  SearchGamesFilterProvidersFormSheet: undefined
  SearchGamesFilterThemesFormSheet: undefined
  SearchGamesFilterThemesWithTagsFormSheet: { selectedTag: string }
}

const sortings = ['ReleaseDate', 'Alphabetical', 'Popularity', 'ListOrder']

/** The search. Its filter sheets lie above it in the same stack, where they find its parameters. */
export const SearchGamesNavigationStack = createScreens<SearchGamesRoutes>({
  SearchGames: {
    screen: () => SearchGamesScreen,
    title: 'games.search.screenTitle',
    options: { headerShown: false },
    path: 's',
    // The names of categories, studios and themes may contain the hyphens that separate them: the search tells them apart.
    parse: {
      gameIds: idList,
      volatility: idList,
      filterFeatured: flag,
      filterNew: flag,
      filterPopular: flag,
      filterLive: flag,
      filterHasJackpot: flag,
      filterExclusive: flag,
      autoFocus: flag,
      betAmountMin: positive,
      betAmountMax: positive,
      maxMultiplier: positive,
      sorting: text => (sortings.includes(text) ? text : undefined),
    },
  },
  SearchGamesFilterOverviewFormSheet: { screen: () => SearchGamesFilterOverviewFormSheet, options: HALF_SHEET_OPTIONS },
  SearchGamesFilterCategoriesFormSheet: {
    screen: () => SearchGamesFilterCategoriesFormSheet,
    options: HALF_SHEET_OPTIONS,
  },
  SearchGamesFilterProvidersFormSheet: {
    screen: () => SearchGamesFilterProvidersFormSheet,
    options: HALF_SHEET_OPTIONS,
  },
  SearchGamesFilterThemesFormSheet: { screen: () => SearchGamesFilterThemesFormSheet, options: HALF_SHEET_OPTIONS },
  SearchGamesFilterThemesWithTagsFormSheet: {
    screen: () => SearchGamesFilterThemesWithTagsFormSheet,
    options: HALF_SHEET_OPTIONS,
  },
})
