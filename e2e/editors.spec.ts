/*
 * Changes the content that editors control, such as tabs, menus, pages and texts, and checks that
 * the app still leads somewhere when that content is renamed, incomplete, mistyped or gone. edit
 * hands the tests the live objects of the world together with builders for menu entries, so a
 * change made before a visit is what the app receives. A change made after a visit is followed by
 * a step that makes the app read again, such as another language, a reload or a new visit to the
 * page.
 */
import type { Page } from '@playwright/test'
import type { Entry } from '../standin/cms/entry'
import type { World } from '../standin/world'
import { button, gameCard, heading, logInButton, tab, text } from './hands'
import { expect, test } from './test'

test.use({ tenant: 'VelmoraNL' })

const missing = (page: Page) => text(page, 'This page is not available.')

/**
 * Ids carry the tenant as a prefix, so 'page-privacy' is looked up as 'velmoranl_page-privacy'. An
 * id that does not exist gets past the compiler as undefined and fails at its first use.
 */
const find = <Item extends { sys?: { id?: unknown } }>(entries: readonly Item[], id: string) =>
  entries.find(({ sys }) => sys?.id === `velmoranl_${id}`)!

/** What editors can change: the bottom tabs, the side menu and the pages behind them. */
function edit({ content }: World) {
  const tabs = find(content.navigations, 'navigation-bottom-casino')
  const menu = find(content.navigations, 'navigation-side-menu-casino,sport')
  const toItem = (externalName: string, link: Partial<Entry<'LinkItem'>>) => {
    // 'Privacy' with a page becomes 'Privacy-page', and a link without a type ends in
    // '-undefined'. The entry and its link share this id, so two entries of the same name and type
    // in one menu need different ids set by hand.
    const id = `${externalName}-${link.linkType}`
    const shared = { sys: { id }, contentfulMetadata: tabs.contentfulMetadata }
    const mainLink = { __typename: 'LinkItem', ...shared, ...link }
    // The first tab serves as the pattern for whatever else an entry holds, so the tabs must not
    // be empty when this runs.
    return { ...tabs.navigationItemsCollection![0]!, ...shared, externalName, mainLink } as Entry<'NavigationItem'>
  }
  const toPage = (name: string, page: Entry<'Page'> | null) => toItem(name, { linkType: 'page', page })
  return { tabs, menu, toItem, toPage, getPage: (id: string) => find(content.pages, `page-${id}`) }
}

test('the menu selects the tab of a page each time; without its tab the first one shows', async ({ page, world }) => {
  const { tabs, menu, toPage, getPage } = edit(world)
  const before = tabs.navigationItemsCollection!.slice(0, 2)
  tabs.navigationItemsCollection = [...before, toPage('Privacy', getPage('privacy'))]
  menu.navigationItemsCollection = [toPage('Our promise', getPage('privacy'))]
  await page.goto('/')
  for (let round = 0; round < 2; round++) {
    await tab(page, 'Casino').click()
    await tab(page, 'Site menu').click()
    await button(page, 'Our promise').click()
    await expect(tab(page, 'Privacy')).toHaveAttribute('aria-selected', 'true')
  }

  // Another language reads the menus anew.
  tabs.navigationItemsCollection = before
  await tab(page, 'Site menu').click()
  await text(page, 'EN').click()
  await text(page, 'Danish').click()
  await expect(tab(page, 'Privacy')).toHaveCount(0)
  await page.goBack()
  await expect(gameCard(page, 'Dragon Lantern')).toBeVisible()
})

test('a page that is gone says so in its tab and from the menu', async ({ page, world }) => {
  const { tabs, menu, toItem, toPage, getPage } = edit(world)
  // Refers to the privacy page but has the link type of the help; the last step of this test
  // relies on that contradiction.
  const help = toItem('Answers', { linkType: 'help', page: getPage('privacy') })
  tabs.navigationItemsCollection = [tabs.navigationItemsCollection![0]!, toPage('Old', null), help]
  menu.navigationItemsCollection = [toPage('Later', { ...getPage('privacy'), pageType: 'of a later version' })]
  await page.goto('/')
  await tab(page, 'Old').click()
  await expect(missing(page)).toBeVisible()
  await button(page, 'Go back').click()
  await expect(tab(page, 'Casino')).toHaveAttribute('aria-selected', 'true')

  await tab(page, 'Site menu').click()
  // Two quick clicks may open the page just once, as a single step back has to reach the tabs.
  await button(page, 'Later').dblclick()
  await expect(missing(page)).toBeVisible()
  await page.goBack()
  await expect(tab(page, 'Casino')).toBeVisible()

  // The tab still refers to this page but now leads to the help, so the address opens the page without the tab.
  await page.goto('/en/privacy')
  await expect(heading(page, 'Privacy').last()).toBeVisible()
})

test('a page for players asks visitors to log in, and leads back to the text with its link', async ({
  page,
  world,
}) => {
  const { tabs, toPage, getPage } = edit(world)
  tabs.navigationItemsCollection = [...tabs.navigationItemsCollection!, toPage('Tables', getPage('royal-tables'))]
  getPage('terms-and-conditions').richText!.json = 'Sit down at [our tables](/en/royal-tables).'
  await page.goto('/en/terms-and-conditions')
  await text(page, 'our tables').dblclick()
  await expect(logInButton(page)).toBeVisible()
  await button(page, 'Go back').click()
  await expect(text(page, 'our tables')).toBeVisible()
})

test('rows without anything for visitors do not keep the games away', async ({ page, world }) => {
  const { getPage } = edit(world)
  const [first] = getPage('casino').tabsCollection!
  const layout = first!.layout as Entry<'SlidersLayout'>
  const lastPlayed = find(layout.slidersCollection as Entry<'GamesSlider'>[], 'recent')
  // Puts the row of last played games five times in front. It has nothing to show to a visitor, so
  // the games come into view only if the app looks past these copies.
  layout.slidersCollection = [...Array.from({ length: 5 }, () => lastPlayed), ...layout.slidersCollection!]
  // Neither a path name nor the address points to this tab now, and its games still have to
  // appear.
  first!.pathName = null
  await page.goto('/en/casino?tab=gone')
  await expect(gameCard(page, 'Dragon Lantern')).toBeVisible()
})

test('links of a text lead home or say that nothing is there', async ({ page, world }) => {
  const { getPage } = edit(world)
  const home = `https://${world.buildSettings.HOSTNAME}`
  getPage('privacy').richText!.json =
    `Play [a game](/en/casino/games/of/old), read [a story](/en/blogs/gone), [the news](/en/news) and [our terms](/en/terms-and-conditions), or go [home](${home}).`
  await page.goto('/en/privacy')
  for (const link of ['a game', 'a story']) {
    await text(page, link).click()
    await expect(missing(page)).toBeVisible()
    // Reload is the offer for a failed request; a page that does not exist gets none.
    await expect(page.getByText('Reload')).toHaveCount(0)
    await page.goBack()
  }
  // A page that was missing opens once it has been published.
  await text(page, 'the news').click()
  await expect(missing(page)).toBeVisible()
  world.content.pages.push({ ...getPage('terms-and-conditions'), urlIdentifier: 'news', label: 'News' })
  await page.goBack()
  await text(page, 'the news').click()
  await expect(heading(page, 'News')).toBeVisible()
  await page.goBack()
  // A page that is still on its way can be left.
  world.cms.delay = Infinity
  await text(page, 'our terms').click()
  await button(page, 'Go back').click()
  world.cms.delay = 0
  await text(page, 'home').click()
  await expect(tab(page, 'Casino')).toHaveAttribute('aria-selected', 'true')
})

test('the menu shows long names in full, and says when an entry leads nowhere', async ({ page, world }) => {
  const { menu, toItem, toPage, getPage } = edit(world)
  // What is left of the link to an entry that is no longer published.
  const gone = toItem('Gone', {})
  const long = toPage('How we look after you, your money and your time, day and night', getPage('privacy'))
  const last = toPage('The last one', getPage('privacy'))
  // Without a link of its own and with entries below it, this entry becomes a group. The second
  // long entry gets its own id, since a plain copy would repeat that of the first.
  const group = {
    ...toItem('Group', {}),
    mainLink: null,
    navigationItemsCollection: [long, { ...long, sys: { id: '2' } }, last],
  }
  menu.navigationItemsCollection = [group, gone]
  await page.setViewportSize({ width: 320, height: 700 })
  await page.goto('/')
  await tab(page, 'Site menu').click()
  await button(page, 'Group').click()
  // The rows may move while the group unfolds, so the measuring is repeated until it holds. With a
  // last row at 300 that is 48 high, 'Gone' must start at 348 or lower.
  await expect(async () => {
    const [row, next] = await Promise.all(['The last one', 'Gone'].map(name => button(page, name).boundingBox()))
    expect(next!.y).toBeGreaterThanOrEqual(row!.y + row!.height)
  }).toPass()
  await button(page, 'Gone').click()
  await expect(missing(page)).toBeVisible()
})

test('a text among the tabs of the other half opens there', async ({ page, world }) => {
  const { tabs, toPage, getPage } = edit(world)
  // Changes the page in the world itself and returns that same object, so the tab made from it has
  // the new context too.
  const privacy = Object.assign(getPage('privacy'), { context: 'sport' })
  tabs.navigationItemsCollection = [tabs.navigationItemsCollection![0]!, toPage('Privacy', privacy)]
  await page.goto('/')
  await tab(page, 'Privacy').click()
  await expect(tab(page, 'Privacy')).toHaveAttribute('aria-selected', 'true')
  await tab(page, 'Casino').click()
  await expect(gameCard(page, 'Dragon Lantern')).toBeVisible()
})

test('a copied tab of the lobby opens, and an empty one says so', async ({ page, world }) => {
  const [first, slots] = edit(world).getPage('casino').tabsCollection!
  // The copy keeps the path name of the slots tab, so that cannot tell the two apart. With the
  // categories taken out and a search for 'koi', it shows Neon Koi but not Dragon Lantern.
  const copy = { ...slots!, label: 'Koi', layout: { ...slots!.layout!, categories: null, searchString: 'koi' } }
  edit(world).getPage('casino').tabsCollection = [
    first!,
    slots!,
    copy as Entry<'Tab'>,
    { ...first!, pathName: 'x', label: 'Empty', layout: null },
  ]
  await page.goto('/')
  await tab(page, 'Koi').click()
  await expect(tab(page, 'Koi')).toHaveAttribute('aria-selected', 'true')
  await expect(gameCard(page, 'Neon Koi')).toBeVisible()
  await expect(button(page, /^Dragon Lantern/)).toHaveCount(0)
  await tab(page, 'Empty').click()
  await expect(missing(page)).toBeVisible()
})

test('a hub without content of its own comes to an end', async ({ page, world }) => {
  world.buildSettings.CONTENTFUL_TAG_HUB = ''
  edit(world).getPage('privacy').richText!.json = `See [the hub](https://${world.buildSettings.HOSTNAME_HUB}).`
  await page.goto('/en/privacy')
  await text(page, 'the hub').click()
  await expect(page.locator('iframe[src*="private-footer"]').last()).toBeVisible()
  await expect(page.getByRole('progressbar')).toHaveCount(0)
})

test('a slip of the pen in a row or a menu leaves the rest in place', async ({ page, world }) => {
  const { tabs, getPage } = edit(world)
  const [first] = getPage('casino').tabsCollection!
  const rows = (first!.layout as Entry<'SlidersLayout'>).slidersCollection as Entry<'GamesSlider'>[]
  // Object.assign lets values through that the types would refuse, as an editor's mistake would
  // arrive. The row has to survive them, since its title is looked for at the end.
  Object.assign(find(rows, 'jackpots'), { categories: 'Slots', games: [7], studios: {} })
  tabs.navigationItemsCollection = []
  await page.goto('/')
  await expect(tab(page, 'Sport')).toHaveAttribute('aria-selected', 'true')
  await expect(logInButton(page)).toBeVisible()
  await tab(page, 'Casino').click()
  await expect(gameCard(page, 'Dragon Lantern')).toBeVisible()
  await expect(text(page, 'Jackpots')).toBeVisible()
})

test('a lobby that was renamed opens at the next start', async ({ page, world }) => {
  const { getPage } = edit(world)
  await page.goto('/')
  await expect(gameCard(page, 'Dragon Lantern')).toBeVisible()
  // The copy on the device is written about once a second.
  await page.waitForTimeout(1500)
  getPage('casino').urlIdentifier = 'games'
  // For the reloaded page the copy on the device is now more than 200 seconds old.
  await page.clock.install({ time: Date.now() + 200_000 })
  await page.reload()
  // The card below could also come from the copy on the device, so the request for the new name is
  // what proves that the change was noticed.
  await expect.poll(() => world.cms.requests.some(({ variables }) => variables.urlIdentifier === 'games')).toBe(true)
  await expect(missing(page)).toBeHidden()
  await expect(gameCard(page, 'Dragon Lantern')).toBeVisible()
})
