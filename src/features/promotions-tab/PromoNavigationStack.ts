import { createScreens } from '@/core/screens/createScreens'
import { PromoCalendarScreen } from './calendar/PromoCalendarScreen'
import { PromoOverviewScreen } from './PromoOverviewScreen'

export type PromoRoutes = {
  PromoOverview: { urlIdentifier: string }
  PromoCalendar: { urlIdentifier: string }
}

/** What the promotions tab and the calendar tab show. */
export const PromoNavigationStack = createScreens<PromoRoutes>({
  PromoOverview: { screen: () => PromoOverviewScreen },
  PromoCalendar: { screen: () => PromoCalendarScreen },
})
