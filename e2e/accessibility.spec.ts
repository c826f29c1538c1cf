import { AxeBuilder } from '@axe-core/playwright'
import type { Page } from '@playwright/test'
import { expect, test } from './test'

test.use({ tenant: 'VelmoraNL' })

/** An address, what is pressed there if the screen lies behind it, and a text that tells when it is shown. */
const screens: Record<string, { path: string; press?: string | RegExp; text: string }> = {
  'the lobby': { path: '/', text: 'Popular now' },
  'the search': { path: '/en/s?searchString=lantern', text: 'All results (3)' },
  'the game sheet': { path: '/en/s?searchString=lantern', press: /^Dragon Lantern/, text: 'Play now' },
  'the side menu': { path: '/', press: 'Site menu', text: 'EN' },
  "the player's menu": { path: '/', press: 'Open the menu', text: 'Total balance' },
  'the help page': { path: '/en/help', text: 'Popular articles' },
  notifications: { path: '/', press: 'Notifications', text: 'Mark all as read' },
}

/** Clear layers over the whole page, such as the one for toasts, would hide the ground of every text from the check. */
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
}

for (const [name, { path, press, text }] of Object.entries(screens)) {
  test(`everybody can read and use ${name}`, async ({ page, loggedIn: _ }) => {
    // The Dutch overview of limits has been seen, so it does not cover the screens.
    await page.addInitScript(() => localStorage.setItem('app\\limit-overview-store', '{"lastShownContext":"casino"}'))
    await page.goto(path)
    if (press)
      await page
        .getByRole('button', { name: press })
        .or(page.getByRole('tab', { name: press }))
        .first()
        .click()
    await expect(page.getByText(text).first()).toBeVisible()
    await expectNoFaults(page)
  })
}

test('Enter opens a link, the space bar makes a choice', async ({ page, loggedIn: _ }) => {
  await page.goto('/en/account/settings')
  await page.getByRole('link', { name: 'Theme' }).press('Enter')
  const dark = page.getByRole('radio', { name: 'Dark' })
  await dark.press('Space')
  await expect(dark).toBeChecked()
})

test('everybody can read and use the login page', async ({ page }) => {
  await page.goto('/')
  await page.getByRole('button', { name: 'Log in' }).click()
  await expect(page.frameLocator('[data-testid="login-page"]').getByText('Robin').first()).toBeVisible()
  await expectNoFaults(page)
})
