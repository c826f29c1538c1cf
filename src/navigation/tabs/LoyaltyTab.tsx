import { LoyaltyNavigator } from './LoyaltyNavigator'
import { useIsSelectedTab } from './useIsSelectedTab'
import { useTabPage } from './useTabPage'

/** The club starts anew each time its tab is selected. */
export function LoyaltyTab() {
  const urlIdentifier = useTabPage()
  return useIsSelectedTab() ? <LoyaltyNavigator urlIdentifier={urlIdentifier} /> : null
}
