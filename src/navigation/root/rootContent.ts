import type { NavigationContextKind } from '@/base/NavigationContextKind'
import type { LinkItemFragment } from '@/core/contentful'
import { findTabPage, getBottomMenu, type Menu } from '@/core/links/pageOpening'

export type Link = LinkItemFragment | null | undefined
export type Picture = { url?: string | null } | null | undefined
export type MenuItem = {
  sys: { id: string }
  externalName?: string | null
  activeIconLight?: Picture
  inactiveIconLight?: Picture
  activeIconDark?: Picture
  inactiveIconDark?: Picture
  mainLink?: Link
}

const isContext = (value: unknown): value is NavigationContextKind => value === 'casino' || value === 'sport'

/** Links may carry any text as their context, and an old one may lie on the device. */
export const getContext = (wanted: unknown, last: unknown, fallback: NavigationContextKind) =>
  [wanted, last].find(isContext) ?? fallback

export const toContext = (value: unknown) => (isContext(value) ? value : undefined)

/** Whether the tabs of the context show what the route asks for; otherwise it is a page of its own. */
export const isInTabs = (menus: readonly Menu[], context: NavigationContextKind, urlIdentifier?: string) =>
  !urlIdentifier || !!findTabPage(menus, urlIdentifier, [context])

/** The tabs of a context that has none would be an empty screen, so others take their place. */
export function getTabsMenu<Any extends Menu>(
  menus: readonly Any[],
  context: NavigationContextKind,
  fallback: NavigationContextKind,
) {
  const wanted = getBottomMenu(menus, context)
  if (wanted) return { menu: wanted, context }
  const menu = getBottomMenu(menus, fallback) ?? menus.find(({ type }) => type === 'bottom')
  return { menu, context: menu?.context.includes(fallback) ? fallback : (menu?.context[0] ?? context) }
}

/** Editors give each item four pictures: active or not, on a light or a dark ground. */
export const getMenuIconUrl = (item: MenuItem, isActive: boolean, appearance: 'dark' | 'light') =>
  item[`${isActive ? 'active' : 'inactive'}Icon${appearance === 'dark' ? 'Dark' : 'Light'}`]?.url
