import type { NavigationContextKind } from '@/base/NavigationContextKind'
import { navContexts, PageType } from '@/core/contentful/contentKinds'
import type { LinkItemFragment } from '@/core/contentful/documents/shared'
import { getLinkedPage } from '@/core/contentful/guards'

type Page = { pageType: string | null; urlIdentifier: string | null }
type Item = { mainLink?: LinkItemFragment | null }
export type Menu<AnyItem extends Item = Item> = {
  type: string
  context: readonly NavigationContextKind[]
  navigationItemsCollection?: { items: readonly (AnyItem | null)[] } | null
}

/** Pages that the back end launches for a player. A tab of theirs has nothing to show: a press opens them. */
const launchedPages: (string | null)[] = [
  PageType.Lobby,
  PageType.PromotionalCalendar,
  PageType.Vault,
  PageType.BoosterPack,
]
/** These take the place of what is open, with tabs or without. */
const mainPages: (string | null)[] = [
  PageType.Altenar,
  PageType.Club,
  PageType.Promotions,
  PageType.PromoCalendar,
  PageType.Tabs,
]
const knownPages: (string | null)[] = Object.values(PageType)

export type Visit = {
  isTab: boolean
  /** The half of the site, casino or sportsbook, to which the page leads; absent if it stays in the player's. */
  tabContext?: NavigationContextKind
  isLoggedIn: boolean
  /** The page of the player's bets, as the site's configuration names it. */
  sportHistory?: string | null
}

/**
 * Where a page opens: in its tab or in place of what is open ("main"), above that, or after a login. It is "missing"
 * when an editor took it down, or when this version does not know its kind.
 */
export function getPageOpening(page: Page | null | undefined, { isTab, isLoggedIn, sportHistory }: Visit) {
  if (!page || !knownPages.includes(page.pageType)) return 'missing'
  const isLaunched = launchedPages.includes(page.pageType)
  const isOfPlayer = isLaunched || (!!sportHistory && page.urlIdentifier === sportHistory)
  if (isOfPlayer && !isLoggedIn) return 'login'
  if (isLaunched) return 'above'
  return isTab || mainPages.includes(page.pageType) ? 'main' : 'above'
}

export const getItems = <AnyItem extends Item>(menu?: Menu<AnyItem>) =>
  menu?.navigationItemsCollection?.items.filter(item => item !== null) ?? []

export const getBottomMenu = <AnyMenu extends Menu>(menus: readonly AnyMenu[], context: NavigationContextKind) =>
  menus.find(menu => menu.type === 'bottom' && menu.context.includes(context))

/**
 * Tells if a tab shows the page, and gives the page's own context if a tab there does. Otherwise there is none, and the
 * player stays in the half of the site that he has chosen.
 */
export function findTabPage(
  menus: readonly Menu[],
  urlIdentifier: unknown,
  contexts: readonly NavigationContextKind[] = navContexts,
) {
  const pages = contexts
    .flatMap(context =>
      getItems(getBottomMenu(menus, context)).map(({ mainLink }) => ({ page: getLinkedPage(mainLink), context })),
    )
    .filter(
      ({ page }) =>
        page?.urlIdentifier &&
        page.urlIdentifier === urlIdentifier &&
        getPageOpening(page, { isTab: true, isLoggedIn: true }) === 'main',
    )
  return pages.length > 0
    ? { context: pages.find(({ page, context }) => page?.context === context)?.context }
    : undefined
}
