/*
 * Checks the guards, the platform filter and the choice of a tab's page. The guards run from one
 * table, each row giving the name of a guard, an entry and the expected answer, so a new case is
 * just another row. The entries are cut down to the fields that the guard looks at.
 */
import * as guards from './guards'
import { isForPlatform } from './isForPlatform'

/**
 * The map finds a guard by the name in its row, with its type widened to unknown because the
 * signatures differ.
 */
const byName = new Map<string, unknown>(Object.entries(guards))
const address = { url: '' }
/**
 * One null and one filled item: a single filled one is enough for a menu to count.
 */
const navigationItemsCollection = { items: [null, {}] }

// Many rows differ from an accepted one in a single detail, so a failure points at the rule:
// 'grand casino' passes and 'grand-casino' doesn't, and 'poker' spoils a context list that
// 'casino' alone would not.
test.each([
  ['isNavigationCollectionItem', { type: 'bottom', context: [], navigationItemsCollection }, true],
  ['isNavigationCollectionItem', { type: 'bottom', context: [], navigationItemsCollection: { items: [null] } }, false],
  ['isNavigationCollectionItem', { type: 'bottom', context: null, navigationItemsCollection }, false],
  ['isNavigationCollectionItem', { type: 'bottom', context: ['casino', 'poker'], navigationItemsCollection }, false],
  ['isNavigationCollectionItem', { type: 'middle', context: ['casino'], navigationItemsCollection }, false],
  ['isGamblingHall', { gamblingHallId: '1', name: 'Hall', type: 'grand casino' }, true],
  ['isGamblingHall', { gamblingHallId: '1', name: 'Hall', type: 'grand-casino' }, false],
  ['isGamblingHall', { gamblingHallId: '1', name: '', type: 'casino' }, false],
  ['isConfigurationCollectionItem', { globalSearchCardVariant: null }, true],
  ['isConfigurationCollectionItem', null, false],
  ['isBanner', { image: address, mobileImage: address }, true],
  ['isBanner', { image: address, mobileImage: address, rive: { url: null } }, false],
  ['isBanner', { image: address, mobileImage: null }, false],
  ['isSportbookBanners', { topCenterVariant: '', abovejackpotVariant: 'jackpot' }, true],
  ['isSportbookBanners', { topCenterVariant: '' }, false],
  ['isJackpotSection', { type: 'ClendroJackpot' }, true],
  ['isJackpotSection', { type: 'Jackpots' }, false],
  ['isPromoCalendarPage', { pageType: 'promotional-calendar' }, false],
  ['isNewsContent', { sys: { id: '' } }, false],
  ['isSupportedGamesTemplate', undefined, true],
  ['isSupportedGamesTemplate', ['square', null], true],
  ['isSupportedGamesTemplate', ['square', 'hologram'], false],
])('%s of %j is %s', (name, entry, expected) => {
  // A misspelt name finds undefined, and calling that throws, so the row fails rather than passing
  // unnoticed.
  expect((byName.get(name) as (entry: unknown) => boolean)(entry)).toBe(expected)
})

// Null names no platform, so a list with nothing else is for everyone; ['iOSApp'] does name one,
// and shuts this app out.
test.each([
  [undefined, true],
  [[null, ''], true],
  [['iOSApp', 'AndroidApp'], true],
  [['iOSApp'], false],
])('an entry for %j is for this app: %s', (platforms, expected) => {
  expect(isForPlatform(platforms)).toBe(expected)
})

test('a tab belongs to its own page, else to the first one that links to it', () => {
  const [own, linking] = ['own', 'linking'].map(urlIdentifier => ({ urlIdentifier, context: 'casino' }))
  const linkedFrom = { pageCollection: { items: [linking!] } }
  // toBe compares identity, so the page must be handed on as it is, not copied.
  expect(guards.getTabPage({ page: own, linkedFrom })).toBe(own)
  expect(guards.getTabPage({ page: null, linkedFrom })).toBe(linking)
  expect(guards.getTabPage({ page: null, linkedFrom: null })).toBeUndefined()
})
