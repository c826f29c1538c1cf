import type { NativeStackNavigationOptions } from '@react-navigation/native-stack'
import type { NoParams, StackProps } from '@/core/screens/AppStack'

export type HelpRoutes = {
  HelpOverview: NoParams
  HelpCategory: { path: string; languageCode?: string }
  HelpArticle: { articleId: string; title?: string }
}

type HelpNavigationStackProps = StackProps & {
  /** Of the overview: its title, or the header with logo and balance. */
  options?: NativeStackNavigationOptions
  userMenuHeaderOptions?: NativeStackNavigationOptions
}

export function HelpNavigationStack({ Stack, options, userMenuHeaderOptions }: HelpNavigationStackProps) {
  'use no memo'
  return (
    <Stack.Group screenOptions={userMenuHeaderOptions}>
      <Stack.Screen
        name="HelpOverview"
        options={options}
        getComponent={() => require('./HelpOverviewScreen').HelpOverviewScreen}
      />
      <Stack.Screen name="HelpCategory" getComponent={() => require('./HelpCategoryScreen').HelpCategoryScreen} />
      <Stack.Screen
        name="HelpArticle"
        options={({ route }) => ({ title: route.params.title })}
        getComponent={() => require('./HelpArticleScreen').HelpArticleScreen}
      />
    </Stack.Group>
  )
}
