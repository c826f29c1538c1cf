import type { AppStack } from '@/core/screens/AppStack'
import type { AppParamList } from '@/core/screens/AppStack'
import { useNativeHeaderOptions } from '@/core/screens/useNativeHeaderOptions'
import { createStackNavigator } from '../createStackNavigator'
import { getTitleOptions } from '../header/getTitleOptions'
import { RichTextScreen } from './RichTextScreen'

const Stack: AppStack = createStackNavigator<AppParamList>()

/** A page of text, in a tab or alone. */
export const RichTextNavigator = ({ urlIdentifier, label }: { urlIdentifier: string; label?: string }) => (
  <Stack.Navigator screenOptions={useNativeHeaderOptions()}>
    <Stack.Screen
      name="RichText"
      getComponent={() => RichTextScreen}
      initialParams={{ urlIdentifier }}
      options={getTitleOptions(label)}
    />
  </Stack.Navigator>
)
