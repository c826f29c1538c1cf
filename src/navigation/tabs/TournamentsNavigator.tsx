import type { AppParamList, AppStack } from '@/core/screens/AppStack'
import { useNativeHeaderOptions } from '@/core/screens/useNativeHeaderOptions'
import { TournamentsNavigationStack } from '@/features/tournaments/TournamentsNavigationStack'
import { createStackNavigator } from '../createStackNavigator'
import { TOURNAMENTS_TITLE } from '../header/getTitleOptions'

const Stack: AppStack = createStackNavigator<AppParamList>()

export function TournamentsNavigator({ label, urlIdentifier }: { label?: string; urlIdentifier?: string }) {
  return (
    <Stack.Navigator screenOptions={useNativeHeaderOptions()}>
      {TournamentsNavigationStack(
        { Stack },
        {
          TournamentsOverview: {
            ...TOURNAMENTS_TITLE.TournamentsOverview,
            initialParams: { title: label, urlIdentifier },
          },
        },
      )}
    </Stack.Navigator>
  )
}
