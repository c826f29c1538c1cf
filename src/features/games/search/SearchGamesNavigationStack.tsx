import type { StackProps } from '@/core/screens/AppStack'
import { FORM_SHEET_SCREEN_OPTIONS, HALF_AND_FULL } from '@/core/screens/sheetOptions'
import { translate } from '@/i18n/useTranslation'
import type { SearchGamesParams } from './searchGamesParams'

export type SearchGamesRoutes = {
  SearchGames: (SearchGamesParams & { languageCode?: string }) | undefined
  SearchGamesFilterOverviewFormSheet: undefined
  SearchGamesFilterCategoriesFormSheet: undefined
  SearchGamesFilterProvidersFormSheet: undefined
  SearchGamesFilterThemesFormSheet: undefined
  SearchGamesFilterThemesWithTagsFormSheet: { selectedTag: string }
}

/** The search. Its filter sheets lie above it in the same stack, where they find its parameters. */
export function SearchGamesNavigationStack({ Stack }: StackProps) {
  'use no memo'
  return (
    <Stack.Group>
      <Stack.Screen
        name="SearchGames"
        getComponent={() => require('./SearchGamesScreen').SearchGamesScreen}
        options={{ title: translate('games.search.screenTitle'), headerShown: false }}
      />
      <Stack.Group screenOptions={{ ...FORM_SHEET_SCREEN_OPTIONS, sheetAllowedDetents: HALF_AND_FULL }}>
        <Stack.Screen
          name="SearchGamesFilterOverviewFormSheet"
          getComponent={() => require('./SearchGamesFilterOverviewFormSheet').SearchGamesFilterOverviewFormSheet}
        />
        <Stack.Screen
          name="SearchGamesFilterCategoriesFormSheet"
          getComponent={() => require('./SearchGamesFilterCategoriesFormSheet').SearchGamesFilterCategoriesFormSheet}
        />
        <Stack.Screen
          name="SearchGamesFilterProvidersFormSheet"
          getComponent={() => require('./SearchGamesFilterProvidersFormSheet').SearchGamesFilterProvidersFormSheet}
        />
        <Stack.Screen
          name="SearchGamesFilterThemesFormSheet"
          getComponent={() => require('./SearchGamesFilterThemesFormSheet').SearchGamesFilterThemesFormSheet}
        />
        <Stack.Screen
          name="SearchGamesFilterThemesWithTagsFormSheet"
          getComponent={() =>
            require('./SearchGamesFilterThemesWithTagsFormSheet').SearchGamesFilterThemesWithTagsFormSheet
          }
        />
      </Stack.Group>
    </Stack.Group>
  )
}
