import type { Link } from '../root/rootContent'
import { findActiveItem, getRouteBelow, isActiveLink, type SideMenuItem } from './activeLink'

const toLink = (linkType: string, more: object = {}) => ({ linkType, page: null, tab: null, ...more }) as Link
const toPageLink = (urlIdentifier: string | null) => toLink('page', { page: { urlIdentifier } })
const home = { name: 'GamesHome', params: { urlIdentifier: 'slots', tab: 'new' } }

test.each([
  { what: 'its page', link: toPageLink('slots'), route: home, isActive: true },
  { what: 'a page in other letters', link: toPageLink('Slots'), route: home, isActive: false },
  { what: 'a missing page', link: toLink('page'), route: { name: 'HelpOverview' }, isActive: false },
  { what: 'a page without name', link: toPageLink(null), route: { name: 'HelpOverview' }, isActive: true },
  { what: 'no screen', link: toPageLink(null), route: undefined, isActive: false },
  {
    what: 'its tab, found through the page that holds it',
    link: toLink('tab', {
      tab: { pathName: 'new', page: null, linkedFrom: { pageCollection: { items: [{ urlIdentifier: 'slots' }] } } },
    }),
    route: home,
    isActive: true,
  },
  {
    what: 'another tab of its page',
    link: toLink('tab', { tab: { pathName: 'live', page: { urlIdentifier: 'slots' } } }),
    route: home,
    isActive: false,
  },
  { what: 'a tab of no page', link: toLink('tab', { tab: { pathName: 'new' } }), route: home, isActive: false },
  { what: 'help', link: toLink('help'), route: { name: 'HelpOverview' }, isActive: false },
])('a link over $what is active: $isActive', ({ link, route, isActive }) => {
  expect(isActiveLink(link, route)).toBe(isActive)
})

test('the route below the sheet is the innermost one in front', () => {
  const stack = { index: 0, routes: [home], stale: false as const, key: 's', routeNames: [], type: 'stack' }
  const tabs = { ...stack, index: 1, routes: [{ name: 'help' }, { name: 'slots', state: stack }] }
  const sheet = { name: 'NavigationFormSheet' }
  const toRoot = (state?: object) => ({ name: 'Root', ...(state && { state: state as typeof tabs }) })

  expect(getRouteBelow({ index: 1, routes: [toRoot(tabs), sheet] })).toBe(home)
  expect(getRouteBelow({ index: 1, routes: [toRoot({ routes: [home] }), sheet] })?.name).toBe('Root')
  expect(getRouteBelow({ index: 0, routes: [sheet] })).toBeUndefined()
})

test('the first group that holds the open page is found, past missing entries', () => {
  const toItem = (id: string, mainLink?: Link, ...items: (SideMenuItem | null)[]): SideMenuItem => ({
    sys: { id },
    mainLink,
    navigationItemsCollection: { items },
  })
  const items = [null, toItem('1', toPageLink('live')), toItem('2', null, null, toItem('3', toPageLink('slots')))]
  expect(findActiveItem(items, home)?.sys.id).toBe('2')
  expect(findActiveItem(items)).toBeUndefined()
})
