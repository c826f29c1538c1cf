import type { Page } from '@playwright/test'
import { createNotification } from '../standin/notifications'
import { refuse } from '../standin/rest/call'
import { button, gameCard, getQueries, getSent, heading, link, passLimits, passTime, text } from './hands'
import { expect, test } from './test'

test.beforeEach(({ loggedIn }) => loggedIn)

const tile = (page: Page, name: string) => button(page, new RegExp(`^${name} `))
const board = (page: Page) => button(page, /^Vintaro/)

/** The lower rows of the lobby are drawn once the player moves towards them. */
async function scrollToBoard(page: Page) {
  await tile(page, 'Brasko').hover()
  await expect(async () => {
    await page.mouse.wheel(0, 1000)
    await expect(board(page)).toBeVisible({ timeout: 300 })
  }).toPass()
  await board(page).scrollIntoViewIfNeeded()
}

test.describe('under Belgian rules', () => {
  test.use({ tenant: 'VelmoraBE' })

  test('a tile tells when its jackpot drops, who has won it and how it works', async ({ page, world }) => {
    await page.goto('/')
    await expect(tile(page, 'Brasko')).toContainText('Drops before €5,000.00')
    // More than a day, in hours.
    await expect(tile(page, 'Clendro')).toContainText(/Drops before 25h:\d\dm:\d\ds/)
    expect(getSent(world, 'GetDetailedOperatorJackpotHistory')).toEqual([])

    await tile(page, 'Brasko').click()
    await expect(text(page, 'El Zorro de Sevilla').first()).toBeVisible()
    await tile(page, 'Brasko').click()
    await expect(text(page, 'El Zorro de Sevilla').first()).toBeHidden()
    await tile(page, 'Brasko').click()
    await button(page, 'Info').click()
    await expect(text(page, /always drops before it reaches €5,000.00/)).toBeVisible()
    expect(getSent(world, 'GetDetailedOperatorJackpotHistory')).toHaveLength(1)

    await link(page, 'More info').click()
    await expect(heading(page, 'About jackpots').first()).toBeVisible()
  })

  test('a jackpot starts before the eyes of the player', async ({ page, world }) => {
    await page.clock.install()
    await page.goto('/')
    await expect(tile(page, 'Fuskalo')).toContainText(/Coming soon.*01:59:\d\d/)
    await passTime(page, world, 2 * 3_600_000)
    await expect(tile(page, 'Fuskalo')).toContainText(/Drops randomly.*€25,000.00/)
  })

  test('winners that could not be read are not said to be none', async ({ page, world }) => {
    const answer = world.rest.GetDetailedOperatorJackpotHistory
    world.rest.GetDetailedOperatorJackpotHistory = refuse(400)
    await page.goto('/')
    await tile(page, 'Brasko').click()
    await expect(text(page, /^Something went wrong/)).toBeVisible()
    await tile(page, 'Brasko').click()
    world.rest.GetDetailedOperatorJackpotHistory = answer
    await tile(page, 'Brasko').click()
    await expect(text(page, 'El Zorro de Sevilla').first()).toBeVisible()
  })

  test('the board shows the winners of a jackpot and leads to the page about all of them', async ({ page }) => {
    await page.goto('/')
    await scrollToBoard(page)
    await expect(board(page)).toContainText(/€1,204,\d{3}.*Drops randomly/)
    await board(page).click()
    await expect(text(page, 'El Zorro de Se…')).toBeVisible()
    await button(page, 'Info').click()
    await button(page, 'More info').click()
    await expect(heading(page, 'About jackpots').first()).toBeVisible()
  })

  test('who may not receive promotions sees no jackpots', async ({ page, world }) => {
    world.player.startup.allowedToReceivePromotions = { isAllowed: false }
    await page.goto('/')
    await expect(text(page, 'Just won')).toBeVisible()
    await expect(tile(page, 'Brasko')).toHaveCount(0)
  })

  test('a jackpot of one’s own is announced, also where its animation is missing', async ({ page, world }) => {
    const win = { amount: 4975.5, type: 'mustDrop', configId: 1 } as const
    const jackpotTranslatableName = [{ language: 'EN' as const, content: 'Brasko' }]
    const popUp = { notificationStyle: 'Popup' } as const
    const announce = (configId: number) =>
      createNotification('WonOperatorJackpot', { ...win, configId, jackpotTranslatableName }, popUp)

    world.player.notifications = [announce(1)]
    await page.goto('/')
    await expect(text(page, '€4,975.50')).toBeVisible()
    await button(page, 'OK').click()
    await expect(text(page, '€4,975.50')).toBeHidden()

    world.player.notifications = [announce(99)]
    await page.reload()
    await expect(text(page, /€4,975.50/)).toBeVisible()
    await text(page, 'Close').click()
    await expect(text(page, /€4,975.50/)).toBeHidden()
  })
})

test('who has said no to jackpots can change that where they would be', async ({ page, world }) => {
  world.player.preferences.promotionPreferences.find(({ name }) => name === 'OperatorJackpotOptIn')!.accepted = false
  await page.goto('/')
  // The rows of the lobby are drawn one after the other.
  await expect(page.getByTestId('GameCard').first()).toBeVisible()
  await expect(text(page, 'Jackpots locked').first()).toBeVisible()
  await expect(tile(page, 'Brasko')).toHaveCount(0)
  expect(getSent(world, 'GetAvailableOperatorJackpotInstancesByConfigIds')).toEqual([])
})

test('the jackpot on a card follows while it is in sight, and when the player comes back to it', async ({
  page,
  world,
}) => {
  const [game, other] = ['Vault of Suns', 'Titan Treasure'].map(name => world.games.find(row => row.name === name)!)
  const card = gameCard(page, game!.name)
  const countReads = () =>
    getQueries(world, 'GetGameToJackpotMap').filter(({ gameIds }) => [gameIds].flat().includes(String(game!.id))).length
  // Each read raises the amount by a little.
  async function change(amount: number, ms: number) {
    game!.jackpot = amount
    other!.jackpot = amount
    await passTime(page, world, ms)
    await page.clock.runFor(2000)
  }
  game!.jackpot = 17_088
  await page.clock.install()
  await page.goto('/')
  await passLimits(page)
  await page.clock.runFor(2000)
  await expect(card).toContainText('€17,08')

  await change(500, 200_000)
  await expect(card).toContainText(/€50\d\./)

  // Out of sight it asks for nothing, once its last wish has been answered with those of the page above.
  await page.getByTestId('SearchGamesTextInput').click()
  await change(600, 400_000)
  await expect(text(page, /^€60\d\./)).toBeVisible()
  const before = countReads()
  await change(700, 400_000)
  await expect(text(page, /^€70\d\./)).toBeVisible()
  expect(countReads()).toBe(before)
  await page.goBack()
  await page.clock.runFor(2000)
  await expect(card).toContainText(/€70\d\./)
})
