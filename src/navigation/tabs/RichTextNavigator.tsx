import { useNativeHeaderOptions } from '@/core/screens/useNativeHeaderOptions'
import type { AppStack } from '@/core/screens/AppStack'
import { createStackNavigator } from '../createStackNavigator'
import { getTitleOptions } from '../header/getTitleOptions'
import type { AppParamList } from '@/core/screens/AppStack'

const Stack: AppStack = createStackNavigator<AppParamList>()

/** A page of text, in a tab or alone. */
export const RichTextNavigator = ({ urlIdentifier, label }: { urlIdentifier: string; label?: string }) => (
  <Stack.Navigator screenOptions={useNativeHeaderOptions()}>
    <Stack.Screen
      name="RichText"
      getComponent={() => require('./RichTextScreen').RichTextScreen}
      initialParams={{ urlIdentifier }}
      options={getTitleOptions(label)}
    />
  </Stack.Navigator>
)
