import type { NativeStackNavigationOptions } from '@react-navigation/native-stack'
import type { NoParams, StackProps } from '@/core/screens/AppStack'

export type LocationsRoutes = { LocationsOverview: NoParams; LocationDetails: { id: string; title?: string } }

type LocationsNavigationStackProps = StackProps & {
  /** Of the overview. */
  options?: NativeStackNavigationOptions
}

export function LocationsNavigationStack({ Stack, options }: LocationsNavigationStackProps) {
  'use no memo'
  return (
    <Stack.Group>
      <Stack.Screen
        name="LocationsOverview"
        options={options}
        getComponent={() => require('./LocationsOverviewScreen').LocationsOverviewScreen}
      />
      <Stack.Screen
        name="LocationDetails"
        options={({ route }) => ({ title: route.params.title })}
        getComponent={() => require('./LocationDetailsScreen').LocationDetailsScreen}
      />
    </Stack.Group>
  )
}
