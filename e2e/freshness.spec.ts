/*
 * Measures what the app asks the back end for and how soon its screens follow a change there. The
 * tests that let time pass install the clock before the first visit, so that the page's timers run
 * on it. Requests are counted in two ways: listen collects them in the browser, while getSent
 * gives those that the world received. The last group runs for another tenant and prepares the
 * browser's storage before each test.
 */
import type { Page, Request } from '@playwright/test'
import { refuse } from '../standin/rest/call'
import { getEntries } from '../standin/tournamentEntries'
import type { World } from '../standin/world'
import { button, gameCard, getSent, heading, passTime, sheet, show, text, toast } from './hands'
import { expect, test } from './test'

test.use({ tenant: 'VelmoraBE' })

/** How often an idle app may send each of these requests in two minutes. */
const polled = {
  '/portalapi/account/balance': 3,
  '/portalapi/authentication/keepalive': 3,
  '/portalapi/jackpots/games': 1,
  '/portalapi/notifications/v3': 4,
  '/portalapi/operator-jackpots/config-ids/available/': 2,
}

/** Collects what is asked for, without pictures and the check of the connection. */
function listen(page: Page) {
  const requests: Request[] = []
  page.on('request', request => {
    if (request.resourceType() === 'fetch' && request.method() !== 'HEAD') requests.push(request)
  })
  // The listener goes on filling this array after it is returned, so callers see later requests in
  // it.
  return requests
}

function count(names: string[]) {
  const counts: Record<string, number> = {}
  for (const name of names) counts[name] = (counts[name] ?? 0) + 1
  return Object.entries(counts)
}

/** Lets time pass in steps, so that each interval comes in its turn. */
async function pass(page: Page, world: World, seconds: number) {
  // 120 seconds make 24 steps of five. A number that is no multiple of five is rounded up, so 12
  // would pass 15.
  for (let second = 0; second < seconds; second += 5) await passTime(page, world, 5000)
}

test('an untouched lobby rests, and a return to it reads once what is on screen', async ({
  page,
  world,
  loggedIn: _,
}) => {
  await page.clock.install()
  await page.goto('/')
  await expect(gameCard(page, 'Dragon Lantern')).toBeVisible()
  // The last rows are drawn, and have asked for their jackpots.
  await pass(page, world, 40)
  await page.waitForLoadState('networkidle')

  // Listening starts once the lobby has settled, so that the requests of its start do not count
  // against the idle limits.
  const requests = listen(page)
  await pass(page, world, 120)
  const paths = requests.map(request => new URL(request.url()).pathname)
  // A path that is missing from polled has a limit of 0, so a single request to it fails the test,
  // and the message names it.
  for (const [path, times] of count(paths))
    expect(times, path).toBeLessThanOrEqual(polled[path as keyof typeof polled] ?? 0)

  // Emptied in place, because the listener holds on to this very array.
  requests.length = 0
  await show(page, 'hidden')
  await pass(page, world, 120)
  await show(page, 'visible')
  await pass(page, world, 5)
  const isStartup = (request: Request) => request.url().endsWith('/authentication/startup')
  await expect.poll(() => requests.filter(isStartup)).toHaveLength(1)
  await page.waitForLoadState('networkidle')
  const repeated = requests.filter(request => !(new URL(request.url()).pathname in polled))
  // Address and body together make the name, since different questions may go to one address.
  for (const [name, times] of count(repeated.map(request => `${request.url()} ${request.postData() ?? ''}`)))
    expect(times, name).toBe(1)
})

test('a hidden page asks for no balance, and for the new one afterwards', async ({ page, world, loggedIn: _ }) => {
  const getReads = () => getSent(world, 'GetUserBalance').length
  await page.clock.install()
  await page.goto('/')
  await expect(button(page, '€145.50 Deposit')).toBeVisible()
  // Reads that are still under way could otherwise be counted after the page is hidden.
  await page.waitForLoadState('networkidle')
  await show(page, 'hidden')
  const before = getReads()
  for (let minute = 0; minute < 5; minute++) await passTime(page, world, 60_000)
  expect(getReads()).toBe(before)
  await show(page, 'visible')
  await expect.poll(getReads).toBe(before + 1)
})

test('a player reads no longer than a minute that he may not play once that is over', async ({
  page,
  world,
  loggedIn: _,
}) => {
  const { startup } = world.player
  startup.allowedGames = { isAllowedToPlay: false, reasonsNotAllowedToPlay: ['IdentityNotVerified'] }
  await page.clock.install()
  await page.goto('/')
  const refusal = text(page, /^You are not allowed to play/)
  await expect(refusal).toBeVisible()
  startup.allowedGames = { isAllowedToPlay: true }
  await passTime(page, world, 60_000)
  await expect(refusal).toHaveCount(0)
})

test('an open deposit form knows when the limit makes room again', async ({ page, world, loggedIn: _ }) => {
  world.player.limits.currentWeeklyDepositLimit = { limitValue: 200, currentValue: 200 }
  // Worked out when the form asks, and 60 seconds ahead of that moment; the 65 seconds that pass
  // below reach beyond it.
  world.rest.GetDepositReleases = () => ({
    firstNextDepositRelease: { amount: 50, dateTime: Math.floor(Date.now() / 1000) + 60 },
  })
  await page.clock.install()
  await page.goto('/en/money/deposits')
  const note = text(page, /^You have reached your deposit limit. You can deposit €50.00 from/)
  await expect(note).toBeVisible()
  // Leaves 200 - 150 = 50 free, the amount that the note promised.
  world.player.limits.currentWeeklyDepositLimit.currentValue = 150
  await passTime(page, world, 65_000)
  await expect(note).toHaveCount(0)
})

test('what an entry costs by now stands in its open question before anything is sent', async ({
  page,
  world,
  loggedIn: _,
}) => {
  const tournament = world.tournaments.fenrook.find(({ name }) => name === 'Lantern Relay')!
  tournament.rebuyPrice = 15
  // These are the player's entries in the world itself, so the changes below alter what the next
  // answer says: first no ticket and a price of €10.00, then one entry played and the rebuy price
  // of €15.00.
  const entries = getEntries(world.player, tournament.id)
  await page.clock.install()
  await page.goto('/en/tournaments')
  await button(page, /^Lantern Relay/).click()
  await button(sheet(page), 'Register').click()
  await expect(sheet(page)).toContainText("You'll use a ticket")
  entries.tickets = 0
  await passTime(page, world, 60_000)
  await expect(sheet(page)).toContainText("You'll pay €10.00")

  // The first entry has been played elsewhere.
  entries.played = 1
  await button(sheet(page), 'Register').click()
  await expect(toast(page)).toHaveText(/^Something has changed here/)
  await expect(sheet(page)).toContainText("You'll pay €15.00")
  // The click came with an outdated price on screen, so it may only bring the new one into view.
  // Registering takes a second click, on Rebuy.
  expect(getSent(world, 'RegisterForFenrookTournament')).toEqual([])
  await button(sheet(page), 'Rebuy').click()
  await expect(button(sheet(page), 'Play')).toBeVisible()
})

test('on a slow line the balance follows too, although it is asked for again before each answer', async ({
  page,
  world,
  loggedIn: _,
}) => {
  world.settings.pollingInterval.balance = 1000
  await page.goto('/')
  await expect(button(page, '€145.50 Deposit')).toBeVisible()
  // An answer takes 1500 ms and the next question follows after 1000, so an app that accepted only
  // the answer to its latest question would never show €150.00.
  world.delays.GetUserBalance = 1500
  world.player.balance.grandTotal = 150
  await expect(button(page, '€150.00 Deposit')).toBeVisible()
})

test.describe('under Dutch rules', () => {
  test.use({ tenant: 'VelmoraNL' })

  test.beforeEach(async ({ page, loggedIn: _ }) => {
    // Runs before the page's own scripts on each load, so the app finds this entry at its start.
    // These tests do not call passLimits.
    await page.addInitScript(() => localStorage.setItem('app\\limit-overview-store', '{"lastShownContext":"casino"}'))
  })

  for (const [path, operation, offer] of [
    ['/en/discover', 'GetPreferences', /^Brasko falls every day/],
    ['/en/promotions/boosts', 'GetAuthenticatedStartup', 'Thunder Hours'],
    ['/en/promotions/missions', 'GetAuthenticatedStartup', 'Ruby ladder'],
    ['/en/tournaments', 'GetConfigurationSettings', /^Friday Lights/],
  ] as const) {
    test(`${path} offers nothing until it is known whether the player may have it`, async ({ page, world }) => {
      const answer = world.rest[operation]
      world.rest[operation] = refuse(400)
      await page.goto(path)
      const reload = button(page, 'Reload')
      // Waiting for Reload first matters, since a page that is still loading shows no offer
      // either.
      await expect(reload).toBeVisible()
      await expect(page.getByText(offer)).toHaveCount(0)

      Object.assign(world.rest, { [operation]: answer })
      await reload.click()
      await expect(page.getByText(offer).first()).toBeVisible()
    })
  }

  // kind names the list in the player's promotions and path the address, which need not match:
  // boostedAccounts are found under sport. The offer goes into a regular expression as it is, so a
  // name with special characters would need escaping.
  for (const { kind, path, offer } of [
    { kind: 'boosts', path: 'boosts', offer: 'Thunder Hours' },
    { kind: 'cashbacks', path: 'cashbacks', offer: 'Sunday cashback' },
    { kind: 'playthroughBonuses', path: 'playthrough-bonuses', offer: 'Rocket Bonus' },
    { kind: 'freeSpins', path: 'free-spins', offer: 'Pirate Tide' },
    { kind: 'boostedAccounts', path: 'sport', offer: 'Striker odds' },
  ] as const) {
    test(`${offer} ends on screen, and its open sheet with it`, async ({ page, world }) => {
      await page.clock.install()
      await page.goto(`/en/promotions/${path}`)
      if (path === 'sport') await button(page, /boosted/i).click()
      await button(page, new RegExp(`^${offer}`))
        .first()
        .click()
      await expect(heading(sheet(page), offer)).toBeVisible()
      Object.assign(world.player.promotions, { [kind]: [] })
      await passTime(page, world, 12 * 3_600_000)
      // Searched in the whole page, so that both the row and the sheet have to be gone.
      await expect(page.getByText(offer)).toHaveCount(0)
    })
  }

  test('an open sheet closes once its promotion was given up elsewhere', async ({ page, world }) => {
    await page.clock.install()
    await page.goto('/en/promotions/boosts')
    await button(page, /^Thunder Hours/)
      .first()
      .click()
    await expect(heading(sheet(page), 'Thunder Hours')).toBeVisible()
    world.player.promotions.boosts = []
    await passTime(page, world, 60_000)
    await expect(sheet(page)).toHaveCount(0)
  })

  test('a voucher that ends in its open sheet can no longer be redeemed', async ({ page, world }) => {
    world.player.promotions.vouchers[0]!.expiresOn = Math.floor(Date.now() / 1000) + 60
    await page.clock.install()
    await page.goto('/en/promotions/vouchers')
    await button(page, 'Redeem').first().click()
    const redeem = button(sheet(page), 'Redeem voucher')
    // Checked first, to show that the passing minute is what disables it.
    await expect(redeem).toBeEnabled()
    await passTime(page, world, 60_000)
    await expect(redeem).toBeDisabled()
  })

  test('a tournament that ends is found among the closed ones at once', async ({ page, world }) => {
    const tournament = world.tournaments.multiplier.find(({ name }) => name === 'Friday Lights')!
    tournament.end = Math.floor(Date.now() / 1000) + 60
    await page.clock.install()
    await page.goto('/en/tournaments')
    // Both lists are opened before the end, so the move has to show in lists that the page has
    // already read.
    await button(page, 'Closed tournaments').click()
    await expect(button(page, /^Friday Lights/)).toHaveCount(0)
    await button(page, 'Current tournaments').click()
    await expect(button(page, /^Friday Lights/)).toBeVisible()
    // The back end's lists know nothing of it yet.
    await passTime(page, world, 60_000)
    await expect(button(page, /^Friday Lights/)).toHaveCount(0)
    await button(page, 'Closed tournaments').click()
    await expect(button(page, /^Friday Lights/)).toBeVisible()
  })
})
