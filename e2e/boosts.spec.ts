import type { Page } from '@playwright/test'
import { refuseAs } from '../standin/rest/call'
import type { World } from '../standin/world'
import { expect, test } from './test'

test.beforeEach(({ loggedIn }) => loggedIn)

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true })
const toast = (page: Page) => page.getByRole('alert')
const sheet = (page: Page) => page.getByRole('dialog')
const count = (world: World, operation: string) =>
  world.requests.filter(request => request.operation === operation).length

async function openSheet(page: Page, name: string) {
  await button(page, name).click()
  await expect(sheet(page).getByRole('heading', { name })).toBeVisible()
}

test('a waiting boost is activated once, however often it is pressed, and then runs', async ({ page, world }) => {
  world.delays.ActivateBoost = 200
  await page.goto('/en/promotions/boosts')
  await button(page, 'Activate now').first().dblclick()
  await expect(toast(page)).toHaveText(/Your Boost is active/)

  // Another one of its type has to wait now.
  await expect(page.getByText(/one of the same type is already active/)).toBeVisible()
  await expect(button(page, 'Activate now')).toHaveCount(0)
  expect(count(world, 'ActivateBoost')).toBe(1)
  await openSheet(page, 'Moon Boost')
  await expect(sheet(page).getByRole('progressbar')).toBeVisible()
  await button(page, 'Play now').last().click()
  await expect(page.getByPlaceholder('Search games')).toBeVisible()
})

test('taking part in a boost shows in its open sheet', async ({ page, world }) => {
  world.settings.features.boostSettings!.optInEnabled = true
  await page.goto('/en/promotions/boosts')
  await openSheet(page, 'Jungle Weekend')
  await sheet(page).getByRole('button', { name: 'Take part' }).click()
  await expect(sheet(page).getByRole('button', { name: 'Play now' })).toBeVisible()
  await sheet(page).getByRole('button', { name: 'Stop taking part' }).click()
  const question = page.getByRole('alertdialog', { name: 'Cancel this Boost' })
  await question.getByRole('button', { name: 'Stop taking part' }).click()
  await expect(sheet(page).getByRole('button', { name: 'Take part' })).toBeVisible()
})

test('a boost is given up only after a question', async ({ page, world }) => {
  world.player.promotions.boosts[0]!.boostUserState.isCancellable = true
  await page.goto('/en/promotions/boosts')
  await openSheet(page, 'Thunder Hours')
  const question = page.getByRole('alertdialog', { name: 'Cancel this Boost' })
  await sheet(page).getByRole('button', { name: 'Cancel Boost' }).click()
  await question.getByRole('button', { name: 'Go back' }).click()
  expect(count(world, 'CancelBoost')).toBe(0)

  await sheet(page).getByRole('button', { name: 'Cancel Boost' }).click()
  await question.getByRole('button', { name: 'Cancel Boost' }).click()
  await expect(toast(page)).toHaveText(/has been cancelled/)
  await expect(sheet(page)).toBeHidden()
  await expect(button(page, 'Thunder Hours')).toBeHidden()
})

test('while promotions are frozen a press tells why, and nothing is sent', async ({ page, world }) => {
  Object.assign(world.player.startup.allowedToReceivePromotions!, {
    isFrozen: true,
    reasonsFrozen: ['VoluntaryPlayingBreak'],
  })
  await page.goto('/en/promotions/boosts')
  await button(page, 'Activate now').first().click()
  await expect(toast(page)).toHaveText(/Promotions are paused while you take a playing break/)
  expect(count(world, 'ActivateBoost')).toBe(0)
})

test('a refused cashback keeps its sheet; an activated one closes it and runs', async ({ page, world }) => {
  world.once.ActivateCashback = () => refuseAs('ActiveCashbackSameType')
  await page.goto('/en/promotions/cashbacks')
  await openSheet(page, 'Sunday cashback')
  await sheet(page).getByRole('button', { name: 'Activate now' }).click()
  await expect(toast(page)).toHaveText(/You already have an active Cashback of this type/)

  await sheet(page).getByRole('button', { name: 'Activate now' }).click()
  await expect(toast(page)).toHaveText(/Your Cashback is active/)
  await expect(sheet(page)).toBeHidden()
  await expect(button(page, 'Activate now')).toHaveCount(0)
  expect(world.player.promotions.cashbacks.find(({ id }) => id === 21)?.status).toBe('Active')
})

test('wins are read when they are asked for, and go on as their list is scrolled', async ({ page, world }) => {
  const getPages = () =>
    world.requests.filter(({ query }) => query.status === 'Finished').map(({ query }) => Number(query.currentPage))
  await page.goto('/en/promotions/boosts')
  await expect(button(page, 'Thunder Hours')).toBeVisible()
  expect(getPages()).toEqual([])

  await button(page, 'Wins').click()
  await expect(async () => {
    await page.getByText('Win boost').last().scrollIntoViewIfNeeded()
    expect(getPages()).toEqual([0, 1, 2])
  }).toPass()
})
