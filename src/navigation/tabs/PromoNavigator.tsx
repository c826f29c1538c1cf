import type { AppParamList, AppStack } from '@/core/screens/AppStack'
import { useNativeHeaderOptions } from '@/core/screens/useNativeHeaderOptions'
import { BlogNavigationStack } from '@/features/blog/BlogNavigationStack'
import { PromoNavigationStack } from '@/features/promotions-tab/PromoNavigationStack'
import { TournamentsNavigationStack } from '@/features/tournaments/TournamentsNavigationStack'
import { createStackNavigator } from '../createStackNavigator'
import { getTitleOptions, TOURNAMENTS_TITLE } from '../header/getTitleOptions'

const Stack: AppStack = createStackNavigator<AppParamList>()

type PromoNavigatorProps = {
  label?: string
  initialRouteName?: 'PromoOverview' | 'PromoCalendar'
  urlIdentifier: string
}

/** The promotions, their calendar, and what both open. */
export function PromoNavigator({ label, initialRouteName = 'PromoOverview', urlIdentifier }: PromoNavigatorProps) {
  const page = { initialParams: { urlIdentifier }, options: getTitleOptions(label) }
  return (
    <Stack.Navigator initialRouteName={initialRouteName} screenOptions={useNativeHeaderOptions()}>
      {PromoNavigationStack({ Stack }, { PromoOverview: page, PromoCalendar: page })}
      {BlogNavigationStack({ Stack })}
      {TournamentsNavigationStack({ Stack }, TOURNAMENTS_TITLE)}
    </Stack.Navigator>
  )
}
