import type { AppParamList, AppStack } from '@/core/screens/AppStack'
import { useNativeHeaderOptions } from '@/core/screens/useNativeHeaderOptions'
import { type AltenarRouteParams, SportsbookNavigationStack } from '@/features/sportsbook/SportsbookNavigationStack'
import { createStackNavigator } from '../createStackNavigator'
import { getTitleOptions } from '../header/getTitleOptions'

const Stack: AppStack = createStackNavigator<AppParamList>()

export function AltenarNavigator({ label, initialParams }: { label?: string; initialParams: AltenarRouteParams }) {
  return (
    <Stack.Navigator screenOptions={useNativeHeaderOptions()}>
      {SportsbookNavigationStack({ Stack }, { Altenar: { initialParams, options: getTitleOptions(label) } })}
    </Stack.Navigator>
  )
}
