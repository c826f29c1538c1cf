/*
 * Drives the promotions tab and the calendar tab and checks which promotions they list. The first
 * test picks the same tags before and after a login, because the rank set on the player counts
 * only once he is logged in. The second fixes the page's clock, so that its result doesn't depend
 * on the hour of the run.
 */
import { button, heading, logIn, tab } from './hands'
import { expect, test } from './test'

test.describe('the promotions', () => {
  test.use({ tenant: 'VelmoraBE' })

  test('follow their tags and the rank of the player, and start anew with their tab', async ({ page, world }) => {
    world.player.balance.loyaltyRank = 'Gold'
    await page.goto('/')
    await tab(page, 'Promotions').click()
    await expect(button(page, /^Lantern Hours/)).toBeVisible()
    await expect(button(page, /^Starts in .*Treasure Weekend/)).toBeVisible()
    await expect(button(page, /Comet Sprint/)).toHaveCount(0)

    await button(page, 'Live').click()
    await expect(button(page, /^Lantern Hours/)).toBeHidden()
    await expect(button(page, /^Roulette Evening/)).toBeVisible()
    await expect(button(page, /^Golden Table/)).toBeHidden()
    await button(page, 'Sport').click()
    await expect(button(page, /^Penalty Night/)).toBeVisible()
    await expect(button(page, /^Roulette Evening/)).toBeVisible()

    // Leaving the tab drops the chosen tags: Lantern Hours, which Live has hidden above, is back
    // below.
    await tab(page, 'Casino').click()
    await logIn(page, 'Lotte')
    await tab(page, 'Promotions').click()
    await expect(button(page, /^Lantern Hours/)).toBeVisible()
    await button(page, 'Live').click()
    await expect(button(page, /^Golden Table/)).toBeVisible()
  })
})

test.describe('the calendar', () => {
  test.use({ tenant: 'Pellizo' })

  test('tells what runs now from what comes on another day', async ({ page }) => {
    await page.clock.setFixedTime(new Date().setHours(12, 0))
    await page.goto('/')
    await tab(page, 'Calendar').click()
    await expect(heading(page, 'Currently Active')).toBeVisible()
    await expect(button(page, 'Play now').first()).toBeVisible()

    // The fixed clock holds in the page only. Both clocks share today's date, so 86,400,000 ms
    // from now is tomorrow in the page too.
    const tomorrow = new Date(Date.now() + 86_400_000)
    await button(page, tomorrow.toLocaleDateString('en-GB', { day: '2-digit', month: '2-digit' })).click()
    await expect(button(page, /^Lantern Hours/)).toContainText('10:00 – 23:59')
    await expect(heading(page, 'Currently Active')).toBeHidden()
  })
})
