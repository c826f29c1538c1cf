import type { Page } from '@playwright/test'
import {
  button,
  closeGame,
  game,
  gameCard,
  getSent,
  hold,
  inGame,
  logInAs,
  openPushMessage,
  passLimits,
  show,
  text,
  toast,
} from './hands'
import { expect, test } from './test'

async function openInfo(page: Page, name: string) {
  await gameCard(page, name).click()
  await expect(button(page, 'Play now')).toHaveCount(1)
}

async function leaveByItsMenu(page: Page) {
  await inGame(page).getByLabel('Menu').click()
  await inGame(page).getByText('Back to the lobby').click()
  await expect(game(page)).toHaveCount(0)
}

test('a visitor plays a demo and leaves it by the menu above it', async ({ page, world }) => {
  await page.goto('/')
  await openInfo(page, 'Dragon Lantern')
  await button(page, 'Play demo').click()
  await expect(inGame(page).getByText('Play money')).toBeVisible()
  await inGame(page).getByRole('button', { name: 'Spin' }).click()
  await expect(inGame(page).getByText('99.00')).toBeVisible()

  await closeGame(page)
  await expect(gameCard(page, 'Dragon Lantern')).toBeVisible()
  expect(world.requests.filter(({ operation }) => operation.startsWith('LaunchGame'))).toMatchObject([
    {
      operation: 'LaunchGameDemo',
      body: { gameUrlName: 'dragon-lantern', exitUrl: expect.stringMatching(/example$/) },
    },
  ])
})

test('a visitor signs in to play for money; afterwards balance and recent games are up to date', async ({ page }) => {
  await page.goto('/')
  await openInfo(page, 'Dragon Lantern')
  await button(page, 'Play now').click()
  await button(page, 'Cancel').click()
  await button(page, 'Play now').click()
  await button(page, 'Sign in').click()
  await logInAs(page, 'Robin')
  await passLimits(page)
  await expect(inGame(page).getByText('€80.00')).toBeVisible()

  // The first round loses, the second wins 1.40.
  for (const balance of ['€79.00', '€79.40']) {
    await inGame(page).getByRole('button', { name: 'Spin' }).click()
    await expect(inGame(page).getByText(balance)).toBeVisible()
  }
  await leaveByItsMenu(page)
  await passLimits(page)
  await expect(text(page, '€79.40')).toBeVisible()
  await expect(page.getByTestId('RecentGameCard').first()).toHaveAccessibleName(/Dragon Lantern/)
})

test('a player who may not play reads why, before and after the start', async ({ page, world, loggedIn: _ }) => {
  const { startup } = world.player
  startup.allowedGames = { isAllowedToPlay: false, reasonsNotAllowedToPlay: ['EmailNotVerified'] }
  await page.goto('/')
  await passLimits(page)
  await openInfo(page, 'Dragon Lantern')
  for (const name of ['Play now', 'Play now', 'Play demo']) await button(page, name).click()
  await expect(toast(page)).toHaveText(/your e-mail address has not been verified/)
  expect(world.requests.some(({ operation }) => operation.startsWith('LaunchGame'))).toBe(false)

  // A link leads past the sheet; the back end has the last word.
  await page.goto('/en/game/northlight/dragon-lantern')
  await passLimits(page)
  await expect(
    text(page, 'You are not allowed to play because your e-mail address has not been verified.'),
  ).toBeVisible()
  startup.allowedGames = { isAllowedToPlay: true, reasonsNotAllowedToPlay: [] }
  await button(page, 'Reload').click()
  await expect(inGame(page).getByText('Balance')).toBeVisible()
})

test('a game outlives a lost connection', async ({ page, context, loggedIn: _ }) => {
  await page.clock.install()
  await page.goto('/')
  await passLimits(page)
  await openInfo(page, 'Dragon Lantern')
  await button(page, 'Play now').click()
  await passLimits(page)
  await inGame(page).getByRole('button', { name: 'Spin' }).click()

  await context.setOffline(true)
  await page.clock.runFor(30_000)
  await expect(inGame(page).getByText('€79.00')).toBeVisible()
  await expect(toast(page)).toHaveCount(0)
  await context.setOffline(false)
  await leaveByItsMenu(page)
})

test('who comes back after minutes plays no round on the page that is about to go', async ({
  page,
  world,
  loggedIn: _,
}) => {
  await page.clock.install()
  await page.goto('/en/game/northlight/dragon-lantern')
  await passLimits(page)
  await inGame(page).getByRole('button', { name: 'Spin' }).click()
  await expect(inGame(page).getByText('€79.00')).toBeVisible()
  await show(page, 'hidden')
  await page.clock.fastForward(130_000)
  const launch = hold(world, 'LaunchGameCash')
  await show(page, 'visible')
  await launch.arrived
  await expect(inGame(page).getByRole('button', { name: 'Spin' }).click({ timeout: 1000 })).rejects.toThrow()
  launch()
  await expect(inGame(page).getByText('Good luck!')).toBeVisible()
  await inGame(page).getByRole('button', { name: 'Spin' }).click()
  await expect(inGame(page).getByText('€79.40')).toBeVisible()
})

test('a game that comes as text cannot read what the app stores', async ({ page, loggedIn: _ }) => {
  await page.goto('/en/game/salt-ember/wild-meridian')
  await passLimits(page)
  await expect(inGame(page).getByText('Balance')).toBeVisible()
  const frame = await (await game(page).elementHandle())!.contentFrame()
  const readApp = () => {
    try {
      return top!.localStorage.getItem('credentials')
    } catch {
      return 'refused'
    }
  }
  expect(await page.evaluate(readApp)).toContain('token')
  expect(await frame!.evaluate(readApp)).toBe('refused')
  await leaveByItsMenu(page)
})

test.describe('under the Spanish licence', () => {
  test.use({ tenant: 'DravenaES' })

  test('a game waits for a gaming session', async ({ page, world, loggedIn: _ }) => {
    await page.goto('/')
    await openInfo(page, 'Dragon Lantern')
    await button(page, 'Play now').click()
    await expect(button(page, 'Start session')).toBeVisible()
    await page.keyboard.press('Escape')
    await expect(gameCard(page, 'Dragon Lantern')).toBeVisible()
    expect(getSent(world, 'LaunchGameCash')).toEqual([])

    await gameCard(page, 'Dragon Lantern').click()
    await button(page, 'Play now').click()
    for (const name of ['1 hour', '15 minutes', /^€16.05/]) await page.getByRole('radio', { name, exact: true }).click()
    await button(page, 'Start session').click()
    await expect(inGame(page).getByText('Balance')).toBeVisible()
    expect(world.player.gamingSession.active?.restrictions?.timeLimit).toBe(3600)
  })
})

test('a player opens the vault on its own page and leaves it', async ({ page, world, loggedIn: _ }) => {
  world.player.preferences.promotionPreferences = []
  await page.goto('/en/vault')
  await expect(page.getByTestId('launched-page')).toBeVisible()
  await page.getByTestId('CloseWebviewIconButton').click()
  await page.getByRole('alertdialog').getByRole('button').last().click()
  await expect(page.getByTestId('launched-page')).toHaveCount(0)
})

test('what is played ends when a link opens another place to play above it', async ({ page, world, loggedIn: _ }) => {
  const lobby = page.getByTestId('lobby')
  await page.goto('/en/lobby/northlight/royal-tables')
  await expect(lobby).toBeVisible()
  await openPushMessage(page, world, '/en/game/northlight/dragon-lantern')
  await expect(game(page)).toBeVisible()
  await expect(lobby).toHaveCount(0)

  await openPushMessage(page, world, '/en/lobby/kestrel/wheel-house')
  await expect(lobby).toBeVisible()
  await expect(game(page)).toHaveCount(0)
  await page.goBack()
  await expect(game(page)).toBeVisible()
})
