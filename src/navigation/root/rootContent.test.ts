import type { NavigationContextKind } from '@/base/NavigationContextKind'
import { getContext, getTabsMenu } from './rootContent'

test.each([
  { wanted: 'sport', last: 'casino', context: 'sport' },
  { wanted: undefined, last: 'sport', context: 'sport' },
  { wanted: 'x', last: 'sport', context: 'sport' },
  { wanted: ['sport'], last: 'x', context: 'casino' },
  { wanted: undefined, last: undefined, context: 'casino' },
])('asked for $wanted after $last, the app opens in $context', ({ wanted, last, context }) => {
  expect(getContext(wanted, last, 'casino')).toBe(context)
})

test.each<{ served: NavigationContextKind[][]; menu?: number; context: NavigationContextKind }>([
  { served: [['casino'], ['sport']], menu: 1, context: 'sport' },
  { served: [['casino']], menu: 0, context: 'casino' },
  { served: [[]], menu: 0, context: 'sport' },
  { served: [], menu: undefined, context: 'sport' },
])('with tabs for $served the sport context shows those of $context', ({ served, menu, context }) => {
  const menus = served.map(context => ({ type: 'bottom', context }))
  expect(getTabsMenu(menus, 'sport', 'casino')).toEqual({ menu: menu === undefined ? undefined : menus[menu], context })
})
