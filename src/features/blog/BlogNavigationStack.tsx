import type { NativeStackNavigationOptions } from '@react-navigation/native-stack'
import type { StackProps } from '@/core/screens/AppStack'

export type BlogRoutes = {
  BlogOverview: { variant?: string; languageCode?: string } | undefined
  BlogDetails: { blob?: string; id?: string; title?: string; variant?: string; languageCode?: string }
}

type BlogNavigationStackProps = StackProps & {
  /** Of the overview: its title, or the header with logo and balance. */
  options?: NativeStackNavigationOptions
  initialParams?: { variant?: string }
}

export function BlogNavigationStack({ Stack, options, initialParams }: BlogNavigationStackProps) {
  'use no memo'
  return (
    <Stack.Group>
      <Stack.Screen
        name="BlogOverview"
        options={options}
        initialParams={initialParams}
        getComponent={() => require('./BlogOverviewScreen').BlogOverviewScreen}
      />
      <Stack.Screen
        name="BlogDetails"
        options={({ route }) => ({ title: route.params?.title ?? '' })}
        getComponent={() => require('./BlogDetailsScreen').BlogDetailsScreen}
      />
    </Stack.Group>
  )
}
