import { translate } from '@/i18n/useTranslation'
import type { AppStack } from '@/core/screens/AppStack'

/** The search. Its filter sheets lie above it in the same stack, where they find its parameters. */
export function SearchGamesNavigationStack({ Stack }: { Stack: AppStack }) {
  'use no memo'
  return (
    <Stack.Group key="SearchGames">
      <Stack.Screen
        name="SearchGames"
        getComponent={() => require('./SearchGamesScreen').SearchGamesScreen}
        options={{ title: translate('games.search.screenTitle'), headerShown: false }}
      />
    </Stack.Group>
  )
}
