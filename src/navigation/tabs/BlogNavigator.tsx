import type { AppStack } from '@/core/screens/AppStack'
import type { AppParamList } from '@/core/screens/AppStack'
import { LARGE_TITLE_OPTIONS } from '@/core/screens/screenOptions'
import { useNativeHeaderOptions } from '@/core/screens/useNativeHeaderOptions'
import { BlogNavigationStack } from '@/features/blog/BlogNavigationStack'
import { createStackNavigator } from '../createStackNavigator'
import { getTitleOptions } from '../header/getTitleOptions'

const Stack: AppStack = createStackNavigator<AppParamList>()

export function BlogNavigator() {
  return (
    <Stack.Navigator screenOptions={useNativeHeaderOptions()}>
      {BlogNavigationStack({ Stack }, { BlogOverview: { options: { ...LARGE_TITLE_OPTIONS, ...getTitleOptions() } } })}
    </Stack.Navigator>
  )
}
