/*
 * Drives the app through a lost connection, a closed sheet, a stay in the background and a picture
 * that fails, and checks what the player still sees. The state is prepared in the world or the
 * browser context, and the assertions wait for the screen to follow. Where time matters, the
 * page's clock is installed before the first visit.
 */
import type { Page } from '@playwright/test'
import { refuse } from '../standin/rest/call'
import { button, heading, passLimits, passTime, text, toast } from './hands'
import { expect, test } from './test'

test.use({ tenant: 'VelmoraNL' })

const offline = (page: Page) => text(page, 'You are offline.')
const online = (page: Page) => text(page, 'You are back online.')

test('a notice that stays gives way to an error and comes back', async ({ page, context, world, loggedIn: _ }) => {
  // Dutch players are told every half hour how long they have been logged in.
  world.player.startup.startCurrentSession = Date.now() / 1000 - 29 * 60
  await page.clock.install()
  await page.goto('/')
  // The sheet with the limits closes by itself after ten seconds. A toast in it would then start its time again.
  await passLimits(page)
  // The session began 29 minutes ago, or 1740 seconds, so one more minute brings it to the 1800
  // seconds that the notice speaks of.
  await passTime(page, world, 60_000)
  const notice = text(page, 'You have been logged in for 30 minutes.')
  await expect(notice).toBeVisible()

  await context.setOffline(true)
  await expect(offline(page)).toBeVisible()
  await expect(notice).toBeHidden()
  await context.setOffline(false)
  await expect(online(page)).toBeVisible()
  await expect(notice).toBeVisible()
  // Were this toast still there, the Close button below might be its own rather than the notice's.
  await expect(online(page)).toBeHidden()

  await button(toast(page), 'Close').click()
  await expect(notice).toBeHidden()
})

test('a toast outlives the sheet that it was shown in', async ({ page, context, loggedIn: _ }) => {
  await page.goto('/')
  await passLimits(page)
  await button(page, /^Notifications/)
    .first()
    .click()
  const notifications = page.getByRole('dialog').filter({ has: heading(page, 'Notifications') })
  await expect(notifications).toBeVisible()
  await context.setOffline(true)
  // Looked up inside the sheet, to be sure that the toast was there before Escape takes the sheet
  // away.
  await expect(text(notifications, 'You are offline.')).toBeVisible()

  await page.keyboard.press('Escape')
  await expect(notifications).toBeHidden()
  await expect(offline(page)).toBeVisible()
  await context.setOffline(false)
  await expect(online(page)).toBeVisible()
  await expect(toast(page)).toHaveCount(0)
})

test('a countdown that ended in the background is over on return', async ({ page, world, loggedIn: _ }) => {
  await page.clock.install()
  world.rest.GetUserBalance = refuse(429)
  await page.goto('/')
  await expect(page.getByRole('timer')).toBeVisible()

  // Timers stand still in the background; the clock does not.
  await page.clock.pauseAt(Date.now() + 1000)
  // Moves the time on by an hour without firing timers, so the countdown still stands on the next
  // line. The event sent by hand then plays the return.
  await page.clock.setSystemTime(Date.now() + 3_600_000)
  await expect(page.getByRole('timer')).toBeVisible()
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')))
  await expect(page.getByRole('timer')).toBeHidden()
})

test('a picture that does not come leaves its placeholder in view', async ({ page }) => {
  await page.route('**/outside/**', route =>
    route.request().resourceType() === 'image' ? route.abort() : route.fallback(),
  )
  await page.goto('/en/s?searchString=lantern')
  const picture = page
    .getByRole('button', { name: /^Dragon Lantern/ })
    .locator('img')
    .first()
  await expect(picture).toHaveAttribute('src', /^data:/)
  await expect(picture).toHaveCSS('background-image', /^url\("data:image/)
})
