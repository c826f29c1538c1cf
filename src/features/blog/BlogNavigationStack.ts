import { ownOnly } from '@/core/links/deepLinks'
import { createScreens } from '@/core/screens/createScreens'
import { LARGE_TITLE_OPTIONS } from '@/core/screens/screenOptions'
import { BlogDetailsScreen } from './BlogDetailsScreen'
import { BlogOverviewScreen } from './BlogOverviewScreen'

export type BlogRoutes = {
  BlogOverview: { variant?: string; languageCode?: string } | undefined
  BlogDetails: { blob?: string; id?: string; title?: string; variant?: string; languageCode?: string }
}

export const BlogNavigationStack = createScreens<BlogRoutes>({
  BlogOverview: {
    screen: () => BlogOverviewScreen,
    title: 'games.blog.header',
    options: LARGE_TITLE_OPTIONS,
    path: 'blogs',
  },
  BlogDetails: {
    screen: () => BlogDetailsScreen,
    options: ({ route }) => ({ title: route.params?.title ?? '' }),
    path: 'blogs/:blob',
    parse: { title: ownOnly },
  },
})
