import { NavigationRouteContext } from '@react-navigation/native'
import { createContext, use } from 'react'

/** The keys of the routes that lie under a full screen, from the stack navigator. */
export const CoveredRoutes = createContext<ReadonlySet<string>>(new Set())

/** Whether a full screen hides the calling one. Sheets don't: the player still sees what lies beneath. */
export function useIsCovered() {
  const route = use(NavigationRouteContext)
  return use(CoveredRoutes).has(route?.key ?? '')
}
