import type { Page } from '@playwright/test'
import { refuse } from '../standin/rest/call'
import { getWins } from '../standin/wins'
import { button, gameCard, getQueries, text } from './hands'
import { expect, test } from './test'

test.use({ tenant: 'VelmoraBE' })

const cards = (page: Page) => button(page, /Stake:/)

test.describe('the row of wins', () => {
  test.use({ contextOptions: { reducedMotion: 'no-preference' } })

  /** How far the row moves in a second, in points; a card takes eight. */
  async function measureGlide(page: Page) {
    // Also while a sheet lies over the row.
    const card = page.getByRole('button', { name: /Stake:/, includeHidden: true }).first()
    const getLeft = async () => (await card.boundingBox())!.x
    const [start, startedAt] = [await getLeft(), Date.now()]
    await page.waitForTimeout(1000)
    return ((start - (await getLeft())) * 1000) / (Date.now() - startedAt)
  }

  /** Like a finger: it doesn't wait for the row to stand still, but makes it. */
  async function moveOntoRow(page: Page) {
    const { y, height } = (await cards(page).first().boundingBox())!
    await page.mouse.move(195, y + height / 2)
  }

  test('glides by at an even pace, except while it is touched, has the focus or cannot be seen', async ({ page }) => {
    await page.goto('/')
    await button(page, 'Just won').scrollIntoViewIfNeeded()
    const expectGliding = () =>
      expect(async () => {
        const speed = await measureGlide(page)
        expect(speed).toBeGreaterThan(35)
        expect(speed).toBeLessThan(55)
      }).toPass()
    await expectGliding()

    await moveOntoRow(page)
    expect(await measureGlide(page)).toBe(0)
    await page.mouse.move(200, 100)
    await expectGliding()
    await button(page, 'Just won').focus()
    // Past the link to all of them.
    await page.keyboard.press('Tab')
    await page.keyboard.press('Tab')
    expect(await measureGlide(page)).toBe(0)
    await page.keyboard.press('Shift+Tab')
    await expectGliding()

    // Frames stop altogether once nobody sees the row.
    const countSteps = () =>
      page.evaluate(async () => {
        let steps = 0
        const count = () => void steps++
        addEventListener('scroll', count, true)
        await new Promise(resolve => setTimeout(resolve, 500))
        removeEventListener('scroll', count, true)
        return steps
      })
    expect(await countSteps()).toBeGreaterThan(5)
    await gameCard(page, 'Dragon Lantern').scrollIntoViewIfNeeded()
    await expect(cards(page).first()).not.toBeInViewport()
    await expect.poll(countSteps).toBe(0)
  })

  test('stays still under another screen', async ({ page }) => {
    await page.goto('/')
    await button(page, 'Just won').scrollIntoViewIfNeeded()
    await moveOntoRow(page)
    await page.mouse.down()
    await page.mouse.up()
    await expect(button(page, 'Play now')).toBeVisible()
    await page.mouse.move(5, 5)
    await page.waitForTimeout(1200)
    expect(await measureGlide(page)).toBe(0)
  })

  test('of two wins stands still where it would show its end', async ({ page, world }) => {
    getWins(world).length = 2
    await page.setViewportSize({ width: 820, height: 1180 })
    await page.goto('/')
    await button(page, 'Just won').scrollIntoViewIfNeeded()
    await expect(cards(page)).toHaveCount(2)
    expect(await measureGlide(page)).toBe(0)
  })
})

test('a row leads to all wins of its kind; a card leads to its game', async ({ page, world }) => {
  await page.goto('/')
  await button(page, 'Just won').click()
  await expect(cards(page).first()).toBeVisible()
  await button(page, 'Top wins').click()
  await expect(page.getByLabel('Start date')).toBeVisible()
  await expect.poll(() => getQueries(world, 'GetTopWins').length).toBeGreaterThan(0)
  const { startdate, enddate } = getQueries(world, 'GetTopWins').at(-1)!
  const days = (Number(enddate) - Number(startdate)) / 86_400
  expect(Math.round(days)).toBe(8)

  const [highest] = getWins(world)
    .filter(({ timestamp }) => timestamp >= Number(startdate))
    .sort((one, other) => other.amount - one.amount)
  await cards(page).first().click()
  await expect(text(page, highest!.game!.name!).last()).toBeVisible()
  await expect(button(page, 'Play now')).toBeVisible()
})

test('a link opens the top wins; a failed read can be repeated, and only a good answer says that there are none', async ({
  page,
  world,
}) => {
  const answer = world.rest.GetTopWins
  world.rest.GetTopWins = refuse(400)
  await page.goto('/en/winnings/top')
  await expect(button(page, 'Reload')).toBeVisible()
  await expect(page.getByText('No wins found')).toHaveCount(0)

  world.rest.GetTopWins = () => []
  await button(page, 'Reload').click()
  await expect(text(page, 'No wins found')).toBeVisible()

  world.rest.GetTopWins = answer
  await button(page, 'Recent wins').click()
  await expect(cards(page).first()).toBeVisible()
})
