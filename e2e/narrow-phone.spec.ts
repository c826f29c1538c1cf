/*
 * Opens pages of the app in a viewport 320 pixels wide and asks the browser which texts are
 * shortened for lack of room. Each test first waits for the text it is about, because a page that
 * has not drawn yet has no shortened texts either, and then runs `findCutTexts` inside the page.
 * Long values go into `world` before `page.goto`, so that the page reads them as it loads.
 */
import { getJackpots } from '../standin/jackpots'
import { getWins } from '../standin/wins'
import { button, text } from './hands'
import { expect, test } from './test'

test.use({ viewport: { width: 320, height: 2600 }, locale: 'de-DE' })

/** The texts whose lines have no room for all of them. */
function findCutTexts() {
  // Playwright sends the source of `findCutTexts` to the browser, so this helper must stand inside
  // it; nothing else of this module can be reached there.
  const isCut = (element: Element) => {
    const { textOverflow, webkitLineClamp } = getComputedStyle(element)
    const isLimited = textOverflow === 'ellipsis' || webkitLineClamp !== 'none'
    // Letters may reach a little beyond their line.
    const isTooLong = element.scrollWidth > element.clientWidth + 1 || element.scrollHeight > element.clientHeight + 2
    return isLimited && isTooLong
  }
  return [...document.querySelectorAll('*')].filter(isCut).map(element => element.textContent)
}

for (const { path, words } of [
  { path: '/en/tournaments', words: /^80,00\s€ \/ 100,00\s€$/ },
  { path: '/en/promotions/vouchers', words: /^10,00\s€$/ },
  { path: '/en/promotions/boosts', words: 'Thunder Hours' },
  { path: '/en/account/verifications/bank-account', words: 'NL91 ABNA 0417 1643 00' },
]) {
  test(`no amount, date or account is cut at ${path}`, async ({ page, loggedIn: _ }) => {
    await page.goto(path)
    await expect(text(page, words).first()).toBeVisible()
    await expect.poll(() => page.evaluate(findCutTexts)).toEqual([])
  })
}

test('a long region leaves winners their names', async ({ page, world }) => {
  const [win] = getWins(world)
  const userInfo = { isMale: true, province: 'SantaCruzDeTenerife' }
  world.rest.GetTopWins = () => [{ ...win!, username: 'El Zorro•••', userInfo }]
  await page.goto('/en/winnings/top')
  await expect(text(page, 'El Zorro•••')).toBeVisible()
  // The region is the one text that may give way; a shortened name would join it in this list.
  await expect.poll(() => page.evaluate(findCutTexts)).toEqual(['Santa Cruz de Tenerife'])
})

test('a high jackpot keeps its cents', async ({ page, world, loggedIn: _ }) => {
  for (const jackpot of getJackpots(world)) Object.assign(jackpot, { value: 104_350.75, targetV2: undefined })
  await page.goto('/en/casino')
  // The pattern leaves the last digit and the cents open: 104.350,75 € fits, and so does
  // 104.359,99 €.
  await expect(text(page, /^104\.35\d,\d\d\s€$/).first()).toBeVisible()
  expect((await page.evaluate(findCutTexts)).filter(words => words?.startsWith('104'))).toEqual([])
})

test('a place far down a leaderboard keeps its digits', async ({ page, world, loggedIn: _ }) => {
  const { username } = world.player.profile
  world.rest.GetFenrookTournamentRanking = () => ({ data: [{ id: 1, position: 249_999, username }] })
  await page.goto('/en/tournaments')
  await button(page, /^Verstanden/).click()
  await button(page, /^Raketrace/)
    .first()
    .click()
  await expect(text(page, '249999')).toBeVisible()
  expect(await page.evaluate(findCutTexts)).not.toContain('249999')
})

test.describe('in Russian', () => {
  // Only tenant and locale change here; the narrow viewport set above still applies.
  test.use({ tenant: 'Pellizo', locale: 'ru-RU' })

  test('no price or time is cut in the shop', async ({ page, loggedIn: _ }) => {
    await page.goto('/en/club')
    await expect(text(page, /^Истекает через 2д/)).toBeVisible()
    await expect.poll(() => page.evaluate(findCutTexts)).toEqual([])
  })
})
