import type { Locator, Page } from '@playwright/test'
import { Refusal } from '../standin/rest/call'
import { button, inSportsbook, link, logInAs, text } from './hands'
import { expect, test } from './test'

const rankings = (page: Page) => page.getByTestId('GameRankingSection')

/** Moves down the lobby, whose rows are drawn as the player comes near them. */
async function scrollTo(page: Page, target: Locator) {
  await expect(button(page, /^Dragon Lantern/).first()).toBeVisible()
  await page.mouse.move(150, 400)
  await expect(async () => {
    await page.mouse.wheel(0, 400)
    await expect(target).toBeVisible({ timeout: 300 })
  }).toPass()
  await target.scrollIntoViewIfNeeded()
}

test.describe('rankings', () => {
  test.use({ tenant: 'Zorevirerora', viewport: { width: 767, height: 900 } })

  test('show three games each, without those that are gone, below each other or side by side', async ({ page }) => {
    await page.goto('/en/casino')
    await scrollTo(page, rankings(page).first())

    const [hot, cold] = [rankings(page).first(), rankings(page).nth(1)]
    await expect(hot).toContainText('Wins ahead of stakes, last 1.7 h')
    // The first game is unknown: the second one takes its place and size.
    await expect(hot.getByRole('button')).toHaveCount(2)
    const [large, small] = await hot.getByRole('button').all()
    expect((await large!.boundingBox())!.height).toBeGreaterThan(2 * (await small!.boundingBox())!.height)
    await expect(cold.getByRole('button').last()).toContainText('97.12%')

    const getPlaces = async () => [(await hot.boundingBox())!, (await cold.boundingBox())!] as const
    const [upper, lower] = await getPlaces()
    expect(lower.y).toBeGreaterThan(upper.y + upper.height)

    await page.setViewportSize({ width: 768, height: 900 })
    await expect.poll(async () => (await hot.boundingBox())?.width).toBeCloseTo(307.2, 0)
    const [left, right] = await getPlaces()
    expect(right.x).toBeGreaterThan(left.x + left.width)
    expect(right.y).toBe(left.y)

    await large!.click()
    await expect(text(page, /RTP|Volatility/).first()).toBeVisible()
  })

  test('take no room while they cannot be read', async ({ page, world }) => {
    world.rest.GetGamesRtpRanking = () => new Refusal(400)
    await page.goto('/en/casino')
    await scrollTo(page, text(page, 'Live tables'))
    await expect(rankings(page)).toHaveCount(0)
    await expect(text(page, 'Hot')).toHaveCount(0)
  })
})

test('keys too bring the player to the end of the lobby', async ({ page }) => {
  await page.goto('/')
  await button(page, /^Dragon Lantern/)
    .first()
    .focus()
  await expect(async () => {
    await page.keyboard.press('PageDown')
    await expect(text(page, 'Below the waves')).toBeVisible({ timeout: 300 })
  }).toPass()
})

test('the row of stories leads to a post and to all of them', async ({ page }) => {
  await page.goto('/')
  await scrollTo(page, button(page, 'View all Stories'))
  await link(page, /The bird that took two years/).click()
  await expect(text(page, 'Forty versions')).toBeVisible()
  await page.goBack()
  await button(page, 'View all Stories').click()
  await expect(text(page, 'Read more...').first()).toBeVisible()
})

test.describe('the quiz', () => {
  test.use({ tenant: 'Zemvora', viewport: { width: 390, height: 844 } })

  test('opens from its banner, after a login', async ({ page }) => {
    await page.goto('/')
    const banner = page.getByTestId('SplashQuizSection')
    await scrollTo(page, banner)
    const { width, height } = (await banner.boundingBox())!
    expect(width / height).toBeCloseTo(385 / 61, 1)
    await banner.click()
    await logInAs(page, 'Alex')
    await expect(page.getByTestId('splash')).toBeVisible()
  })
})

test.describe('boosted odds', () => {
  test.use({ tenant: 'DravenaES', viewport: { width: 390, height: 844 } })

  test('go from their banner to the bet slip', async ({ page }) => {
    await page.goto('/')
    const match = button(page, 'Northport Rovers vs Lake City')
    await scrollTo(page, match)
    await expect(match).toContainText(/x\d\.\d\d.*x\d\.\d\d/)
    const boosted = (await match.textContent())!.split('x').at(-1)!
    await match.click()
    await expect(text(page, 'Betslip changed')).toBeVisible()
    await button(page, 'Go to sport').click()
    // The boosted odd, not the one that the match itself offers.
    await expect(inSportsbook(page).getByRole('button', { name: /Bet slip/ })).toContainText(boosted)
  })

  test('that are out of reach leave the way to the match', async ({ page, world }) => {
    world.rest.GetSportsData = () => new Refusal(400)
    await page.goto('/')
    const match = button(page, 'Northport Rovers vs Lake City')
    await scrollTo(page, match)
    await expect(match).toContainText('Lake City')
    await expect(match).not.toContainText(/x\d/)
    await match.click()
    await expect(inSportsbook(page).getByText('Total goals')).toBeVisible()
  })
})
