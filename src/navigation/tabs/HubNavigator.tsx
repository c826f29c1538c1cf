import type { AppStack } from '@/core/screens/AppStack'
import type { AppParamList } from '@/core/screens/AppStack'
import { useNativeHeaderOptions } from '@/core/screens/useNativeHeaderOptions'
import { HubNavigationStack } from '@/features/hub/HubNavigationStack'
import { createStackNavigator } from '../createStackNavigator'
import { getTitleOptions } from '../header/getTitleOptions'

const Stack: AppStack = createStackNavigator<AppParamList>()

export function HubNavigator() {
  return (
    <Stack.Navigator screenOptions={useNativeHeaderOptions()}>
      {HubNavigationStack({ Stack }, { Hub: { options: { title: '', ...getTitleOptions() } } })}
    </Stack.Navigator>
  )
}
