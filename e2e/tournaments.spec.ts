import type { Page } from '@playwright/test'
import { Refusal, refuse } from '../standin/rest/call'
import { getEntries } from '../standin/tournamentEntries'
import type { World } from '../standin/world'
import {
  button,
  game,
  getQueries,
  getSent,
  heading,
  hold,
  logInAs,
  menuButton,
  openPushMessage,
  passTime,
  sheet,
  text,
  toast,
} from './hands'
import { expect, test } from './test'

/** Opens a lobby with a row of these tournaments alone. */
async function openRow(page: Page, world: World, ...names: string[]) {
  for (const { layout } of world.content.tabs) {
    if (layout?.__typename !== 'SlidersLayout') continue
    layout.slidersCollection = layout.slidersCollection!.filter(slider => slider?.__typename === 'TournamentsSlider')
  }
  const { tournaments } = world
  tournaments.multiplier = tournaments.multiplier.filter(({ name }) => names.includes(name))
  tournaments.fenrook = tournaments.fenrook.filter(({ name }) => names.includes(name))
  await page.goto('/')
  await expect(button(page, new RegExp(`^${names[0]}`))).toBeVisible()
}

// Dutch players are shown their limits first.
test.use({ tenant: 'VelmoraBE' })

test('a visitor logs in at a tournament, registers, and ends it after a question', async ({ page, world }) => {
  await openRow(page, world, 'Friday Lights')
  await page.getByTestId('LogInButton').click()
  await logInAs(page, 'Lotte')
  // Until the login is through, the button is still that of a visitor.
  await expect(menuButton(page)).toBeVisible()
  await expect.poll(() => getQueries(world, 'GetMultiplierTournamentUserStatusesV2')).not.toHaveLength(0)
  await expect(page.getByTestId('press-shield')).toHaveCount(0)
  world.delays.RegisterForMultiplierTournament = 300
  await button(page, 'Register').click()
  await expect(button(sheet(page), 'Play now')).toBeVisible()
  await expect(toast(page)).toHaveText('You are successfully registered to the tournament')

  const question = page.getByRole('alertdialog', { name: 'Cancel registration' })
  await button(sheet(page), 'End participation').click()
  await expect(question).toContainText('You lose your place on the leaderboard')
  await button(question, 'Continue participation').click()
  await button(sheet(page), 'End participation').click()
  await button(question, 'End participation').click()
  await expect(toast(page)).toHaveText('Tournament registration cancelled successfully.')
  await expect(button(sheet(page), 'Register')).toBeVisible()
  expect(getSent(world, 'CancelRegistrationForMultiplierTournament')).toHaveLength(1)
})

test.describe('a player', () => {
  test.beforeEach(({ loggedIn }) => loggedIn)

  test('pays once for an entry and plays it', async ({ page, world }) => {
    const { grandTotal } = world.player.balance
    await openRow(page, world, 'Rocket Rumble')
    await button(page, 'Register').click()
    await expect(sheet(page)).toContainText("You'll pay €5.00 to join this tournament.")
    // The entry is bought, but the status is still to come: until then nothing may offer another one.
    let release = () => {}
    const { RegisterForFenrookTournament } = world.rest
    world.once.RegisterForFenrookTournament = call => {
      release = hold(world, 'GetFenrookTournamentUserStatusesV2')
      return RegisterForFenrookTournament!(call)
    }
    await button(sheet(page), 'Register').dblclick()
    await expect(toast(page)).toHaveText('You are successfully registered to the tournament')
    await expect(button(page, 'Register')).toBeDisabled()
    release()
    await button(page, 'Play').evaluate((play: HTMLElement) => {
      play.click()
      setTimeout(() => play.click(), 100)
    })
    await expect(button(page, 'Exit tournament')).toBeVisible()
    const openGame = () => openPushMessage(page, world, '/en/game/northlight/dragon-lantern')
    for (const leave of [() => page.goBack(), openGame]) {
      await leave()
      await expect(page.getByRole('alertdialog')).toContainText('Are you sure you want to exit the tournament?')
      await button(page, 'Cancel').click()
      await expect(button(page, 'Exit tournament')).toBeVisible()
    }
    expect(getSent(world, 'PlayFenrookTournament')).toHaveLength(1)
    await openGame()
    await button(page, 'Exit').click()
    await expect(game(page)).toBeVisible()
    expect(getSent(world, 'RegisterForFenrookTournament')).toHaveLength(1)
    expect(world.player.balance.grandTotal).toBe(grandTotal - 5)
  })

  test('learns where they stand in all tournaments by one request for each kind', async ({ page, world }) => {
    await page.goto('/en/tournaments')
    await expect(button(page, /^Rocket Rumble/)).toBeVisible()
    await expect(button(page, 'Register').first()).toBeVisible()
    for (const kind of ['Fenrook', 'Multiplier'] as const)
      expect(getSent(world, `Get${kind}TournamentUserStatusesV2`)).toHaveLength(1)
  })

  test('is offered no second entry while nobody knows that the first one is paid', async ({ page, world }) => {
    await openRow(page, world, 'Rocket Rumble')
    await button(page, 'Register').click()
    const { GetFenrookTournamentUserStatusesV2, RegisterForFenrookTournament } = world.rest
    world.once.RegisterForFenrookTournament = async call => {
      await RegisterForFenrookTournament!(call)
      world.rest.GetFenrookTournamentUserStatusesV2 = refuse(502)
      return new Refusal(502)
    }
    await button(sheet(page), 'Register').click()
    await expect(toast(page)).toHaveText(/^We don't know yet whether this went through/, { timeout: 20_000 })
    await expect(button(page, 'Reload')).toBeVisible({ timeout: 15_000 })
    await expect(button(page, 'Register')).toHaveCount(0)
    world.rest.GetFenrookTournamentUserStatusesV2 = GetFenrookTournamentUserStatusesV2
    await button(page, 'Reload').click()
    await expect(button(page, 'Play')).toBeVisible()
  })

  test('learns why a tournament is closed to them', async ({ page, world }) => {
    await openRow(page, world, 'Golden Table Night', 'Titan Duel')
    await expect(button(page, 'Register')).toHaveCount(2)
    await button(page, 'Register').first().click()
    await expect(toast(page)).toHaveText('Your loyalty rank is too low to take part in this tournament.')
    await button(page, 'Register').last().click()
    await expect(sheet(page)).toContainText('you need at least Platinum loyalty status')
    expect(world.requests.filter(({ operation }) => operation.startsWith('Register'))).toEqual([])
  })

  test('reads that the money for an entry was spent meanwhile', async ({ page, world }) => {
    await openRow(page, world, 'Rocket Rumble')
    await button(page, 'Register').click()
    world.player.balance.totalCash = 3
    await button(sheet(page), 'Register').click()
    await expect(sheet(page)).toContainText('This tournament costs €5.00. Make a deposit to cover the entry fee.')
  })

  test('is sold no entry during a break that began on another device', async ({ page, world }) => {
    await openRow(page, world, 'Rocket Rumble')
    await button(page, 'Register').click()
    await expect(sheet(page)).toContainText("You'll pay €5.00")
    world.player.startup.allowedGames = { isAllowedToPlay: false, reasonsNotAllowedToPlay: ['PlayingBreak'] }
    await button(sheet(page), 'Register').click()
    await expect(toast(page)).toHaveText(/^You are not allowed to play tournaments because you are on a playing break/)
    expect(getSent(world, 'RegisterForFenrookTournament')).toEqual([])
  })

  test('cannot enter while promotions are frozen', async ({ page, world }) => {
    Object.assign(world.player.startup.allowedToReceivePromotions!, {
      isFrozen: true,
      reasonsFrozen: ['VoluntaryPlayingBreak'],
    })
    await openRow(page, world, 'Rocket Rumble')
    await button(page, 'Register').click()
    await expect(toast(page)).toHaveText(/Promotions are paused while you take a playing break/)
    await expect(sheet(page)).toHaveCount(0)
  })

  test('is led to a deposit, or uses a ticket', async ({ page, world }) => {
    const entries = getEntries(world.player, 404)
    Object.assign(world.player.balance, { totalCash: 3, grandTotal: 3 })
    entries.tickets = 0
    await openRow(page, world, 'Lantern Relay')
    await button(page, 'Register').click()
    await expect(sheet(page)).toContainText('You can join with a ticket or €10.00.')
    await button(sheet(page), 'Make a deposit').click()
    await expect(heading(page, 'Deposit')).toBeVisible()

    entries.tickets = 1
    await page.goto('/')
    await button(page, 'Register').click()
    await expect(sheet(page)).toContainText("You'll use a ticket to join this tournament.")
    await button(sheet(page), 'Register').click()
    await expect(button(page, 'Play')).toBeVisible()
    expect([entries.tickets, world.player.balance.grandTotal]).toEqual([0, 3])
  })

  test('reads why there is no way in once all entries are used', async ({ page, world }) => {
    const tournament = world.tournaments.fenrook.find(({ name }) => name === 'Rocket Rumble')!
    getEntries(world.player, tournament.id).played = tournament.maxRebuys! + 1
    await openRow(page, world, 'Rocket Rumble')
    await button(page, 'Show details').click()
    await expect(sheet(page)).toContainText('You have used all your entries for this tournament.')
  })

  test('can buy no entry once a tournament is over', async ({ page, world }) => {
    const tournament = world.tournaments.fenrook.find(({ name }) => name === 'Rocket Rumble')!
    tournament.end = Math.floor(Date.now() / 1000) + 3600
    await page.clock.install()
    await openRow(page, world, 'Rocket Rumble')
    await button(page, /^Rocket Rumble/).click()
    await button(sheet(page), 'Register').click()
    await expect(heading(page, 'Confirm your entry')).toBeVisible()
    await expect(text(sheet(page), 'Ends in')).toHaveCount(0)
    await passTime(page, world, 3_600_000 - 5 * 60_000)
    await expect(text(sheet(page), 'Ends in')).toBeVisible()
    await passTime(page, world, 5 * 60_000)
    await expect(toast(page)).toHaveText('This tournament has ended.')
    await expect(button(sheet(page), 'Register')).toBeHidden()
    await expect(sheet(page)).toContainText('Rocket Rumble')
  })

  test('hears in the middle of a tournament that it has ended', async ({ page, world }) => {
    const tournament = world.tournaments.fenrook.find(({ name }) => name === 'Rocket Rumble')!
    tournament.end = Math.floor(Date.now() / 1000) + 3600
    getEntries(world.player, tournament.id).waiting = 1
    await page.clock.install()
    await openRow(page, world, 'Rocket Rumble')
    await button(page, 'Play').click()
    await expect(button(page, 'Exit tournament')).toBeVisible()
    await passTime(page, world, 3_600_000)
    await expect(toast(page)).toHaveText('This tournament has ended.')
  })

  test('finds the way in open as soon as a tournament starts', async ({ page, world }) => {
    const tournament = world.tournaments.multiplier.find(({ name }) => name === 'Diamond Weekend')!
    tournament.start = Math.floor(Date.now() / 1000) + 8
    await openRow(page, world, 'Diamond Weekend')
    await expect(button(page, 'Register')).toBeVisible({ timeout: 20_000 })
  })
})

test.describe('under the Spanish licence', () => {
  test.use({ tenant: 'DravenaES' })

  test('an entry needs a gaming session, and nothing is bought without an answer', async ({
    page,
    world,
    loggedIn: _,
  }) => {
    await openRow(page, world, 'Rocket Rumble')
    const { GetActiveGamingSession } = world.rest
    world.rest.GetActiveGamingSession = refuse(502)
    await button(page, 'Register').click()
    await button(sheet(page), 'Register').click()
    await expect(toast(page)).toHaveText(/Something went wrong with the tournament registration/)

    world.rest.GetActiveGamingSession = GetActiveGamingSession
    await button(page, 'Register').click()
    await button(sheet(page), 'Register').click()
    await expect(sheet(page)).toContainText('Start a gaming session')
    expect(getSent(world, 'RegisterForFenrookTournament')).toEqual([])

    for (const choice of ['30 minutes', '5 minutes', /50%/])
      await page.getByRole('radio', { name: choice, exact: true }).click()
    await button(page, 'Start session').click()
    await expect(button(page, 'Play')).toBeVisible()
    expect(getSent(world, 'RegisterForFenrookTournament')).toHaveLength(1)
  })

  test('a gaming session that has ended since the last game makes room for the next one', async ({
    page,
    world,
    loggedIn: _,
  }) => {
    const { gamingSession } = world.player
    gamingSession.active = {
      deviceId: '',
      initialState: { startDateTime: Math.floor(Date.now() / 1000) },
      restrictions: { timeLimit: 3600, notificationPeriod: 300, lossLimit: 50 },
    }
    await openRow(page, world, 'Rocket Rumble')
    await page.goto('/en/game/northlight/dragon-lantern')
    await expect(game(page)).toBeVisible()
    await page.goBack()

    gamingSession.active = null
    await button(page, 'Register').click()
    await button(sheet(page), 'Register').click()
    await expect(sheet(page)).toContainText('Start a gaming session')
    await page.waitForTimeout(500)
    await button(page, 'Start session').click()
    await expect(sheet(page)).toContainText('Choose how long you want to play.')
  })
})
