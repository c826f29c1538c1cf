/*
 * Covers what several screens share: the banner for players who may not play, a layout that stays
 * put, the balance, the footer, the limits and the jackpot opt-in. Many tests replace or hold back
 * one answer of `world`, look at the screen in that state, then let the answer through and look
 * again. `hold` serves this: it returns a function that releases the answer, with a promise
 * `arrived` for the moment when the request has come in.
 */
import { refuse } from '../standin/rest/call'
import { button, heading, hold, link, text } from './hands'
import { expect, test } from './test'

// The Dutch overview of limits has been seen, so it does not cover the screens.
test.beforeEach(async ({ page, loggedIn: _ }) => {
  // Runs before the scripts of the page at each load, so it must be registered before a test
  // navigates. The doubled backslash stands for a single one in the stored key.
  await page.addInitScript(() => localStorage.setItem('app\\limit-overview-store', '{"lastShownContext":"casino"}'))
})

test.describe('a player who may not play', () => {
  test.use({ tenant: 'VelmoraBE' })

  test('reads every reason, with the way out of those that have one', async ({ page, world: { player } }) => {
    player.startup.allowedGames = {
      isAllowedToPlay: false,
      reasonsNotAllowedToPlay: ['BalanceLimitExceeded', 'Locked'],
    }
    await page.goto('/')
    const banner = page.getByRole('status').filter({ hasText: 'You are currently unable to play.' })
    await expect(banner).toHaveText(
      'You are currently unable to play. These are the reasons:' +
        '1.Your balance is above your balance limit. Request a withdrawal' +
        '2.Your account is locked.',
    )
    // A locked account offers no way out, so of the two reasons only the one about the balance has
    // a link.
    await expect(banner.getByRole('link')).toHaveCount(1)
    await banner.getByRole('link').click()
    await expect(text(page, /^withdraw/i).first()).toBeVisible()
  })

  test('reads a single reason as one sentence', async ({ page, world: { player } }) => {
    player.startup.allowedGames = { isAllowedToPlay: false, reasonsNotAllowedToPlay: ['EmailNotVerified'] }
    await page.goto('/')
    await expect(page.getByRole('status').filter({ hasText: 'not allowed to play' })).toHaveText(
      'You are not allowed to play real money games because your e-mail address has not been verified. Verify your e-mail address',
    )
    await link(page, 'Verify your e-mail address').click()
    await expect(page.getByTestId('ChangeEmailInput')).toBeVisible()
  })
})

test.describe('a late answer', () => {
  test.use({ tenant: 'Pellizo' })

  // Each row names the answer to hold back, the screen, the control whose place is measured, and a
  // text that shows that the answer has been drawn.
  for (const [operation, path, pressed, arriving] of [
    ['GetVerifications', '/en/account/verifications/bank-account', 'Add bank account', /BE96/],
    ['GetWithdrawalInfoV2', '/en/money/withdrawals', 'Cancel €40.00', 'Skrill'],
    ['GetLoyaltyStatus', '/en/club', 'Search Zentmart', 'Silver'],
    ['GetLoyaltyShop', '/en/club', 'Search Zentmart', /^Weekend boost/],
    ['GetLoyaltyShopMaxPurchasable', '/en/club', 'Search Zentmart', 'Club exclusives'],
  ] as const) {
    test(`to ${operation} moves nothing from under a finger`, async ({ page, world, loggedIn: _ }) => {
      // Some of these controls are found by their label and others as a button. Either will do, as
      // long as the two together match one element.
      const control = page.getByLabel(pressed).or(button(page, pressed))
      const answer = hold(world, operation)
      await page.goto(path)
      await answer.arrived
      // The rest of the page gets a second to settle once the held request is in. Otherwise a
      // shift caused by some other answer could be blamed on this one.
      await page.waitForTimeout(1000)
      const getTop = async () => Math.round((await control.boundingBox())!.y)
      const before = await getTop()
      answer()
      await expect(text(page, arriving).first()).toBeVisible()
      // Measured after the late text is visible, since before that nothing could have moved yet.
      // Rounding in `getTop` leaves out differences of less than a pixel.
      expect(await getTop()).toBe(before)
    })
  }
})

test('a balance that could not be read is read again by a press', async ({ page, world }) => {
  const answer = world.rest.GetUserBalance
  world.rest.GetUserBalance = refuse(400)
  await page.goto('/')
  const pill = button(page, 'Total balance: Reload')
  await expect(pill).toBeVisible()
  world.rest.GetUserBalance = answer
  await pill.click()
  await expect(button(page, '€80.00 Deposit')).toBeVisible()
})

test('the footer can be loaded again, is as high as its page, and its links open screens of the app', async ({
  page,
}) => {
  // Breaks the first load alone, so the press on `Reload` gets the real footer.
  await page.route('**/private-footer?*', route => route.abort(), { times: 1 })
  await page.goto('/en/discover')
  await button(page, 'Reload').click()
  const frame = page.locator('iframe[src*="private-footer"]')
  const footer = frame.contentFrame()
  // The body may have a fractional height while the frame has a whole one, so it is rounded up:
  // 412.3 must match a frame of 413.
  const getHeights = async () => [
    await frame.evaluate(element => element.clientHeight),
    await footer.locator('body').evaluate(body => Math.ceil(body.getBoundingClientRect().height)),
  ]
  await footer.getByText('About our licence').click()
  // The frame follows its content a moment after the text unfolds, so both heights are measured
  // again until they agree.
  await expect(async () => {
    const [view, content] = await getHeights()
    expect(view).toBe(content)
  }).toPass()

  await expect(frame).toHaveAttribute('src', /theme=light/)
  await page.emulateMedia({ colorScheme: 'dark' })
  await expect(frame).toHaveAttribute('src', /theme=dark/)

  // The text lies inside an element of its link.
  await footer.getByText('Play responsibly').click()
  await expect(text(page, /^responsible gaming/i).first()).toBeVisible()
  await page.goBack()
  await expect(footer.getByText('Play responsibly')).toBeVisible()
})

test('the strictest limit shows, with how much of it is used', async ({ page, world: { player } }) => {
  // A deposit could still be 100 - 80 = 20 under the daily limit and 500 - 100 = 400 under the
  // weekly one. The daily limit is the stricter and shows alone, with 80 / 100 = 80% on its bar.
  player.limits.currentDailyDepositLimit = { limitValue: 100, currentValue: 80 }
  player.limits.currentWeeklyDepositLimit = { limitValue: 500, currentValue: 100 }
  await page.goto('/en/discover')
  await expect(text(page, 'Daily deposit limit')).toBeVisible()
  await expect(text(page, '€80.00 / €100.00')).toBeVisible()
  await expect(text(page, /€500.00/)).toBeHidden()
  await expect(page.getByRole('progressbar').first()).toHaveAttribute('aria-valuenow', '80')
})

test('a jackpot page opens with the opt-in, and closes again when that fails', async ({ page, world }) => {
  const optIn = world.player.preferences.promotionPreferences.find(({ name }) => name === 'OperatorJackpotOptIn')!
  optIn.accepted = false
  // The first update is held back and will then be answered with a 500. This leaves time to see
  // that the page opens before the server has agreed.
  const refuseOptIn = hold(world, 'UpdatePreferences', refuse(500))
  await page.goto('/en/discover')
  const locked = heading(page, 'Jackpots locked')
  const optInSwitch = button(page, 'Jackpots')
  await expect(locked).toBeVisible()
  await expect(link(page, 'Terms and conditions').first()).toBeVisible()

  const content = text(page, 'Welcome to Velmora')
  await optInSwitch.click()
  await expect(content).toBeVisible()
  refuseOptIn()
  await expect(locked).toBeVisible()

  await optInSwitch.click()
  await expect(content).toBeVisible()
  // The content shows ahead of the answer, so the stored preference is polled rather than read
  // once. This time the update meets the usual handler.
  await expect.poll(() => optIn.accepted).toBe(true)
  await expect(locked).toBeHidden()
})
