import { AxeBuilder } from '@axe-core/playwright'
import type { Page } from '@playwright/test'
import { button, game, gameCard, link, logInButton, loginPage, menuButton, tab, text } from './hands'
import { expect, test } from './test'

test.use({ tenant: 'VelmoraNL' })

/** An address, what is pressed there if the screen lies behind it, and words that tell when it is shown. */
const screens: Record<string, { path: string; press?: string | RegExp; words: string }> = {
  'the lobby': { path: '/', words: 'Popular now' },
  'the search': { path: '/en/s?searchString=lantern', words: 'All results (3)' },
  'the game sheet': { path: '/en/s?searchString=lantern', press: /^Dragon Lantern/, words: 'Play now' },
  'the side menu': { path: '/', press: 'Site menu', words: 'EN' },
  "the player's menu": { path: '/', press: 'Open the menu', words: 'Total balance' },
  'the help page': { path: '/en/help', words: 'Popular articles' },
  'finished missions': { path: '/en/promotions/missions', press: 'Completed', words: 'Fruit harvest' },
  "the club's ranks": { path: '/en/club', press: /Silver/, words: 'Gold' },
  'the game history': { path: '/en/history/gameplay', words: 'Play now' },
  'the themes': { path: '/en/account/settings/change-theme', words: 'Dark' },
  notifications: { path: '/', press: /^Notifications/, words: 'Mark all as read' },
}

/** Hides transparent layers over the whole page, such as that for toasts: the check sees no background behind them. */
const removeClearLayers = (page: Page) =>
  page.evaluate(() => {
    for (const element of document.querySelectorAll<HTMLElement>('body *')) {
      const isClear = !element.innerText && !element.querySelector('img, iframe')
      if (isClear && element.clientHeight >= innerHeight) element.style.display = 'none'
    }
  })

async function expectNoFaults(page: Page) {
  for (const colorScheme of ['light', 'dark'] as const) {
    await page.emulateMedia({ colorScheme })
    await removeClearLayers(page)
    const { violations } = await new AxeBuilder({ page }).options({ resultTypes: ['violations'] }).analyze()
    const faults = violations.filter(({ impact }) => impact === 'serious' || impact === 'critical')
    const places = faults.flatMap(({ id, nodes }) => nodes.map(({ html, any }) => `${id}: ${html} ${any[0]?.message}`))
    expect(places, colorScheme).toEqual([])
  }
  // Those at the ends of a sheet only lead back into it.
  await expect(page.locator('[tabindex="0"]:not([role], :empty)').filter({ visible: true })).toHaveCount(0)
}

for (const [name, { path, press, words }] of Object.entries(screens)) {
  test(`everybody can read and use ${name}`, async ({ page, loggedIn: _ }) => {
    // The Dutch overview of limits has been seen, so it does not cover the screens.
    await page.addInitScript(() => localStorage.setItem('app\\limit-overview-store', '{"lastShownContext":"casino"}'))
    await page.goto(path)
    if (press) await button(page, press).or(tab(page, press)).first().click()
    await expect(text(page, words).first()).toBeVisible()
    await expectNoFaults(page)
  })
}

test('Enter opens a link, the space bar makes a choice', async ({ page, loggedIn: _ }) => {
  await page.goto('/en/account/settings')
  await link(page, 'Theme').press('Enter')
  const dark = page.getByRole('radio', { name: 'Dark' })
  await dark.press('Space')
  await expect(dark).toBeChecked()
})

test('everybody can read and use the login page', async ({ page }) => {
  await page.goto('/')
  await logInButton(page).click()
  await expect(loginPage(page).contentFrame().getByText('Robin').first()).toBeVisible()
  await expectNoFaults(page)
})

test('the focus returns to what has opened a page, past the sheet or menu between them', async ({ page }) => {
  await page.goto('/')
  await gameCard(page, 'Dragon Lantern').press('Enter')
  await button(page, 'Play demo').press('Enter')
  await expect(game(page)).toBeVisible()
  await expect(page.getByRole('region', { name: 'Dragon lantern' })).toBeFocused()
  await page.goBack()
  await expect(gameCard(page, 'Dragon Lantern')).toBeFocused()
})

test('the menu has a name, and gets the focus back from the page that it led to', async ({ page, loggedIn: _ }) => {
  await page.goto('/en/account/settings')
  await menuButton(page).press('Enter')
  await expect(page.getByRole('region', { name: 'Account' })).toBeFocused()
  await button(page, 'Help').press('Enter')
  await expect(text(page, 'Popular articles')).toBeVisible()
  await page.goBack()
  await expect(menuButton(page)).toBeFocused()
})

test('the number of results is read out', async ({ page }) => {
  await page.goto('/en/s?searchString=lantern')
  await expect(page.getByRole('status').filter({ hasText: 'All results (3)' })).toHaveAttribute('aria-busy', 'false')
})
