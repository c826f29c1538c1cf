import { refuse } from '../standin/rest/call'
import type { World } from '../standin/world'
import { button, game, gameCard, getSent, inGame, logInAs, openPushMessage, passLimits, text, toast } from './hands'
import { expect, test } from './test'

const getLaunches = (world: World) => getSent(world, 'LaunchGameCash').map(({ gameUrlName }) => gameUrlName)

test('a visitor moves the menu out of the way, and goes from the demo to real money', async ({ page, world }) => {
  await page.goto('/')
  await gameCard(page, 'Dragon Lantern').click()
  await button(page, 'Play demo').click()
  await expect(inGame(page).getByText('Play money')).toBeVisible()
  // For a moment after something has closed, nothing below it can be pressed.
  await expect(page.getByTestId('press-shield')).toHaveCount(0)

  const menu = page.getByTestId('GameMenuWidget')
  const { x, y } = (await menu.boundingBox())!
  await page.mouse.move(x + 20, y + 20)
  await page.mouse.down()
  await page.mouse.move(x - 80, y + 220, { steps: 20 })
  await page.mouse.up()
  await expect.poll(async () => (await menu.boundingBox())?.y).toBeGreaterThan(y + 100)
  await expect(text(page, 'Explore')).toHaveCount(0)

  await menu.click()
  await expect(page.getByTestId(/ListItem$/)).toHaveText(['Games', 'Play for real', 'Close game'])
  await page.getByTestId('PlayForRealListItem').click()
  await button(page, 'Sign in').click()
  await logInAs(page, 'Robin')
  await passLimits(page)
  await expect(inGame(page).getByText('€80.00')).toBeVisible()
  await expect(text(page, 'Explore')).toHaveCount(0)
  expect(getLaunches(world)).toEqual(['dragon-lantern'])
})

test('a player takes another game in the menu, then closes it', async ({ page, world, loggedIn: _ }) => {
  await page.goto('/en/game/northlight/dragon-lantern')
  await passLimits(page)
  await page.getByTestId('GameMenuWidget').click()
  await page.getByTestId('GamesListItem').click()
  await expect(text(page, 'Recent Games')).toBeVisible()
  await expect(button(page, 'Popularity')).toHaveCount(0)

  const search = page.getByPlaceholder('Search games')
  await search.fill('xyz')
  await expect(text(page, "No search results for 'xyz'")).toBeVisible()
  await expect(button(page, 'Popularity')).toBeVisible()
  await search.fill('wild mer')
  await button(page, /^Wild Meridian/).click()
  await button(page, 'Play now').click()
  await expect.poll(() => getLaunches(world)).toEqual(['dragon-lantern', 'wild-meridian'])
  await expect(inGame(page).getByText('Balance')).toBeVisible()

  // The game plays on beneath its menu.
  const reads = getSent(world, 'GetUserBalance').length
  await page.getByTestId('GameMenuWidget').click()
  await expect.poll(() => getSent(world, 'GetUserBalance').length).toBeGreaterThan(reads)
  world.player.balance.grandTotal = 75
  await page.getByTestId('CloseGameListItem').click()
  await expect(game(page)).toHaveCount(0)
  await expect(text(page, '€75.00')).toBeVisible()
  // The limits that follow a login may be open above the lobby by now.
  await expect(page.getByTestId('RecentGameCard').and(page.getByLabel('Wild Meridian'))).toBeVisible()
})

test('the menu leads out of the game also while the names of promotions are missing', async ({
  page,
  world,
  loggedIn: _,
}) => {
  const answer = world.rest.GetPromotionConfigurations
  world.rest.GetPromotionConfigurations = refuse(400)
  await page.goto('/en/game/northlight/dragon-lantern')
  await passLimits(page)
  await page.getByTestId('GameMenuWidget').click()
  await expect(page.getByTestId(/ListItem$/)).toHaveText([/^Bonuses/, 'Games', 'Close game'])
  world.rest.GetPromotionConfigurations = answer
  await button(page, 'Reload').click()
  await expect(page.getByTestId('BoostListItem')).toHaveText(/^Boosts/)
  await page.getByTestId('CloseGameListItem').click()
  await expect(game(page)).toHaveCount(0)
})

// Dutch players are shown their limits first.
test.describe('under Belgian rules', () => {
  test.use({ tenant: 'VelmoraBE' })

  test('another game that is pressed above a payment waits for its end', async ({ page, world, loggedIn: _ }) => {
    await page.goto('/en/game/northlight/dragon-lantern')
    await inGame(page).getByLabel('Menu').click()
    await inGame(page).getByText('Cashier').click()
    await button(page, 'Credit card').click()
    await button(page, '€50').click()
    await button(page, 'Deposit').click()
    await expect(page.getByTestId('payment').contentFrame().getByRole('heading')).toHaveText('Pay € 50')
    await openPushMessage(page, world, '/en/promotions/free-spins')
    await button(page, 'Play now').nth(1).click()
    await expect(toast(page)).toHaveText('This opens once you have finished here.')
    await expect(page.getByTestId('payment')).toHaveCount(1)
  })

  test('an older deposit that is told above the menu leaves the game as it is', async ({
    page,
    world,
    loggedIn: _,
  }) => {
    await page.clock.install()
    await page.goto('/en/money/deposits/card')
    await button(page, '€20').click()
    await button(page, 'Deposit').click()
    const payment = page.getByTestId('payment').contentFrame()
    await payment.getByText('Other endings').click()
    await button(payment, 'Return before the bank has answered').click()
    await expect(text(page, 'Deposit pending')).toBeVisible()
    await page.clock.runFor(61_000)
    await button(page, 'Close').click()

    await openPushMessage(page, world, '/en/game/northlight/dragon-lantern')
    await expect(inGame(page).getByText('€145.50')).toBeVisible()
    await page.getByTestId('GameMenuWidget').click()
    await expect(page.getByTestId('CloseGameListItem')).toBeVisible()
    await page.clock.runFor(15_000)
    world.player.payments.deposits[0]!.status = 'Done'
    await page.clock.runFor(60_000)
    await expect(text(page, 'Deposit successful')).toBeVisible()
    await button(page, 'Continue playing').click()
    expect(getLaunches(world)).toHaveLength(1)
  })

  test("a deposit in a game's own cashier leads back to the game, which knows of the money", async ({
    page,
    loggedIn: _,
  }) => {
    await page.goto('/en/game/northlight/dragon-lantern')
    await expect(inGame(page).getByText('€145.50')).toBeVisible()
    await inGame(page).getByLabel('Menu').click()
    await inGame(page).getByText('Cashier').click()
    await button(page, 'Credit card').click()
    await button(page, '€50').click()
    await button(page, 'Deposit').click()
    await page.getByTestId('payment').contentFrame().getByRole('button', { name: 'Pay', exact: true }).click()
    await button(page, 'Continue playing').click()
    await expect(inGame(page).getByText('€195.50')).toBeVisible()
  })
})
