import type { NativeStackNavigationOptions } from '@react-navigation/native-stack'
import type { AppStack } from '@/core/screens/AppStack'

type LocationsNavigationStackProps = {
  Stack: AppStack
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
