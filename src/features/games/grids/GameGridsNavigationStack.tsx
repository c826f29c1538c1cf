import type { StackProps } from '@/core/screens/AppStack'
import { translate } from '@/i18n/useTranslation'

type GridParams = {
  title?: string
  params?: object
  variant?: string | null
  showTitle?: boolean
  /** Of links, which know no `params`. */
  isLive?: boolean
}

export type GameGridsRoutes = {
  ProvidersGrid: GridParams | undefined
  CategoriesGrid: GridParams | undefined
  ThemesGrid: GridParams | undefined
  RecentGamesGrid: { title: string; params?: object; variant?: string | null }
}

/** The lobby opens these inside its tab, a link above the tabs. */
export function GameGridsNavigationStack({ Stack }: StackProps) {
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
      <Stack.Screen
        name="RecentGamesGrid"
        getComponent={() => require('./RecentGamesGridScreen').RecentGamesGridScreen}
        options={({ route }) => ({ title: route.params.title })}
      />
    </Stack.Group>
  )
}
