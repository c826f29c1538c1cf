import type { Page } from '@playwright/test'
import type { World } from '../standin/world'
import { button, game, heading, passTime, sheet, text, toast } from './hands'
import { expect, test } from './test'

test.use({ tenant: 'VelmoraBE' })
test.beforeEach(({ loggedIn }) => loggedIn)

const PATH = '/en/promotions/missions'
const card = (page: Page, name: string) => page.getByTestId('MissionCard').filter({ hasText: name })
const getMission = ({ player }: World, name: string) =>
  player.missions.missions.find(({ entry }) => entry.nameTranslations?.[0]?.content === name)?.entry

/** What has been asked of the missions' back end, without its reads. */
function watchActions(page: Page) {
  const actions: string[] = []
  page.on('request', request => {
    const path = request.url().split('/booster-pack')[1]
    if (path && request.method() === 'POST') actions.push(path)
  })
  return actions
}

test('a mission is started, played and collected on its card', async ({ page, world }) => {
  const actions = watchActions(page)
  await page.goto(PATH)
  await button(page, 'Completed').click()
  await expect(card(page, 'Moonlight marathon')).toContainText('Completed')
  await expect(card(page, 'Thunder spins')).toBeHidden()
  await button(page, 'Active missions').click()
  await expect(card(page, 'Fireworks countdown')).toBeHidden()

  await card(page, 'Thunder spins').getByText('Start mission').dblclick()
  await expect(card(page, 'Thunder spins').getByRole('progressbar')).toHaveAttribute('aria-valuenow', '0')
  expect(actions).toEqual(['/missions/enroll'])

  world.player.plays.push({ gameName: 'Thunder', startedAt: 1, rounds: 50 })
  await page.reload()
  await expect(card(page, 'Thunder spins')).toContainText('Collect prize')
  world.boosterPackRefusals.push({ status: 400, body: { type: 'MissionNotActive' } })
  await card(page, 'Thunder spins').getByText('Collect prize').click()
  await expect(toast(page)).toHaveText(/This mission is not active at the moment/)

  await card(page, 'Thunder spins').getByText('Collect prize').click()
  await expect(toast(page)).toHaveText(/You have received your reward/)
  await expect(card(page, 'Thunder spins')).toContainText('Completed')
})

test('a mission starts before the eyes of the player', async ({ page, world }) => {
  await page.clock.install()
  await page.goto(PATH)
  await expect(card(page, 'Fireworks countdown')).toContainText('Starts in')
  getMission(world, 'Fireworks countdown')!.status = 'Active'
  await passTime(page, world, 30 * 3_600_000)
  await expect(card(page, 'Fireworks countdown')).toContainText('Start mission')
})

for (const { name, step } of [
  { name: 'Thunder spins', step: 'Start mission' },
  { name: 'Ruby ladder', step: 'Play now' },
])
  test(`${name} ends, and there is no longer "${step}"`, async ({ page, world }) => {
    getMission(world, name)!.endDate = Math.floor(Date.now() / 1000) + 3600
    await page.clock.install()
    await page.goto(PATH)
    await button(page, name).click()
    await expect(button(sheet(page), step)).toBeVisible()
    await passTime(page, world, 3_600_000)
    await expect(text(sheet(page), 'Expired')).toBeVisible()
    await expect(button(sheet(page), step)).toHaveCount(0)
    await expect(card(page, name)).toContainText('Expired')

    // The back end takes a while to drop it.
    world.player.missions.missions = []
    await passTime(page, world, 60_000)
    await expect(sheet(page)).toHaveCount(0)
    await expect(card(page, name)).toHaveCount(0)
  })

test('a mission of several tasks tells which are done, and leads on to the next', async ({ page, world }) => {
  const [, wins] = getMission(world, 'Jungle triathlon')!.missionCriteria
  await page.goto(PATH)
  await button(page, 'Jungle triathlon').click()
  await expect(sheet(page)).toContainText(/Task 1Completed.*Task 240%/)
  await expect(button(sheet(page), 'Play now')).toBeVisible()
  await page.keyboard.press('Escape')
  wins!.criteriaTier = 1
  await page.reload()
  await button(page, 'Jungle triathlon').click()
  await button(sheet(page), 'Deposit').click()
  await expect(heading(page, 'Deposit')).toBeVisible()
})

test('only some brands let a player cancel a mission', async ({ page }) => {
  await page.goto(PATH)
  await button(page, 'Ruby ladder').click()
  await expect(text(sheet(page), '2/3')).toBeVisible()
  await expect(text(sheet(page), 'Cancel mission')).toBeHidden()
})

test.describe('at a brand that allows it', () => {
  test.use({ tenant: 'VelmoraNL' })

  test('a mission is cancelled only after a question', async ({ page, world }) => {
    await page.goto(PATH)
    await button(page, 'Ruby ladder').click()
    const details = page.getByRole('dialog').filter({ hasText: 'General information' })
    await text(details, 'Cancel mission').click()
    await button(page, 'Keep my mission').click()
    await expect(page.getByRole('dialog')).toHaveCount(1)
    expect(getMission(world, 'Ruby ladder')).toBeDefined()

    await text(details, 'Cancel mission').click()
    world.boosterPackRefusals.push({ status: 400, body: { type: 'NotAllowedToCancel' } })
    await text(sheet(page), 'Cancel mission').click()
    await expect(toast(page)).toHaveText(/You are not allowed to cancel this mission/)
    await expect(details).toBeVisible()

    await text(details, 'Cancel mission').click()
    await text(sheet(page), 'Cancel mission').click()
    await expect(sheet(page)).toHaveCount(0)
    await expect(card(page, 'Ruby ladder')).toHaveCount(0)
  })
})

test('a mission is played in its animation, stop by stop', async ({ page }) => {
  const actions = watchActions(page)
  await page.goto(PATH)
  await card(page, 'Seven seas voyage').getByText('See mission').click()
  await button(page, 'Collect').click()
  await expect(button(page, 'View prize')).toBeVisible()
  await button(page, 'Reload').click()
  await expect(button(page, 'Reload')).toBeEnabled()
  await button(page, 'View prize').click()
  await expect(heading(page, 'Boosts')).toBeVisible()
  expect(actions).toEqual(['/missions/criteria-progressions/claim', '/'])
})

test('an animated mission that is over no longer invites to play', async ({ page, world }) => {
  getMission(world, 'Seven seas voyage')!.endDate = Math.floor(Date.now() / 1000) + 3600
  await page.clock.install()
  await page.goto(PATH)
  await card(page, 'Seven seas voyage').getByText('See mission').click()
  await expect(button(page, 'Play')).toBeVisible()
  await expect(button(page, 'Shop')).toBeVisible()
  await passTime(page, world, 3_600_000)
  await expect(button(page, 'Play')).toHaveCount(0)
  await expect(button(page, 'Shop')).toHaveCount(0)
  await expect(button(page, 'Collect')).toBeVisible()
})

test('an animated mission that was given again opens as it is now', async ({ page, world }) => {
  const { missions } = world.player.missions
  const earlier = structuredClone(missions.find(({ entry }) => entry.id === 502)!)
  Object.assign(earlier.entry, { userStateId: 1, endDate: Math.floor(Date.now() / 1000) - 3600 })
  missions.unshift(earlier)
  await page.goto(PATH)
  await card(page, 'Seven seas voyage').last().getByText('See mission').click()
  await expect(button(page, 'Play')).toBeVisible()
  // The back end begins it anew.
  missions.splice(0, 1)
  getMission(world, 'Seven seas voyage')!.userStateId = 2
  await button(page, 'Reload').click()
  await expect(button(page, 'Reload')).toBeEnabled()
  await expect(button(page, 'Play')).toBeVisible()
})

test('a prize that was collected but not opened is there at the next look, and among the packs', async ({
  page,
  world,
}) => {
  await page.goto(PATH)
  await page.route('**/booster-pack/', route =>
    route.request().method() === 'POST' ? route.abort() : route.continue(),
  )
  await card(page, 'Seven seas voyage').getByText('See mission').click()
  await button(page, 'Collect').click()
  const isOpened = () => !!world.player.boosterPacks.packs[0]!.claimDate
  await expect(toast(page)).toHaveText(/^Failed to claim|^We don't know/)
  await page.goto('/en/promotions/boosterPacks')
  await expect(button(page, 'Collect prize')).toBeVisible()
  expect(isOpened()).toBe(false)

  await page.unroute('**/booster-pack/')
  await page.goto(PATH)
  await card(page, 'Seven seas voyage').getByText('See mission').click()
  await expect(toast(page)).toHaveText('You have received your reward.')
  expect(isOpened()).toBe(true)
})

test('a prize whose claim got no answer is opened all the same', async ({ page }) => {
  await page.goto(PATH)
  await page.route('**/criteria-progressions/claim', async route => {
    await route.fetch()
    await route.fulfill({ status: 502 })
  })
  await card(page, 'Seven seas voyage').getByText('See mission').click()
  await button(page, 'Collect').click()
  await button(page, 'View prize').click()
  await expect(heading(page, 'Boosts')).toBeVisible()
})

test('a prize with an animation of its own opens over all screens', async ({ page, world }) => {
  const actions = watchActions(page)
  await page.goto(PATH)
  await card(page, 'Dragon summit').getByText('See mission').click()
  await button(page, 'Open the treasure').dblclick()
  await expect(text(page, '€ 10 cash')).toBeVisible()
  expect(actions).toEqual(['/missions', '/'])
  expect(getMission(world, 'Dragon summit')?.status).toBe('Claimed')
  await button(page, 'Close').click()
  await button(page, 'Go back').click()
  await expect(card(page, 'Dragon summit')).toContainText('Completed')
})

test('an animated mission outlives a press without a connection, and comes back after a refusal', async ({
  page,
  context,
  world,
}) => {
  await page.goto(PATH)
  await card(page, 'Dragon summit').getByText('See mission').click()
  const claim = button(page, 'Open the treasure')
  await expect(claim).toBeVisible()
  await context.setOffline(true)
  await claim.click()
  await expect(toast(page)).toHaveText(/^There was no connection/)
  await expect(claim).toBeVisible()
  await context.setOffline(false)

  // One reload stands in the header, the other below the refusal.
  for (const reload of [button(page, 'Reload').first(), button(page, 'Reload').last()]) {
    world.boosterPackRefusals.push({ status: 400, body: { type: 'MissionNotActive' } })
    await claim.click()
    await expect(text(page, /This mission is not active/)).toBeVisible()
    await reload.click()
    await expect(claim).toBeVisible()
  }
})

test('an animation with events claims the day that was pressed', async ({ page, world }) => {
  await page.goto(PATH)
  await card(page, "Pharaoh's three keys").getByText('See mission').click()
  world.boosterPackRefusals.push({ status: 400, body: { type: 'CriteriaProgressionNotActive' } })
  await button(page, 'Collect').click()
  await expect(toast(page)).toHaveText(/Today's mission is not active/)
  await button(page, 'Collect').click()
  await button(page, 'View prize').click()
  await expect(heading(page, 'Free spins')).toBeVisible()
})

test('money that an animated mission pays is counted at once', async ({ page, world }) => {
  const summit = world.player.missions.missions.find(({ entry }) => entry.id === 510)!
  Object.assign(summit, { pack: undefined, cash: 25 })
  const { totalCash } = world.player.balance
  await page.goto(PATH)
  await card(page, 'Dragon summit').getByText('See mission').click()
  await expect(button(page, 'Open the treasure')).toBeVisible()
  world.requests.length = 0
  await button(page, 'Open the treasure').click()
  await expect.poll(() => world.player.balance.totalCash).toBe(totalCash + 25)
  await expect.poll(() => world.requests.map(({ operation }) => operation)).toContain('GetUserBalance')
})

test('a reload renews a token that has run out', async ({ page, world }) => {
  world.once.GetBoosterPackToken = () => ({ token: 'old' })
  await page.goto(PATH)
  await button(page, 'Reload').click()
  await expect(card(page, 'Thunder spins')).toBeVisible()
})

test('an animation that is not what it should be is loaded once, and says so', async ({ page, world }) => {
  getMission(world, 'Dragon summit')!.riveAnimation = getMission(world, "Pharaoh's three keys")!.riveAnimation
  let loads = 0
  page.on('request', request => void (request.url().endsWith('expedition-classic.riv') && loads++))
  await page.goto(PATH)
  await card(page, 'Dragon summit').getByText('See mission').click()
  await expect(text(page, 'Failed to load your Missions')).toBeVisible()
  await page.waitForTimeout(500)
  expect(loads).toBe(1)
})

test('a mission whose answer got lost is looked up before the player hears of it', async ({ page }) => {
  await page.goto(PATH)
  await page.route('**/booster-pack/missions/enroll', async route => {
    await route.fetch()
    await route.fulfill({ status: 502 })
  })
  await card(page, 'Thunder spins').getByText('Start mission').click()
  await expect(card(page, 'Thunder spins').getByRole('progressbar')).toBeVisible()
  await expect(toast(page)).toHaveCount(0)
})

test('the old list plays its first mission', async ({ page, world }) => {
  world.rest.GetConfigurationStartup = () => ({ isBoosterPackMissionsRedesignEnabled: false })
  await page.goto(PATH)
  await expect(text(page, 'Seven seas voyage (2/5)')).toBeVisible()
  await button(page, 'Play').click()
  await expect(page.getByPlaceholder('Search games')).toBeVisible()
})

test('over a running game a mission opens in a sheet', async ({ page }) => {
  await page.goto('/en/game/northlight/dragon-lantern')
  await page.getByTestId('GameMenuWidget').click()
  await page.getByTestId('MissionsListItem').click()
  await card(page, 'Seven seas voyage').getByText('See mission').click()
  await expect(button(sheet(page), 'Collect')).toBeVisible()
  await expect(game(page)).toBeAttached()
})
