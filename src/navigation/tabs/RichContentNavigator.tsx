import type { AppStack } from '@/core/screens/AppStack'
import type { AppParamList } from '@/core/screens/AppStack'
import { useNativeHeaderOptions } from '@/core/screens/useNativeHeaderOptions'
import { createStackNavigator } from '../createStackNavigator'
import { getTitleOptions } from '../header/getTitleOptions'
import { RichContentScreen } from './RichContentScreen'

const Stack: AppStack = createStackNavigator<AppParamList>()

/** A page of blocks, in a tab or alone. */
export const RichContentNavigator = ({ urlIdentifier, label }: { urlIdentifier: string; label?: string }) => (
  <Stack.Navigator screenOptions={useNativeHeaderOptions()}>
    <Stack.Screen
      name="RichContent"
      getComponent={() => RichContentScreen}
      initialParams={{ urlIdentifier }}
      options={getTitleOptions(label)}
    />
  </Stack.Navigator>
)
