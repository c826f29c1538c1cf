/*
 * Checks how a reward is picked from a promotion bundle and claimed, and what the promotion
 * screens tell when they are closed to a player, lack their configured names or have nothing to
 * offer. `choose` brings a test as far as the sheet that asks for confirmation, and the test then
 * decides how the claim is answered. Handlers in `world.rest` stay replaced until they are put
 * back, while those in `world.once` serve a single call.
 */
import type { Page } from '@playwright/test'
import { refuse, refuseAs } from '../standin/rest/call'
import { button, getSent, heading, sheet, text, toast } from './hands'
import { expect, test } from './test'

test.beforeEach(({ loggedIn }) => loggedIn)

/**
 * Ends before the claim is sent: `Claim` opens a sheet, and the caller presses `Claim my
 * promotion` there. Answers and delays must therefore be set before that press, not before this
 * call.
 */
async function choose(page: Page, reward: string) {
  await page.goto('/en/promotions/promo-bundles')
  await button(page, 'Choose Bundle').first().click()
  await page.getByRole('radio', { name: reward }).click()
  await button(page, 'Claim').click()
}

test('a chosen reward is claimed once and found in its place', async ({ page, world }) => {
  // Without the delay the first click could be answered before the second, and the count of one
  // claim below would say nothing about double presses.
  world.delays.ClaimActionBundle = 200
  await choose(page, 'A rocket boost')
  await expect(sheet(page)).toContainText('you can no longer choose the other 2 rewards')
  await button(page, 'Claim my promotion').dblclick()
  await expect(heading(sheet(page), 'Ready for you: Boost')).toBeVisible()
  await expect(toast(page)).toHaveText(/You have claimed your Boost/)
  expect(getSent(world, 'ClaimActionBundle')).toHaveLength(1)

  await button(page, 'See Boost').click()
  await expect(button(page, 'Activate now').first()).toBeVisible()
  await button(page, 'Go back').click()
  await expect(text(page, 'Royal welcome')).toBeVisible()
  await expect(text(page, 'Treasure chest')).toBeHidden()
})

test('a refused claim says why and keeps what was chosen', async ({ page, world }) => {
  world.once.ClaimActionBundle = () => refuseAs('ActionBundleHasTerminalState')
  await choose(page, '€5 in cash')
  await button(page, 'Claim my promotion').click()
  await expect(toast(page)).toHaveText(/This promotion has already ended/)
  await expect(sheet(page)).toBeHidden()
  // The sheet has closed, but the choice beneath it must survive, so that the player need not pick
  // the reward again.
  await expect(page.getByRole('radio', { name: '€5 in cash' })).toBeChecked()
})

test('a player who may not receive promotions reads why and can do something about it', async ({ page, world }) => {
  // Merges into the existing object, so its other fields keep their values. Of the two reasons,
  // the pending withdrawal is the one that the player can act on, through the button pressed at
  // the end.
  Object.assign(world.player.startup.allowedToReceivePromotions!, {
    isAllowed: false,
    reasonsNotAllowed: ['HasPendingWithdrawal', 'HighRiskPlayer'],
  })
  await page.goto('/en/promotions/promo-bundles')
  await expect(text(page, /promotions are not available to you at this time/)).toBeVisible()
  await expect(button(page, 'Choose Bundle').first()).toBeDisabled()
  // So it is with all promotions.
  await page.goto('/en/promotions/boosts')
  await expect(text(page, /promotions are not available to you at this time/)).toBeVisible()
  await button(page, 'View your withdrawals').click()
  await expect(heading(page, 'Pending withdrawals')).toBeVisible()
})

test('promotions wait for the names that the operator gives them', async ({ page, world }) => {
  // Kept in order to be put back in every round of the loop. A refusal meant for one call would
  // not do, as the app may ask more than once before it shows `Reload`.
  const answer = world.rest.GetPromotionConfigurations
  for (const [path, offer] of [
    ['promo-bundles', 'Choose Bundle'],
    ['missions', 'Start mission'],
    ['permissions', /^Join Club, /],
  ] as const) {
    world.rest.GetPromotionConfigurations = refuse(400)
    await page.goto(`/en/promotions/${path}`)
    await expect(button(page, 'Reload')).toBeVisible()
    // Put back before the press, so that the reload itself gets the names. The offer then appears
    // without another visit to the page.
    world.rest.GetPromotionConfigurations = answer
    await button(page, 'Reload').click()
    await expect(text(page, offer).first()).toBeVisible()
  }

  // Nothing in these texts needs them.
  world.rest.GetPromotionConfigurations = refuse(400)
  await page.goto('/en/promotions/vouchers')
  await expect(button(page, 'Redeem').first()).toBeVisible()
})

test('a bundle promises no more rewards than it has', async ({ page, world }) => {
  // Nine rewards are allowed but the bundle holds fewer, so the smaller number has to win: the
  // sheet says 4, not 9.
  world.player.promotions.bundles[1]!.actionBundle!.maximumClaimableActions = 9
  await page.goto('/en/promotions/promo-bundles')
  await button(page, 'Choose Bundle').last().click()
  await expect(text(page, 'Choose up to 4 promotions')).toBeVisible()
})

test.describe('under Belgian rules', () => {
  test.use({ tenant: 'VelmoraBE' })

  test('an operator without sports promotions says so', async ({ page, world }) => {
    Object.assign(world.settings.features, {
      sportBonusesEnabled: false,
      sportBoostedAccountEnabled: false,
      boostSettings: { enabled: false },
      cashbackEnabled: false,
    })
    await page.goto('/en/promotions/sport')
    await expect(text(page, /^There are no active promotions/)).toBeVisible()
  })

  test('a free bet is claimed and used', async ({ page, world }) => {
    world.settings.features.sportBonusesEnabled = true
    // Leaves one bonus at most, so that `Claim` and `Bet now` each point to a single button.
    // Playwright refuses to press when a locator matches several.
    world.player.promotions.sportsBonuses = world.player.promotions.sportsBonuses.slice(0, 1)
    world.delays.ClaimSportsBonus = 200
    await page.goto('/en/promotions/sport')
    await button(page, 'Claim').dblclick()
    await expect(toast(page)).toHaveText(/Promotion activated/)
    expect(getSent(world, 'ClaimSportsBonus')).toHaveLength(1)
    await expect(button(page, 'Bonuses')).toBeHidden()

    await button(page, 'Bet now').click()
    // Both the heading and the way back must be gone: the bet opens in place of the promotions,
    // not on top of them.
    await expect(heading(page, 'Sports promotions')).toHaveCount(0)
    await expect(button(page, 'Go back')).toHaveCount(0)
  })
})
