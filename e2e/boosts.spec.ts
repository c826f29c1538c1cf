/*
 * Follows boosts and cashbacks through their lists, sheets and questions: activating, opting in,
 * cancelling, being refused, and paging through past wins. A test sets up `world` before it
 * navigates, sometimes replacing or delaying a single answer, and then checks the screen together
 * with what the simulated server received. `openSheet` is the usual way from a card in the list to
 * the buttons in its sheet.
 */
import type { Page } from '@playwright/test'
import { Refusal, refuseAs } from '../standin/rest/call'
import { button, getSent, sheet, text, toast } from './hands'
import { expect, test } from './test'

test.beforeEach(({ loggedIn }) => loggedIn)

/**
 * The label of a card goes on after the name, so the pattern is tied to its start alone. The name
 * enters the pattern unescaped and must hold no characters that are special there. Waiting for the
 * heading keeps callers from acting on a sheet that is still to come.
 */
async function openSheet(page: Page, name: string) {
  await button(page, new RegExp(`^${name}`)).click()
  await expect(sheet(page).getByRole('heading', { name })).toBeVisible()
}

test('a waiting boost is activated once, however often it is pressed, and then runs', async ({ page, world }) => {
  // Keeps the first request open while the second click of the double click lands. With an
  // immediate answer the button might be gone by then, and the test would prove little.
  world.delays.ActivateBoost = 200
  await page.goto('/en/promotions/boosts')
  await button(page, 'Activate now').first().dblclick()
  await expect(toast(page)).toHaveText(/Your Boost is active/)

  // Another one of its type has to wait now.
  await expect(text(page, /one of the same type is already active/)).toBeVisible()
  await expect(button(page, 'Activate now')).toHaveCount(0)
  await expect(text(page, /^Time left to activate/)).toBeVisible()
  expect(getSent(world, 'ActivateBoost')).toHaveLength(1)
  await openSheet(page, 'Moon Boost')
  await expect(sheet(page).getByRole('progressbar')).toBeVisible()
  await button(page, 'Play now').last().click()
  await expect(page.getByPlaceholder('Search games')).toBeVisible()
})

test('of many boosts only those in sight are drawn, and the last one can be reached', async ({ page, world }) => {
  const { promotions } = world.player
  const boost = promotions.boosts.find(({ name }) => name === 'Jungle Weekend')!
  promotions.boosts = Array.from({ length: 60 }, (_, index) => {
    const id = index + 1
    // The id and name differ per copy: index 0 becomes `Boost 1`, index 59 `Boost 60`. The
    // translated name is cleared because the copies would otherwise share the one of the boost
    // they are made from.
    const own = { id, name: `Boost ${id}`, translatableName: undefined }
    return { ...boost, ...own, boostUserState: { ...boost.boostUserState, id } }
  })
  await page.goto('/en/promotions/boosts')
  // The space at the end of the pattern keeps `Boost 1` from matching `Boost 10` to `Boost 19`.
  await expect(button(page, /^Boost 1 /)).toBeVisible()
  const cards = button(page, /^Boost \d+ /)
  expect(await cards.count()).toBeLessThan(20)
  // Wheel events go to whatever lies under the pointer, so it has to be over the list first.
  await page.mouse.move(200, 500)
  // Counts the cards whose upper edge lies between 0 and 800 pixels from the top of the screen.
  // Cards that are drawn ahead, outside that range, don't count.
  const countInSight = () =>
    cards.evaluateAll(
      all => all.map(card => card.getBoundingClientRect().top).filter(top => top > 0 && top < 800).length,
    )
  for (let step = 0; step < 10; step++) {
    await page.mouse.wheel(0, 700)
    // After each of the ten turns at least one card must come into sight. A list that stayed blank
    // after fast scrolling would fail here.
    await expect.poll(countInSight).toBeGreaterThan(0)
  }
  await expect(async () => {
    // One long turn may stop short if the list gets longer while its cards are drawn, so each
    // attempt scrolls again. The wait of 200 ms after it is short, so that a failed attempt soon
    // leads to the next turn.
    await page.mouse.wheel(0, 200_000)
    await expect(button(page, /^Boost 60 /)).toBeVisible({ timeout: 200 })
  }).toPass()
})

test('taking part in a boost shows in its open sheet', async ({ page, world }) => {
  world.settings.features.boostSettings!.optInEnabled = true
  await page.goto('/en/promotions/boosts')
  await openSheet(page, 'Jungle Weekend')
  await button(sheet(page), 'Take part').click()
  await expect(button(sheet(page), 'Play now')).toBeVisible()
  await button(sheet(page), 'Stop taking part').click()
  // The sheet and the question both have a button with the words `Stop taking part`, so each press
  // names the part of the page that it means.
  const question = page.getByRole('alertdialog', { name: 'Cancel this Boost' })
  await button(question, 'Stop taking part').click()
  await expect(button(sheet(page), 'Take part')).toBeVisible()
})

test('a boost is given up only after a question', async ({ page, world }) => {
  world.player.promotions.boosts[0]!.boostUserState.isCancellable = true
  await page.goto('/en/promotions/boosts')
  await openSheet(page, 'Thunder Hours')
  const question = page.getByRole('alertdialog', { name: 'Cancel this Boost' })
  await button(sheet(page), 'Cancel Boost').click()
  await button(question, 'Go back').click()
  // Opening the question and going back must not have sent anything. The request may follow only
  // from the second button below.
  expect(getSent(world, 'CancelBoost')).toEqual([])

  await button(sheet(page), 'Cancel Boost').click()
  await button(question, 'Cancel Boost').click()
  await expect(toast(page)).toHaveText(/has been cancelled/)
  await expect(sheet(page)).toBeHidden()
  await expect(button(page, /^Thunder Hours/)).toBeHidden()
})

test('while promotions are frozen a press tells why, and nothing is sent', async ({ page, world }) => {
  Object.assign(world.player.startup.allowedToReceivePromotions!, {
    isFrozen: true,
    reasonsFrozen: ['VoluntaryPlayingBreak'],
  })
  await page.goto('/en/promotions/boosts')
  await button(page, 'Activate now').first().click()
  await expect(toast(page)).toHaveText(/Promotions are paused while you take a playing break/)
  expect(getSent(world, 'ActivateBoost')).toEqual([])
})

test('a cashback whose cancellation got no answer is looked up, and its sheet closes', async ({ page, world }) => {
  const cashback = world.player.promotions.cashbacks.find(({ status }) => status === 'Active')!
  cashback.isCancellable = true
  const name = cashback.translatableName![0]!.content
  // The usual handler is kept and run inside the replacement. The cashback is thus really
  // cancelled, while the app sees a 502. The message of success can then come only from looking up
  // the state afterwards.
  const cancel = world.rest.CancelCashback as (call: never) => unknown
  world.once.CancelCashback = async call => {
    await cancel(call as never)
    return new Refusal(502)
  }
  await page.goto('/en/promotions/cashbacks')
  await openSheet(page, name)
  await button(sheet(page), 'Cancel Cashback').click()
  await button(page.getByRole('alertdialog'), 'Cancel anyway').click()
  await expect(toast(page)).toHaveText(/has been cancelled/)
  await expect(sheet(page)).toHaveCount(0)
})

test('a refused cashback keeps its sheet; an activated one closes it and runs', async ({ page, world }) => {
  // Refuses a single activation. The second press below is made in the same sheet without opening
  // it again, which shows that the refusal left it open, and it meets the usual handler.
  world.once.ActivateCashback = () => refuseAs('ActiveCashbackSameType')
  await page.goto('/en/promotions/cashbacks')
  await openSheet(page, 'Sunday cashback')
  await button(sheet(page), 'Activate now').click()
  await expect(toast(page)).toHaveText(/You already have an active Cashback of this type/)

  await button(sheet(page), 'Activate now').click()
  await expect(toast(page)).toHaveText(/Your Cashback is active/)
  await expect(sheet(page)).toBeHidden()
  await expect(button(page, 'Activate now')).toHaveCount(0)
  expect(world.player.promotions.cashbacks.find(({ id }) => id === 21)?.status).toBe('Active')
})

test('wins are read when they are asked for, and go on as their list is scrolled', async ({ page, world }) => {
  const getPages = () =>
    world.requests.filter(({ query }) => query.status === 'Finished').map(({ query }) => Number(query.currentPage))
  await page.goto('/en/promotions/boosts')
  await expect(button(page, 'Wins')).toBeVisible()
  await expect(button(page, /^Thunder Hours/)).toBeVisible()
  // The boosts are on the screen by now, so a read of finished ones made along with them would be
  // in this list.
  expect(getPages()).toEqual([])

  await button(page, 'Wins').click()
  await expect(async () => {
    await text(page, /^Win boost/)
      .last()
      .scrollIntoViewIfNeeded()
    // Scrolling to the last win asks for the next page, so the scroll is repeated until three
    // pages have been read. The list must match exactly: a page read twice, as in 0, 1, 1, 2,
    // would never pass.
    expect(getPages()).toEqual([0, 1, 2])
  }).toPass()
})
