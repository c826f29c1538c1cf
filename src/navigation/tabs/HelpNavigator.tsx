import type { AppStack } from '@/core/screens/AppStack'
import type { AppParamList } from '@/core/screens/AppStack'
import { useNativeHeaderOptions } from '@/core/screens/useNativeHeaderOptions'
import { HelpNavigationStack } from '@/features/help/HelpNavigationStack'
import { createStackNavigator } from '../createStackNavigator'
import { getTitleOptions } from '../header/getTitleOptions'
import { useUserMenuHeaderOptions } from '../user-menu'

const Stack: AppStack = createStackNavigator<AppParamList>()

export function HelpNavigator() {
  const userMenuHeaderOptions = useUserMenuHeaderOptions()
  return (
    <Stack.Navigator initialRouteName="HelpOverview" screenOptions={useNativeHeaderOptions()}>
      <Stack.Group screenOptions={userMenuHeaderOptions}>
        {HelpNavigationStack({ Stack }, { HelpOverview: { options: getTitleOptions() } })}
      </Stack.Group>
    </Stack.Navigator>
  )
}
