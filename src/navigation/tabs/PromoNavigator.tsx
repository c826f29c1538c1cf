import type { AppParamList, AppStack } from '@/core/screens/AppStack'
import { LARGE_TITLE_OPTIONS } from '@/core/screens/screenOptions'
import { useNativeHeaderOptions } from '@/core/screens/useNativeHeaderOptions'
import { BlogNavigationStack } from '@/features/blog/BlogNavigationStack'
import { PromoNavigationStack } from '@/features/promotions-tab/PromoNavigationStack'
import { TournamentsNavigationStack } from '@/features/tournaments/TournamentsNavigationStack'
import { translate } from '@/i18n/useTranslation'
import { createStackNavigator } from '../createStackNavigator'
import { getTitleOptions } from '../header/getTitleOptions'

const Stack: AppStack = createStackNavigator<AppParamList>()

type PromoNavigatorProps = {
  label?: string
  initialRouteName?: 'PromoOverview' | 'PromoCalendar'
  urlIdentifier: string
}

/** The promotions, their calendar, and what both open. */
export function PromoNavigator({ label, initialRouteName = 'PromoOverview', urlIdentifier }: PromoNavigatorProps) {
  'use no memo'
  return (
    <Stack.Navigator initialRouteName={initialRouteName} screenOptions={useNativeHeaderOptions()}>
      {PromoNavigationStack({ Stack, urlIdentifier, options: getTitleOptions(label) })}
      {BlogNavigationStack({
        Stack,
        options: { ...LARGE_TITLE_OPTIONS, title: translate('games.blog.header') },
      })}
      {TournamentsNavigationStack({ Stack, getTitleOptions })}
    </Stack.Navigator>
  )
}
