import type { NoParams } from '@/core/screens/AppStack'
import { createScreens } from '@/core/screens/createScreens'
import { HelpArticleScreen } from './HelpArticleScreen'
import { HelpCategoryScreen } from './HelpCategoryScreen'
import { HelpOverviewScreen } from './HelpOverviewScreen'

export type HelpRoutes = {
  HelpOverview: NoParams
  HelpCategory: { path: string; languageCode?: string }
  HelpArticle: { articleId: string; title?: string }
}

export const HelpNavigationStack = createScreens<HelpRoutes>({
  HelpOverview: { screen: () => HelpOverviewScreen, title: 'help.overview.screenTitle', path: 'help' },
  HelpCategory: { screen: () => HelpCategoryScreen, path: 'help/:path', parse: { path: segment => `help/${segment}` } },
  HelpArticle: { screen: () => HelpArticleScreen, options: ({ route }) => ({ title: route.params.title }) },
})
