import type { AppStack } from '@/core/screens/AppStack'
import type { AppParamList } from '@/core/screens/AppStack'
import { useNativeHeaderOptions } from '@/core/screens/useNativeHeaderOptions'
import { HelpNavigationStack } from '@/features/help/HelpNavigationStack'
import { createStackNavigator } from '../createStackNavigator'
import { getTitleOptions } from '../header/getTitleOptions'
import { useUserMenuHeaderOptions } from '../user-menu'

const Stack: AppStack = createStackNavigator<AppParamList>()

export function HelpNavigator() {
  'use no memo'
  const userMenuHeaderOptions = useUserMenuHeaderOptions()
  return (
    <Stack.Navigator initialRouteName="HelpOverview" screenOptions={useNativeHeaderOptions()}>
      {HelpNavigationStack({ Stack, options: getTitleOptions(), userMenuHeaderOptions })}
    </Stack.Navigator>
  )
}
