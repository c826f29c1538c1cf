import { config } from '@/brands/config'
import type { Link, MenuItem } from './rootContent'
import { getTabContent, getTabPress, getTabs } from './tabs'

const toItem = (id: string, mainLink?: object) => ({ sys: { id }, mainLink }) as MenuItem
const toPage = (pageType?: string, context = 'casino') => ({
  linkType: 'page',
  page: { pageType, context, urlIdentifier: pageType },
})

test.each([
  { items: ['a', 'b', 'c'], hasSideMenu: true, names: ['a', 'b', 'side-menu-2', 'c'] },
  { items: ['a'], hasSideMenu: true, names: ['a', 'side-menu-1'] },
  { items: [], hasSideMenu: true, names: ['side-menu-0'] },
  { items: ['a', 'b', 'c'], hasSideMenu: false, names: ['a', 'b', 'c'] },
])('items $items, side menu $hasSideMenu: tabs $names', ({ items, hasSideMenu, names }) => {
  expect(
    getTabs(
      items.map(id => toItem(id)),
      hasSideMenu,
    ).map(({ name }) => name),
  ).toEqual(names)
})

test('every tab has a name of its own, also where items repeat', () => {
  const item = toItem('1', toPage('club'))
  const tabs = getTabs([item, toItem('2', toPage('club')), item, item], false)
  expect(tabs.map(({ name }) => name).slice(0, 3)).toEqual(['club', '2', '1'])
  expect(new Set(tabs.map(({ name }) => name)).size).toBe(4)
})

test.each([
  { what: 'the slot of the side menu', item: undefined, action: 'menu' },
  { what: 'an item without link', item: toItem('1'), action: 'tab' },
  { what: 'a page of this context', item: toItem('1', toPage('tabs')), action: 'tab' },
  { what: 'a page of the other context', item: toItem('1', toPage('tabs', 'sport')), action: 'link' },
  { what: 'the sportsbook', item: toItem('1', toPage('altenar')), action: 'link' },
  { what: 'the calendar on the web', item: toItem('1', toPage('promotional-calendar')), action: 'link' },
  { what: 'the calendar of the app', item: toItem('1', toPage('promo-calendar')), action: 'tab' },
  { what: 'help', item: toItem('1', { linkType: 'help' }), action: 'tab' },
  { what: 'deposits', item: toItem('1', { linkType: 'deposit' }), action: 'link' },
  { what: 'affiliates', item: toItem('1', { linkType: 'affiliates' }), action: 'tab' },
  {
    what: 'another site',
    item: toItem('1', { linkType: 'external', externalUrl: 'https://example.org' }),
    action: 'link',
  },
  {
    what: 'the hub',
    item: toItem('1', { linkType: 'external', externalUrl: `https://${config.HOSTNAME_HUB}/` }),
    action: 'tab',
  },
])('a press on $what leads to the $action', ({ item, action }) => {
  expect(getTabPress(item, 'casino')).toBe(action)
})

test.each([
  [toPage('club'), 'club'],
  [toPage(), undefined],
  [{ linkType: 'external', externalUrl: `https://${config.HOSTNAME_HUB}` }, 'hub'],
  [{ linkType: 'external', externalUrl: 'https://example.org' }, undefined],
  [{ linkType: 'blogs' }, 'blogs'],
  [null, undefined],
])('the tab of %j shows %s', (link, content) => {
  expect(getTabContent(link as Link)).toBe(content)
})
