import { PromoNavigator } from './PromoNavigator'
import { useIsSelectedTab } from './useIsSelectedTab'
import { useTabPage } from './useTabPage'

/** The promotions start anew each time their tab is selected. */
export function PromoTab() {
  const urlIdentifier = useTabPage()
  return useIsSelectedTab() ? <PromoNavigator urlIdentifier={urlIdentifier} /> : null
}

export function PromoCalendarTab() {
  const urlIdentifier = useTabPage()
  return useIsSelectedTab() ? <PromoNavigator initialRouteName="PromoCalendar" urlIdentifier={urlIdentifier} /> : null
}
