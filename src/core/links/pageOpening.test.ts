import type { NavigationContextKind } from '@/base/NavigationContextKind'
import type { LinkItemFragment } from '@/core/contentful/documents/shared'
import { findTabPage, getPageOpening } from './pageOpening'

test.each([
  { pageType: 'tabs', isTab: false, isLoggedIn: false, opening: 'main' },
  { pageType: 'rich-text', isTab: false, isLoggedIn: false, opening: 'above' },
  { pageType: 'rich-text', isTab: true, isLoggedIn: false, opening: 'main' },
  { pageType: 'tournaments', isTab: true, isLoggedIn: false, opening: 'main' },
  // Its tab has nothing to show.
  { pageType: 'vault', isTab: true, isLoggedIn: true, opening: 'above' },
  { pageType: 'vault', isTab: true, isLoggedIn: false, opening: 'login' },
  { pageType: 'altenar', urlIdentifier: 'bets', isTab: false, isLoggedIn: false, opening: 'login' },
  { pageType: 'altenar', urlIdentifier: 'bets', isTab: false, isLoggedIn: true, opening: 'main' },
  { pageType: 'of a later version', isTab: true, isLoggedIn: false, opening: 'missing' },
  { pageType: null, isTab: false, isLoggedIn: true, opening: 'missing' },
])(
  'a page of type $pageType, tab: $isTab, logged in: $isLoggedIn, opens: $opening',
  ({ pageType, urlIdentifier = 'here', opening, ...visit }) => {
    expect(getPageOpening({ pageType, urlIdentifier }, { ...visit, sportHistory: 'bets' })).toBe(opening)
  },
)

const toItem = (urlIdentifier: string | null, pageType = 'rich-text', linkType = 'page') => ({
  mainLink: { linkType, page: { urlIdentifier, pageType } } as LinkItemFragment,
})
const menus = [
  { type: 'bottom', context: ['sport'], items: [toItem('bets')] },
  {
    type: 'bottom',
    context: ['casino'],
    items: [null, toItem(null), toItem('slots'), toItem('safe', 'vault'), toItem('old', 'rich-text', 'help')],
  },
  { type: 'side-menu', context: ['casino'], items: [toItem('terms')] },
].map(({ items, ...menu }) => ({
  ...menu,
  context: menu.context as NavigationContextKind[],
  navigationItemsCollection: { items },
}))

test.each([
  { urlIdentifier: 'slots', inCasino: true, anywhere: true },
  { urlIdentifier: 'bets', inCasino: false, anywhere: true },
  { urlIdentifier: 'terms', inCasino: false, anywhere: false },
  { urlIdentifier: 'safe', inCasino: false, anywhere: false },
  // What the link led to before an editor changed its kind.
  { urlIdentifier: 'old', inCasino: false, anywhere: false },
  { urlIdentifier: undefined, inCasino: false, anywhere: false },
])('a tab shows $urlIdentifier in the casino: $inCasino, anywhere: $anywhere', ({ urlIdentifier, ...shown }) => {
  const inCasino = !!findTabPage(menus, urlIdentifier, ['casino'])
  expect({ inCasino, anywhere: !!findTabPage(menus, urlIdentifier) }).toEqual(shown)
})
