import { ComingScreen } from '@/common/ComingScreen'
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
  SearchGamesFilterThemesWithTagsFormSheet: undefined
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
        <Stack.Screen name="SearchGamesFilterOverviewFormSheet" component={ComingScreen} />
        <Stack.Screen name="SearchGamesFilterCategoriesFormSheet" component={ComingScreen} />
        <Stack.Screen name="SearchGamesFilterProvidersFormSheet" component={ComingScreen} />
        <Stack.Screen name="SearchGamesFilterThemesFormSheet" component={ComingScreen} />
        <Stack.Screen name="SearchGamesFilterThemesWithTagsFormSheet" component={ComingScreen} />
      </Stack.Group>
    </Stack.Group>
  )
}
