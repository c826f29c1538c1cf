import { flag, ownOnly } from '@/core/links/deepLinks'
import { createScreens } from '@/core/screens/createScreens'
import { translate } from '@/i18n/useTranslation'
import { CategoriesGridScreen } from './CategoriesGridScreen'
import { ProvidersGridScreen } from './ProvidersGridScreen'
import { RecentGamesGridScreen } from './RecentGamesGridScreen'
import { ThemesGridScreen } from './ThemesGridScreen'

type GridParams = {
  title?: string
  params?: object
  variant?: string | null
  showTitle?: boolean
  /** Only set by links, which can't carry `params`. */
  isLive?: boolean
}

export type GameGridsRoutes = {
  ProvidersGrid: GridParams | undefined
  CategoriesGrid: GridParams | undefined
  ThemesGrid: GridParams | undefined
  RecentGamesGrid: { title: string; params?: object; variant?: string | null }
}

/** The lobby opens these inside its tab, a link above the tabs. */
export const GameGridsNavigationStack = createScreens<GameGridsRoutes>({
  ProvidersGrid: {
    screen: () => ProvidersGridScreen,
    options: ({ route }) => ({ title: route.params?.title ?? translate('games.providers.header') }),
    path: 'providers',
    parse: { title: ownOnly, isLive: flag },
  },
  CategoriesGrid: {
    screen: () => CategoriesGridScreen,
    options: ({ route }) => ({ title: route.params?.title ?? translate('games.categories.header') }),
    path: 'categories',
    parse: { title: ownOnly, isLive: flag },
  },
  ThemesGrid: {
    screen: () => ThemesGridScreen,
    options: ({ route }) => ({ title: route.params?.title ?? translate('games.themes.header') }),
    path: 'themes',
    parse: { title: ownOnly, isLive: flag },
  },
  RecentGamesGrid: { screen: () => RecentGamesGridScreen, options: ({ route }) => ({ title: route.params.title }) },
})
