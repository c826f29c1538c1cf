import type { AppParamList, AppStack } from '@/core/screens/AppStack'
import { useNativeHeaderOptions } from '@/core/screens/useNativeHeaderOptions'
import { LoyaltyNavigationStack } from '@/features/loyalty/LoyaltyNavigationStack'
import { createStackNavigator } from '../createStackNavigator'
import { getTitleOptions } from '../header/getTitleOptions'

const Stack: AppStack = createStackNavigator<AppParamList>()

export function LoyaltyNavigator({ urlIdentifier, label }: { urlIdentifier: string; label?: string }) {
  return (
    <Stack.Navigator screenOptions={useNativeHeaderOptions()}>
      {LoyaltyNavigationStack(
        { Stack },
        { LoyaltyOverview: { initialParams: { urlIdentifier }, options: getTitleOptions(label) } },
      )}
    </Stack.Navigator>
  )
}
