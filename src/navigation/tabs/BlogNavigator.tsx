import { useNativeHeaderOptions } from '@/core/device/useNativeHeaderOptions'
import type { AppStack } from '../AppStack'
import { ComingNavigationStack } from '../ComingNavigationStack'
import { comingRoutes } from '../comingRoutes'
import { createStackNavigator } from '../createStackNavigator'
import { getTitleOptions } from '../header/getTitleOptions'
import type { AppParamList } from '../routes'

const Stack: AppStack = createStackNavigator<AppParamList>()

export function BlogNavigator() {
  'use no memo'
  return (
    <Stack.Navigator screenOptions={useNativeHeaderOptions()}>
      {ComingNavigationStack({ Stack, routes: comingRoutes.blog, options: getTitleOptions() })}
    </Stack.Navigator>
  )
}
