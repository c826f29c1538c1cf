import type { Page } from '@playwright/test'
import { button, getSent, hold, loginPage, passLimits, sheet, tab, text, toast } from './hands'
import { expect, test } from './test'

test.use({ tenant: 'Pellizo' })

async function choose(page: Page, item: string) {
  await page.getByTestId('ZentmartItemCard').filter({ hasText: item }).last().click()
  await page.getByTestId('ZentmartItemBuyButton').click()
}

test('an item is bought once and its price leaves the balance', async ({ page, world, loggedIn: _ }) => {
  world.delays.PurchaseLoyaltyRewardV2 = 200
  await page.goto('/en/club')
  await expect(page.getByTestId('ZentilBalance')).toHaveText('340.50')
  await choose(page, 'Scratch card')
  await expect(sheet(page)).toContainText('Are you sure you want to buy Scratch card for 12.35 Zents?')
  await page.getByTestId('BuyZentmartConfirmButton').dblclick()
  await expect(toast(page)).toHaveText(/You successfully ordered Scratch card/)
  await expect(sheet(page)).toBeHidden()
  expect(getSent(world, 'PurchaseLoyaltyRewardV2')).toHaveLength(1)

  await expect(text(page, '(4 remaining)').last()).toBeVisible()
  await button(page, 'Go back').click()
  await expect(page.getByTestId('ZentilBalance')).toHaveText('328.16')
})

test('the shop is searched without a press between two letters, and what it sells arrives', async ({
  page,
  loggedIn: _,
}) => {
  await page.goto('/en/club')
  await page.getByTestId('ZentmartSearchBar').click()
  await page.keyboard.type('boost', { delay: 100 })
  await expect(page.getByTestId('ZentmartSearchBar')).toHaveValue('boost')
  await choose(page, 'Weekend boost')
  await page.getByTestId('BuyZentmartConfirmButton').click()
  await expect(toast(page)).toHaveText(/You successfully ordered Weekend boost/)
  await page.goto('/en/promotions/boosts')
  await expect(button(page, /^Weekend boost/).first()).toBeVisible()
})

test('who closes the sheet of a purchase under way cannot start another', async ({ page, world, loggedIn: _ }) => {
  const answer = hold(world, 'PurchaseLoyaltyRewardV2')
  await page.goto('/en/club')
  await choose(page, 'Scratch card')
  await page.getByTestId('BuyZentmartConfirmButton').click()
  await answer.arrived
  await button(page, 'Cancel').click()
  await page.getByTestId('ZentmartItemBuyButton').click()
  await expect(page.getByTestId('BuyZentmartConfirmButton')).toBeDisabled()
  answer()
  await expect(toast(page)).toHaveText(/You successfully ordered Scratch card/)
  await expect(page.getByTestId('BuyZentmartConfirmButton')).toBeEnabled()
  expect(getSent(world, 'PurchaseLoyaltyRewardV2')).toHaveLength(1)
})

test('what is too dear is not ordered, and a locked item says so', async ({ page, world, loggedIn: _ }) => {
  world.player.promotions.loyalty.spendableLoyaltyCoins = 90
  await page.goto('/en/club')
  await choose(page, '100 free spins')
  await page.getByTestId('BuyZentmartConfirmButton').click()
  await expect(toast(page)).toHaveText(/Your Zent balance is too low to afford this reward/)
  expect(getSent(world, 'PurchaseLoyaltyRewardV2')).toEqual([])
  await button(page, 'Cancel').click()
  await button(page, 'Go back').click()

  await choose(page, 'gala night')
  await page.getByTestId('BuyZentmartConfirmButton').click()
  await expect(toast(page)).toHaveText(/This item is locked and can therefore not be bought/)
  await expect(sheet(page)).toBeVisible()
})

test('who was asked for one price pays no other', async ({ page, world, loggedIn: _ }) => {
  const item = world.player.promotions.loyalty.shop.find(({ title }) => title === 'Scratch card')!
  await page.goto('/en/club')
  await choose(page, 'Scratch card')
  await expect(sheet(page)).toContainText('for 12.35 Zents?')
  item.price = 300
  await page.getByTestId('BuyZentmartConfirmButton').click()
  await expect(toast(page)).toHaveText(/^Something has changed here/)
  await expect(sheet(page)).toContainText('for 300.00 Zents?')
  expect(getSent(world, 'PurchaseLoyaltyRewardV2')).toEqual([])
  await page.getByTestId('BuyZentmartConfirmButton').click()
  await expect(toast(page)).toHaveText(/You successfully ordered Scratch card/)
})

test('what was earned since counts in the shop', async ({ page, world, loggedIn: _ }) => {
  const { loyalty } = world.player.promotions
  loyalty.spendableLoyaltyCoins = 80
  await page.goto('/')
  await expect.poll(() => getSent(world, 'GetLoyaltyStatus')).not.toEqual([])
  loyalty.spendableLoyaltyCoins = 90
  await tab(page, 'Club').click()
  await expect(page.getByTestId('ZentilBalance')).toHaveText('90.00')

  loyalty.spendableLoyaltyCoins = 340
  await choose(page, '100 free spins')
  await page.getByTestId('BuyZentmartConfirmButton').click()
  await expect(toast(page)).toHaveText(/You successfully ordered 100 free spins/)
})

test('a visitor is shown the ranks and the way in', async ({ page }) => {
  await page.goto('/en/club')
  await expect(page.getByTestId('LoyaltyRankNameText')).toHaveCount(7)
  await button(page, 'Activate Club').click()
  await expect(loginPage(page)).toBeVisible()
})

test.describe('under Dutch rules', () => {
  test.use({ tenant: 'VelmoraNL' })

  test('the shop opens with the opt-in', async ({ page, world, loggedIn: _ }) => {
    const optIn = world.player.preferences.promotionPreferences!.find(({ name }) => name === 'LoyaltyOptIn')!
    optIn.accepted = false
    await page.goto('/en/club')
    await passLimits(page)
    await button(page, 'Club').click()
    await page.getByPlaceholder('Search Zentmart').fill('qqqq')
    await expect(text(page, 'No Zentmart items match your search.')).toBeVisible()
  })
})
