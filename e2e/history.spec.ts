import { addCash } from '../standin/addCash'
import { refuse } from '../standin/rest/call'
import { button, getQueries, menuButton, openLink, passLimits, text, toast } from './hands'
import { expect, test } from './test'

/** A field for a day, as the back end and the browser write it. */
const toDayText = (date: Date) => date.toLocaleDateString('sv')

test('a history shows other days, page by page', async ({ page, world, loggedIn: _ }) => {
  await page.goto('/en/history/transactions')
  await expect(text(page, 'Balance:').first()).toBeVisible()
  await expect(page.getByRole('spinbutton').filter({ visible: true })).toHaveCount(0)

  const start = new Date()
  start.setDate(start.getDate() - 30)
  start.setHours(0, 0, 0, 0)
  await page.getByRole('textbox', { name: 'Start date' }).click()
  await page.locator('dialog input').fill(toDayText(start))
  await page.locator('dialog button').first().click()
  const startdate = String(start.getTime() / 1000)
  await expect
    .poll(() => getQueries(world, 'GetTransactionsHistory').at(-1))
    .toMatchObject({ startdate, enddate: expect.stringMatching(/\.999$/), pageSize: '50', pageNumber: '0' })

  await expect(text(page, 'Balance:').first()).toBeVisible()
  await page.mouse.move(200, 400)
  await expect(async () => {
    await page.mouse.wheel(0, 2000)
    const pages = getQueries(world, 'GetTransactionsHistory').filter(query => query.startdate === startdate)
    expect(pages.map(({ pageNumber }) => pageNumber)).toContain('1')
  }).toPass()
  await expect(button(page, new RegExp(`^${start.toLocaleDateString('en-GB')} – `))).toBeVisible()
})

test('a history that opens again reads its beginning alone', async ({ page, world, loggedIn: _ }) => {
  const movement = { balance: -1, totalBalance: 80, bonus: 0, totalBonus: 0, timestamp: Math.floor(Date.now() / 1000) }
  world.player.history.past = Array.from({ length: 120 }, (_entry, id) => ({ ...movement, type: 'Bet', id }))
  await page.goto('/')
  await passLimits(page)
  await menuButton(page).click()
  await text(page, 'History').first().click()
  await text(page, 'Transactions').first().click()
  await expect(text(page, 'Balance:').first()).toBeVisible()
  await page.mouse.move(200, 400)
  const getPages = () => getQueries(world, 'GetTransactionsHistory').map(({ pageNumber }) => pageNumber)
  await expect(async () => {
    await page.mouse.wheel(0, 4000)
    expect(getPages()).toEqual(['0', '1', '2'])
  }).toPass()

  await page.goBack()
  await text(page, 'Transactions').first().click()
  await expect(text(page, 'Balance:').first()).toBeVisible()
  expect(getPages()).toEqual(['0', '1', '2', '0'])
})

for (const section of ['transactions', 'gameplay'])
  test(`the history of ${section} shows what was booked while another page lay above it`, async ({
    page,
    world,
    loggedIn: _,
  }) => {
    await page.goto(`/en/history/${section}`)
    await expect(text(page, 'Balance:').first()).toBeVisible()
    await openLink(page, world, '/en/help')
    await expect(text(page, 'Popular articles')).toBeVisible()
    addCash(world.player, 77, { type: 'Win', gameName: 'Thunder Herd' })
    await page.goBack()
    await expect(text(page, /€77\.00/)).toBeInViewport()
  })

test('a history that cannot be read is not called empty', async ({ page, world, loggedIn: _ }) => {
  world.once.GetTransactionsHistory = refuse(400)
  await page.goto('/en/history/transactions')
  await expect(button(page, 'Reload')).toBeVisible()
  await expect(text(page, 'No transactions')).toHaveCount(0)
  await button(page, 'Reload').click()
  await expect(text(page, 'Balance:').first()).toBeVisible()

  world.player.history.movements = []
  world.player.history.past = []
  await page.reload()
  await expect(text(page, 'No transactions')).toBeVisible()
})

test('an activity leads back to its game', async ({ page, world, loggedIn: _ }) => {
  const movement = { balance: -1, totalBalance: 80, bonus: 0, totalBonus: 0, timestamp: Math.floor(Date.now() / 1000) }
  world.player.history.past = [
    { ...movement, type: 'Bet', gameName: 'Thunder Herd', id: 2 },
    { ...movement, type: 'TournamentPayout', id: 1 },
  ]
  world.once.GetGameV2 = refuse(404)
  await page.goto('/en/history')
  await expect(text(page, 'Tournament payout')).toBeVisible()
  await button(page, 'Play now').click()
  await expect(toast(page)).toHaveText(/went wrong while loading the game/)
  await button(page, 'Play now').click()
  await expect(page.getByRole('dialog', { name: 'Thunder Herd' })).toBeVisible()
})

test.describe('under Spanish rules', () => {
  test.use({ tenant: 'DravenaES' })

  test('a yearly report is made, and then shown and opened', async ({ page, world, loggedIn: _ }) => {
    world.player.history.reportMs = 100
    await page.clock.install()
    await page.goto('/en/history/transactions')
    await page.getByRole('spinbutton').filter({ visible: true }).click()
    await page.getByRole('radio', { name: 'Annual summary' }).click()
    await button(page, 'View report').click()
    await expect(button(page, 'View report')).toBeDisabled()
    await expect(button(page, 'Download report')).toBeEnabled()
    await expect(async () => {
      await page.clock.fastForward(5000)
      await expect(text(page, 'Total deposits')).toBeVisible({ timeout: 500 })
    }).toPass()

    world.player.history.reportMs = 0
    const opened = page.context().waitForEvent('request', request => request.url().endsWith('.pdf'))
    await button(page, 'Download report').click()
    await opened
  })

  test('a signed contract can be looked up, version by version', async ({ page, loggedIn: _ }) => {
    await page.goto('/en/account/settings')
    await page.getByTestId('ServiceContractsListItem').click()
    await button(page, 'Show history').click()
    const contract = page.waitForEvent('popup')
    await button(page, 'Show contract').last().click()
    await expect((await contract).getByText('This contract is between you')).toBeVisible()
  })
})
