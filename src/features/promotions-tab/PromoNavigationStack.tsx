import type { NativeStackNavigationOptions } from '@react-navigation/native-stack'
import type { StackProps } from '@/core/screens/AppStack'

export type PromoRoutes = {
  PromoOverview: { urlIdentifier: string }
  PromoCalendar: { urlIdentifier: string }
}

type Props = StackProps & {
  urlIdentifier: string
  /** Of the first screen: its title, or the header with logo and balance. */
  options?: NativeStackNavigationOptions
}

/** What the promotions tab and the calendar tab show. */
export function PromoNavigationStack({ Stack, urlIdentifier, options }: Props) {
  'use no memo'
  return (
    <Stack.Group>
      <Stack.Screen
        name="PromoOverview"
        getComponent={() => require('./PromoOverviewScreen').PromoOverviewScreen}
        initialParams={{ urlIdentifier }}
        options={options}
      />
      <Stack.Screen
        name="PromoCalendar"
        getComponent={() => require('./calendar/PromoCalendarScreen').PromoCalendarScreen}
        initialParams={{ urlIdentifier }}
        options={options}
      />
    </Stack.Group>
  )
}
