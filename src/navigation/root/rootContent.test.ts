import type { NavigationContextKind } from '@/core/base/NavigationContextKind'
import { getContext, getTabsMenu, isInTabs, type MenuItem } from './rootContent'

const toItem = (urlIdentifier: string, pageType = 'tabs') =>
  ({ sys: { id: urlIdentifier }, mainLink: { linkType: 'page', page: { urlIdentifier, pageType } } }) as MenuItem
const toMenu = (context: NavigationContextKind[], ...items: (MenuItem | null)[]) => ({
  type: 'bottom',
  context,
  navigationItemsCollection: { items },
})

test.each([
  { wanted: 'sport', last: 'casino', context: 'sport' },
  { wanted: undefined, last: 'sport', context: 'sport' },
  { wanted: 'x', last: 'sport', context: 'sport' },
  { wanted: ['sport'], last: 'x', context: 'casino' },
  { wanted: undefined, last: undefined, context: 'casino' },
])('asked for $wanted after $last, the app opens in $context', ({ wanted, last, context }) => {
  expect(getContext(wanted, last, 'casino')).toBe(context)
})

test.each([
  { urlIdentifier: undefined, isTab: true },
  { urlIdentifier: '', isTab: true },
  { urlIdentifier: 'slots', isTab: true },
  { urlIdentifier: 'bets', isTab: false },
  { urlIdentifier: 'terms', isTab: false },
  // Its tab shows nothing: only a press opens it.
  { urlIdentifier: 'safe', isTab: false },
])('the page $urlIdentifier is among the tabs: $isTab', ({ urlIdentifier, isTab }) => {
  const menus = [toMenu(['sport'], toItem('bets')), toMenu(['casino'], null, toItem('slots'), toItem('safe', 'vault'))]
  expect(isInTabs(menus, 'casino', urlIdentifier)).toBe(isTab)
})

test.each<{ served: NavigationContextKind[][]; menu?: number; context: NavigationContextKind }>([
  { served: [['casino'], ['sport']], menu: 1, context: 'sport' },
  { served: [['casino']], menu: 0, context: 'casino' },
  { served: [[]], menu: 0, context: 'sport' },
  { served: [], menu: undefined, context: 'sport' },
])('with tabs for $served the sport context shows those of $context', ({ served, menu, context }) => {
  const menus = served.map(each => toMenu(each))
  expect(getTabsMenu(menus, 'sport', 'casino')).toEqual({ menu: menu === undefined ? undefined : menus[menu], context })
})
