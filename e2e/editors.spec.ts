import type { Page } from '@playwright/test'
import type { Entry } from '../standin/cms/entry'
import type { World } from '../standin/world'
import { expect, test } from './test'

test.use({ tenant: 'VelmoraNL' })

const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true })
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true })
const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true })
const missing = (page: Page) => page.getByText('This page is not available.').filter({ visible: true })

const find = <Item extends { sys?: { id?: unknown } }>(entries: readonly Item[], id: string) =>
  entries.find(({ sys }) => sys?.id === `velmoranl_${id}`)!

/** What editors can change: the bottom tabs, the side menu and the pages behind them. */
function edit({ content }: World) {
  const tabs = find(content.navigations, 'navigation-bottom-casino')
  const menu = find(content.navigations, 'navigation-side-menu-casino,sport')
  const toItem = (externalName: string, link: Partial<Entry<'LinkItem'>>) => {
    const id = `${externalName}-${link.linkType}`
    const shared = { sys: { id }, contentfulMetadata: tabs.contentfulMetadata }
    const mainLink = { __typename: 'LinkItem', ...shared, ...link }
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
  await page.getByText('EN', { exact: true }).click()
  await page.getByText('Danish').click()
  await expect(tab(page, 'Privacy')).toHaveCount(0)
  await page.goBack()
  await expect(button(page, 'Dragon Lantern').first()).toBeVisible()
})

test('a page that is gone says so in its tab, from the menu and by its address', async ({ page, world }) => {
  const { tabs, menu, toItem, toPage, getPage } = edit(world)
  const help = toItem('Answers', { linkType: 'help', page: getPage('privacy') })
  tabs.navigationItemsCollection = [tabs.navigationItemsCollection![0]!, toPage('Old', null), help]
  menu.navigationItemsCollection = [toPage('Later', { ...getPage('privacy'), pageType: 'of a later version' })]
  await page.goto('/')
  await tab(page, 'Old').click()
  await expect(missing(page)).toBeVisible()
  await button(page, 'Go back').click()
  await expect(tab(page, 'Casino')).toHaveAttribute('aria-selected', 'true')

  await tab(page, 'Site menu').click()
  await button(page, 'Later').dblclick()
  await expect(missing(page)).toBeVisible()
  await page.goBack()
  await expect(tab(page, 'Casino')).toBeVisible()

  await page.goto('/en/nowhere')
  await expect(missing(page)).toBeVisible()
  // The tab that led here once leads to the help now.
  await page.goto('/en/privacy')
  await expect(heading(page, 'Privacy')).toBeVisible()
})

test('a page for players asks visitors to log in, and leads back to the text with its link', async ({
  page,
  world,
}) => {
  const { tabs, toPage, getPage } = edit(world)
  tabs.navigationItemsCollection = [...tabs.navigationItemsCollection!, toPage('Tables', getPage('royal-tables'))]
  getPage('terms-and-conditions').richText!.json = 'Sit down at [our tables](/en/royal-tables).'
  await page.goto('/en/terms-and-conditions')
  await page.getByText('our tables').dblclick()
  await expect(button(page, 'Log in')).toBeVisible()
  await button(page, 'Go back').click()
  await expect(page.getByText('our tables')).toBeVisible()
})

test('rows without anything for visitors do not keep the games away', async ({ page, world }) => {
  const { getPage } = edit(world)
  const [first] = getPage('casino').tabsCollection!
  const layout = first!.layout as Entry<'SlidersLayout'>
  const lastPlayed = find(layout.slidersCollection as Entry<'GamesSlider'>[], 'recent')
  layout.slidersCollection = [...Array.from({ length: 5 }, () => lastPlayed), ...layout.slidersCollection!]
  first!.pathName = null
  await page.goto('/en/casino?tab=gone')
  await expect(button(page, 'Dragon Lantern').first()).toBeVisible()
})
