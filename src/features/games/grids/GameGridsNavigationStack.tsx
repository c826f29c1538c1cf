import { translate } from '@/i18n/useTranslation'
import type { AppStack } from '@/core/screens/AppStack'

/** The lobby opens these inside its tab, a link above the tabs. */
export function GameGridsNavigationStack({ Stack }: { Stack: AppStack }) {
  'use no memo'
  return (
    <Stack.Group key="gameGrids">
      <Stack.Screen
        name="ProvidersGrid"
        getComponent={() => require('./ProvidersGridScreen').ProvidersGridScreen}
        options={({ route }) => ({ title: route.params?.title ?? translate('games.providers.header') })}
      />
      <Stack.Screen
        name="CategoriesGrid"
        getComponent={() => require('./CategoriesGridScreen').CategoriesGridScreen}
        options={({ route }) => ({ title: route.params?.title ?? translate('games.categories.header') })}
      />
      <Stack.Screen
        name="ThemesGrid"
        getComponent={() => require('./ThemesGridScreen').ThemesGridScreen}
        options={({ route }) => ({ title: route.params?.title ?? translate('games.themes.header') })}
      />
    </Stack.Group>
  )
}
