import type { AppStack } from '@/core/screens/AppStack'
import type { AppParamList } from '@/core/screens/AppStack'
import { useNativeHeaderOptions } from '@/core/screens/useNativeHeaderOptions'
import { LocationsNavigationStack } from '@/features/locations/LocationsNavigationStack'
import { createStackNavigator } from '../createStackNavigator'

const Stack: AppStack = createStackNavigator<AppParamList>()

export function LocationsNavigator() {
  return (
    <Stack.Navigator screenOptions={useNativeHeaderOptions()}>{LocationsNavigationStack({ Stack })}</Stack.Navigator>
  )
}
