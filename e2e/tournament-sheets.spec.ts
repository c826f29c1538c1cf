import { refuse } from '../standin/rest/call'
import { button, heading, link, passTime, sheet, tab, text } from './hands'
import { expect, test } from './test'

test.use({ tenant: 'Pellizo' })

test('keeps the own place in sight on a long leaderboard', async ({ page, world, loggedIn: _ }) => {
  world.player.tournaments.add(301)
  await page.goto('/')
  await tab(page, 'Tournaments').click()
  await expect(heading(page, 'Active tournaments')).toBeVisible()
  await button(page, /^Friday Lights/).click()
  await expect(sheet(page)).toContainText('Friday Lights: €1,650 & Weekend in Lisbon')
  await expect(sheet(page)).toContainText('My rank2')

  await button(page, 'See all').click()
  const ownPlace = text(sheet(page), world.player.profile.username)
  await expect(ownPlace).toHaveCount(1)
  await expect(async () => {
    await text(sheet(page), / pt$/).last().scrollIntoViewIfNeeded()
    await expect(text(sheet(page), '250')).toBeInViewport({ timeout: 100 })
  }).toPass()
  await expect(ownPlace).toBeInViewport()
})

test("shows the player's rank as fresh as the leaderboard", async ({ page, world, loggedIn: _ }) => {
  world.player.tournaments.add(301)
  await page.goto('/en/tournaments')
  await button(page, /^Friday Lights/).click()
  await expect(sheet(page)).toContainText('My rank2')
  await button(page, 'See all').click()
  world.rest.GetMultiplierTournamentUserStatusesV2 = () => ({
    statuses: { 301: { registrationStatus: 'ActiveRegistration', myRank: 7 } },
  })
  await button(page, 'Reload').click()
  await button(sheet(page), 'Go back').click()
  await expect(sheet(page)).toContainText('My rank7')
})

test('a tournament that ends on screen shows who has won', async ({ page, world, loggedIn: _ }) => {
  world.player.tournaments.add(301)
  world.tournaments.multiplier.find(({ id }) => id === 301)!.end = Math.floor(Date.now() / 1000) + 3600
  await page.clock.install()
  await page.goto('/en/tournaments')
  await button(page, /^Friday Lights/).click()
  await expect(sheet(page)).toContainText('My rank2')
  world.rest.GetMultiplierTournamentUserStatusesV2 = () => ({
    statuses: { 301: { registrationStatus: 'CanNotRegister', myRank: 9 } },
  })
  await passTime(page, world, 3_600_000 + 5000)
  await expect(sheet(page)).toContainText('My rank9')
})

test('Escape closes a sheet whose pressed button has taken the focus away, and that sheet alone', async ({
  page,
  loggedIn: _,
}) => {
  await page.goto('/en/tournaments')
  await button(page, /^Friday Lights/).click()
  await button(page, 'See all').click()
  const sheets = page.getByRole('dialog', { includeHidden: true })
  await expect(sheets).toHaveCount(2)
  await button(page, 'Reload').click()
  await expect(page.locator('body')).toBeFocused()
  await page.keyboard.press('Escape')
  await expect(sheets).toHaveCount(1)
})

test('leads from the rules to the terms, without leaving its sheets behind', async ({ page, world, loggedIn: _ }) => {
  // The back end's list of prizes may have empty entries.
  for (const { prizes } of world.tournaments.multiplier) prizes?.push(null)
  await page.goto('/en/tournaments')
  await button(page, /^Friday Lights/).click()
  await button(page, 'See game rules').click()
  await expect(sheet(page)).toContainText('Register & play')
  await expect(sheet(page)).toContainText('4 to 10€50')
  await link(page, /Terms and Conditions here/).click()
  await expect(text(page, 'How can we help?')).toBeVisible()
  await expect(sheet(page)).toHaveCount(0)
})

test('tells the steps of a Fenrook tournament before it has been read', async ({ page, world, loggedIn: _ }) => {
  world.delays.GetFenrookTournamentV2 = Infinity
  await page.goto('/en/tournaments')
  await button(page, /^Rocket Rumble/).click()
  await button(page, 'See game rules').click()
  await expect(sheet(page)).toContainText('Buy-In')
  await expect(sheet(page)).toContainText('Rebuy')
})

test('reads anew what could not be read', async ({ page, world, loggedIn: _ }) => {
  const { GetMultiplierTournamentsV2, GetMultiplierTournamentV2, GetMultiplierTournamentRanking } = world.rest
  const reload = button(page, 'Reload')
  world.rest.GetMultiplierTournamentsV2 = world.once.GetFenrookTournamentsV2 = refuse(400)
  await page.goto('/en/tournaments')
  await expect(reload).toBeVisible()
  await expect(page.getByText('There are no active tournaments')).toHaveCount(0)
  // The button moves when the page's end arrives.
  const footer = page.locator('iframe[src*="private-footer"]').contentFrame()
  await expect(footer.getByText('About our licence')).toBeVisible()
  Object.assign(world.rest, { GetMultiplierTournamentsV2, GetMultiplierTournamentV2: refuse(400) })
  await reload.click()

  await button(page, /^Friday Lights/).click()
  Object.assign(world.rest, { GetMultiplierTournamentV2, GetMultiplierTournamentRanking: refuse(400) })
  await reload.click()
  await button(page, 'See all').click()
  await expect(sheet(page)).not.toContainText('No rankings yet')
  world.rest.GetMultiplierTournamentRanking = GetMultiplierTournamentRanking
  await reload.last().click()
  await expect(text(sheet(page), '1')).toBeVisible()
})

test('says that there are none only after an empty answer', async ({ page, world, loggedIn: _ }) => {
  world.tournaments = { multiplier: [], fenrook: [] }
  await page.goto('/en/tournaments')
  await expect(text(page, /^There are no active tournaments/)).toBeVisible()
})
