/*
 * Fills in the search filters and compares the fields, the numbers on the Clear buttons and the
 * last query that reached the world. Both tests start in openFilters, and expectQuery polls,
 * because a query follows a change only after a moment. It also lets further parameters pass, so
 * it cannot prove that one is absent.
 */
import type { Page } from '@playwright/test'
import type { World } from '../standin/world'
import { button, getQueries, sheet, text } from './hands'
import { expect, test } from './test'

test.use({ tenant: 'VelmoraBE' })

const option = (page: Page, name: string) => page.getByRole('checkbox', { name, exact: true })
const goBack = (page: Page) => button(sheet(page), 'Go back').click()
/** What the search asks for now. */
const expectQuery = (world: World, query: Record<string, unknown>) =>
  expect.poll(() => getQueries(world, 'GetGamesV2').at(-1)).toMatchObject(query)

async function openFilters(page: Page, query = '') {
  await page.goto(`/en/s?searchString=r${query}`)
  await page.getByTestId('SearchGamesFilterButton').click()
}

test('the lowest bet and the multiplier filter once their fields are left, unless they hold no such number', async ({
  page,
  world,
}) => {
  await openFilters(page)
  const bet = page.getByPlaceholder('Minimum')
  const multiplier = page.getByPlaceholder('Enter max multiplier')

  await bet.fill('5,50')
  await bet.blur()
  await expect(bet).toHaveValue('5.5')
  await expectQuery(world, { betAmountMin: '5.5' })

  await bet.fill('0')
  await bet.blur()
  await expect(text(page, 'Enter an amount above 0')).toBeVisible()
  await bet.fill('euro')
  await expect(text(page, 'Enter a valid amount')).toBeVisible()
  await bet.blur()
  // Text that is no amount is refused while typing, and leaving the field brings back the last
  // good value, 5.5.
  await expect(bet).toHaveValue('5.5')

  await multiplier.fill('2.5')
  await multiplier.blur()
  await expect(text(page, 'Enter a whole number')).toBeVisible()
  await multiplier.fill('500')
  await multiplier.blur()
  await expectQuery(world, { betAmountMin: '5.5', maxMultiplier: '500' })

  await bet.fill('')
  await bet.blur()
  await expect(button(sheet(page), 'Clear (1)')).toBeVisible()
  await button(sheet(page), 'Clear (1)').click()
  await expect(multiplier).toHaveValue('')
  await expect(button(sheet(page), /^Clear/)).toHaveCount(0)

  // The field still has the focus when the sheet is closed, so its value has to count without
  // being left first.
  await bet.fill('0,2')
  await page.goBack()
  await expectQuery(world, { betAmountMin: '0.2' })
})

test('names are picked in sheets and marks in the overview, and each counts at once', async ({ page, world }) => {
  // One parameter carries two themes: Jungle is cleared under Worlds below, and Gems stays under
  // Classics.
  await openFilters(page, '&themesWithTags=Jungle-Gems')
  await button(sheet(page), /^Categories/).click()
  await page.getByPlaceholder('Search categories').fill('tragaperras')
  await option(page, 'Slots').click()
  await page.getByPlaceholder('Search categories').fill('')
  await option(page, 'Jackpots').click()
  // The sheet keeps its own order, while the overview below names them in the order of picking.
  await expect(page.getByRole('checkbox', { checked: true }).filter({ visible: true })).toHaveText([
    'Jackpots',
    'Slots',
  ])
  await goBack(page)
  await expect(button(sheet(page), /^Categories/)).toContainText('Slots, Jackpots')

  // Each tag clears only its own themes.
  await button(sheet(page), /^Worlds/).click()
  await button(sheet(page), 'Clear (1)').click()
  await goBack(page)
  await expect(button(sheet(page), /^Classics/)).toContainText('Gems')

  await option(page, 'New games').click()
  // The four are Slots, Jackpots, Gems and New games.
  await expect(button(sheet(page), 'Clear (4)')).toBeVisible()
  await expectQuery(world, { categories: ['Slots', 'Jackpots'], themes: 'Gems', filterNew: 'true' })
  await option(page, 'New games').click()
  await expect(button(sheet(page), 'Clear (3)')).toBeVisible()
  await button(sheet(page), 'Clear (3)').click()
  await goBack(page)
  await expect(page.getByTestId('SearchGamesFilterButton')).toHaveText('')
  // expectQuery would overlook a leftover filterNew, so the names in the last query are read here.
  await expect.poll(() => Object.keys(getQueries(world, 'GetGamesV2').at(-1) ?? {})).not.toContain('filterNew')
})
