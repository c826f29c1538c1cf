/*
 * Drives the booster pack screen, its history and the popup for a newly given pack in a browser,
 * against a simulated `world`. Most tests first cut down or alter `world.player`, then navigate,
 * so that the app's first read already meets the changed state. They then act as the player would
 * and compare the screen with that same player object or with the recorded claims. `countClaims`
 * has to start listening before the pack is opened, since requests sent earlier are not reported
 * to it.
 */
import type { Page } from '@playwright/test'
import { createNotification } from '../standin/notifications'
import { button, passLimits, text, toast } from './hands'
import { expect, test } from './test'

// Naming the fixture is what sets it up: Playwright prepares it for a test or hook that asks for
// it, so there is nothing else to do here.
test.beforeEach(({ loggedIn }) => loggedIn)

/** Opens the pack in view. The packs beside it have the same button, but it is disabled. */
const openPack = (page: Page) => page.getByRole('button', { name: 'Open', exact: true, disabled: false }).click()

/** Counts the packs that the app asks to open. */
function countClaims(page: Page) {
  // The caller gets this same array, and the listener goes on filling it. It is therefore read
  // after the action and not copied at the start.
  const claims: unknown[] = []
  page.on('request', request => {
    // Reading the packs may use the same address, so the method is compared too.
    if (request.method() === 'POST' && request.url().endsWith('/booster-pack/')) claims.push(request.postDataJSON())
  })
  return claims
}

/** Only a quick movement counts, so each step carries its own time: a busy machine may be slow at them. */
async function swipe(page: Page) {
  const { width, height } = page.viewportSize()!
  // Playwright's own mouse takes no timestamps, so the events go through the DevTools protocol,
  // which exists in Chromium alone.
  const mouse = await page.context().newCDPSession(page)
  // The protocol counts time in seconds, while `Date.now()` gives milliseconds.
  const start = Date.now() / 1000
  // Step 0 lies at 80% of the width and step 12 at 0.8 - 12 * 0.05 = 20%, with 12 / 100 = 0.12 s
  // between them. On a screen 400 wide that is a drag from 320 to 80, however long the calls
  // really take.
  const move = (type: 'mousePressed' | 'mouseMoved' | 'mouseReleased', step: number) =>
    mouse.send('Input.dispatchMouseEvent', {
      type,
      x: width * (0.8 - step * 0.05),
      y: height / 2,
      button: 'left',
      buttons: 1,
      clickCount: 1,
      timestamp: start + step / 100,
    })
  await move('mousePressed', 0)
  for (let step = 1; step <= 12; step++) await move('mouseMoved', step)
  // Released at the place and time of the last movement, so no pause at the end lowers the speed.
  await move('mouseReleased', 12)
}

test('a pack is swiped to and opened once, and its prize is paid and kept in the history', async ({ page, world }) => {
  const { boosterPacks, balance } = world.player
  // Copied as a number, because opening the pack changes the `balance` object itself.
  const { totalCash } = balance
  const claims = countClaims(page)
  await page.goto('/en/promotions/boosterPacks')
  await expect(text(page, 'Treasure pack')).toBeVisible()
  await swipe(page)
  await expect(button(page, 'Previous page')).toBeEnabled()
  await openPack(page)
  await expect(text(page, 'You won')).toBeInViewport()
  await expect(text(page, '€ 10 cash')).toBeInViewport()
  // Equality with a list of one proves both that a single request went out and that the swipe led
  // to the pack at index 1.
  expect(claims).toEqual([{ boosterPackId: boosterPacks.packs[1]!.id }])
  expect(balance.totalCash).toBe(totalCash + 10)

  await button(page, 'History').click()
  await expect(text(page, '€ 10 cash')).toBeVisible()
  await button(page, 'Active').click()
  await expect(text(page, 'Treasure pack')).toBeVisible()
  await expect(page.getByText('Champions pack')).toHaveCount(0)
})

test('the prize of a pack opens its address, and is still in view afterwards', async ({ page, world }) => {
  // Leaves the pack at index 0 and drops the two after it, so no swipe is needed to reach it.
  world.player.boosterPacks.packs.splice(1, 2)
  await page.goto('/en/promotions/boosterPacks')
  const timeLeft = text(page, /\d+h \d+m \d+s/)
  await expect(timeLeft).toBeVisible()
  await openPack(page)
  await expect(button(page, 'View prize')).toBeVisible()
  await expect(timeLeft).toBeHidden()
  await button(page, 'View prize').click()
  await expect(text(page, 'My Free spins')).toBeVisible()
  await button(page, 'Go back').click()
  await expect(text(page, '20 free spins')).toBeVisible()
})

test('a pack that has expired says so in place of its animation', async ({ page, world }) => {
  // Drops the first two packs, which brings the one that was at index 2 into view.
  world.player.boosterPacks.packs.splice(0, 2)
  await page.goto('/en/promotions/boosterPacks')
  await openPack(page)
  await expect(text(page, 'Failed to claim Lucky pack')).toBeVisible()
  await expect(text(page, 'The Lucky pack has expired.')).toBeVisible()
})

test('packs that could not be read are not told as none', async ({ page, world }) => {
  world.boosterPackRefusals = [{ status: 400, isRead: true }]
  await page.goto('/en/promotions/boosterPacks')
  await expect(text(page, 'Failed to load your booster packs')).toBeVisible()
  await button(page, 'Reload').click()
  await expect(text(page, 'Treasure pack')).toBeVisible()
})

test('a reload also renews a token that has run out', async ({ page, world }) => {
  // Just one token is replaced. Repeating the read with it would fail again, so the packs appear
  // only if the reload fetches another token as well.
  world.once.GetBoosterPackToken = () => ({ token: 'old' })
  await page.goto('/en/promotions/boosterPacks')
  await button(page, 'Reload').click()
  await expect(text(page, 'Treasure pack')).toBeVisible()
})

test('while promotions are frozen a pack stays closed, and can be opened later', async ({ page, world }) => {
  const claims = countClaims(page)
  world.player.boosterPacks.packs.splice(1, 2)
  world.player.startup.allowedToReceivePromotions = { isAllowed: true, isFrozen: true, reasonsFrozen: [] }
  await page.goto('/en/promotions/boosterPacks')
  // The note that they are frozen lies over the pack.
  await button(page, 'Open').press('Enter')
  await expect(toast(page)).toContainText('Promotions paused')
  await expect(button(page, 'Open')).toBeVisible()
  expect(claims).toEqual([])
})

test('a pack that has just been given pops up and is opened there', async ({ page, world }) => {
  const { packs } = world.player.boosterPacks
  const pack = packs[1]!
  world.player.notifications = [
    createNotification(
      'BoosterPackAwarded',
      {
        boosterPackNameTranslations: [{ language: 'EN', content: 'Champions pack' }],
        boosterPackName: 'Champions pack',
        boosterPackUserStateId: pack.id,
        expiryDate: pack.expirationDate,
        claimable: true,
        renderMode: 'Rive' as never,
        riveAnimations: {
          imageItems: [{ imageSourcePath: 'https://animations.casinos.example/packs/champions-classic.riv' }],
        },
      },
      { notificationStyle: 'Popup' },
    ),
  ]
  await page.goto('/')
  await passLimits(page)
  await openPack(page)
  await expect(text(page, '€ 10 cash')).toBeVisible()
  // The notification carries the id of a pack that the player really has, so opening it in the
  // popup must mark this very object as claimed.
  expect(pack.claimDate).toBeDefined()
  await button(page, 'Close').click()
  await expect(page.getByText('€ 10 cash')).toHaveCount(0)
})
