import { useNativeHeaderOptions } from '@/core/device/useNativeHeaderOptions'
import { BlogNavigationStack } from '@/features/blog/BlogNavigationStack'
import type { AppStack } from '../AppStack'
import { createStackNavigator } from '../createStackNavigator'
import { getTitleOptions } from '../header/getTitleOptions'
import type { AppParamList } from '../routes'
import { LARGE_TITLE_OPTIONS } from '../screenOptions'

const Stack: AppStack = createStackNavigator<AppParamList>()

export function BlogNavigator() {
  'use no memo'
  return (
    <Stack.Navigator screenOptions={useNativeHeaderOptions()}>
      {BlogNavigationStack({ Stack, options: { ...LARGE_TITLE_OPTIONS, ...getTitleOptions() } })}
    </Stack.Navigator>
  )
}
