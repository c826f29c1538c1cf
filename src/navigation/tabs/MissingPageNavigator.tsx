import type { AppParamList, AppStack } from '@/core/screens/AppStack'
import { useNativeHeaderOptions } from '@/core/screens/useNativeHeaderOptions'
import { createStackNavigator } from '../createStackNavigator'
import { getTitleOptions } from '../header/getTitleOptions'
import { MissingPageScreen } from './MissingPageScreen'

const Stack: AppStack = createStackNavigator<AppParamList>()

/** A tab with nothing to show. */
export const MissingPageNavigator = () => (
  <Stack.Navigator screenOptions={useNativeHeaderOptions()}>
    <Stack.Screen name="MissingPage" getComponent={() => MissingPageScreen} options={getTitleOptions()} />
  </Stack.Navigator>
)
