import type { AppParamList, AppStack } from '@/core/screens/AppStack'
import { useNativeHeaderOptions } from '@/core/screens/useNativeHeaderOptions'
import { TournamentsNavigationStack } from '@/features/tournaments/TournamentsNavigationStack'
import { createStackNavigator } from '../createStackNavigator'
import { getTitleOptions } from '../header/getTitleOptions'

const Stack: AppStack = createStackNavigator<AppParamList>()

export function TournamentsNavigator({ label, urlIdentifier }: { label?: string; urlIdentifier?: string }) {
  'use no memo'
  return (
    <Stack.Navigator screenOptions={useNativeHeaderOptions()}>
      {TournamentsNavigationStack({ Stack, label, urlIdentifier, getTitleOptions })}
    </Stack.Navigator>
  )
}
