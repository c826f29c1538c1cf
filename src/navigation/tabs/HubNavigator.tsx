import { useNativeHeaderOptions } from '@/core/screens/useNativeHeaderOptions'
import { HubNavigationStack } from '@/features/hub/HubNavigationStack'
import type { AppStack } from '@/core/screens/AppStack'
import { createStackNavigator } from '../createStackNavigator'
import { getTitleOptions } from '../header/getTitleOptions'
import type { AppParamList } from '@/core/screens/AppStack'

const Stack: AppStack = createStackNavigator<AppParamList>()

export function HubNavigator() {
  'use no memo'
  return (
    <Stack.Navigator screenOptions={useNativeHeaderOptions()}>
      {HubNavigationStack({ Stack, options: { title: '', ...getTitleOptions() } })}
    </Stack.Navigator>
  )
}
