import type { NavigationState, PartialState } from '@react-navigation/native'
import { getTabPage, LinkType } from '@/core/contentful'
import type { Link, MenuItem } from '../root/rootContent'

type State = NavigationState | PartialState<NavigationState>
type Route = { name: string; params?: object; state?: State }
export type SideMenuItem = MenuItem & { navigationItemsCollection?: { items: readonly (MenuItem | null)[] } | null }

const getParam = (route: Route, name: string) => (route.params as Record<string, unknown> | undefined)?.[name] ?? null

/** The screen that the player sees below the sheet on top: its innermost route. */
export function getRouteBelow({ index, routes }: { index: number; routes: readonly Route[] }) {
  let route = index > 0 ? routes[index - 1] : undefined
  while (route?.state && !route.state.stale && route.state.index !== undefined) {
    const next: Route | undefined = route.state.routes[route.state.index]
    if (!next) break
    route = next
  }
  return route
}

/** Whether a link leads to the screen that is open. Only pages and their tabs can be told. */
export function isActiveLink(link: Link, route?: Route) {
  if (!route || !link) return false
  const isOpen = (page?: { urlIdentifier: string | null } | null) =>
    !!page && page.urlIdentifier === getParam(route, 'urlIdentifier')
  if (link.linkType === LinkType.Page) return isOpen(link.page)
  return (
    link.linkType === LinkType.Tab &&
    isOpen(getTabPage(link.tab)) &&
    (link.tab?.pathName ?? null) === getParam(route, 'tab')
  )
}

/** The first item that is open itself or holds one that is. */
export const findActiveItem = (items: readonly (SideMenuItem | null)[], route?: Route) =>
  items.find(item =>
    [item, ...(item?.navigationItemsCollection?.items ?? [])].some(each => isActiveLink(each?.mainLink, route)),
  )
