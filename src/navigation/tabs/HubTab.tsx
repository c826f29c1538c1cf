import { HubNavigator } from './HubNavigator'
import { useIsSelectedTab } from './useIsSelectedTab'

/** The hub starts anew each time its tab is selected. */
export const HubTab = () => (useIsSelectedTab() ? <HubNavigator /> : null)
