import type { Page, Route } from '@playwright/test'
import { createNotification } from '../standin/notifications'
import { Refusal, refuse } from '../standin/rest/call'
import { button, game, getQueries, getSent, heading, sheet, text, toast } from './hands'
import { expect, test } from './test'

// Naming the fixture makes Playwright set it up, so every test here starts with a login, also
// those that do not ask for it.
test.beforeEach(({ loggedIn }) => loggedIn)
// Under Dutch rules the limits come first, for ten seconds.
test.use({ tenant: 'VelmoraBE' })

/** Also while the sheet lies over it. */
const bell = (page: Page) => page.getByRole('button', { name: 'Notifications', includeHidden: true }).first()
const unread = (page: Page) => page.getByRole('img', { name: 'Unread' })

/**
 * Loads the app anew, so whatever a test changes in `world` has to be in place before this call.
 */
async function openSheet(page: Page) {
  await page.goto('/')
  await bell(page).click()
  await expect(heading(page, 'Notifications')).toBeVisible()
}

// The two sides of the limit: 9 is the last number written out, and from 10 on a sign takes its
// place.
for (const [amount, badge] of [
  [9, '9'],
  [10, '!'],
] as const) {
  test(`${amount} unread notifications show "${badge}" on the bell`, async ({ page, world }) => {
    world.player.notifications = Array.from({ length: amount }, () => createNotification('UserRegistrationCompleted'))
    await page.goto('/')
    await expect(bell(page)).toHaveText(badge)
  })
}

test('a swipe marks one notification as read, the button all of them', async ({ page, world }) => {
  await openSheet(page)
  await expect(unread(page)).toHaveCount(4)

  const { x, y, width } = (await button(page, /You have received a voucher/).boundingBox())!
  // The drag runs from 20 pixels inside the right edge to 20 inside the left one. The steps
  // between make it a movement with several events instead of a single jump.
  await page.mouse.move(x + width - 20, y + 20)
  await page.mouse.down()
  await page.mouse.move(x + 20, y + 20, { steps: 10 })
  await page.mouse.up()
  await expect(unread(page)).toHaveCount(3)
  await expect(bell(page)).toHaveText('3')
  // The list of all, which may be long, is not read again.
  const pages = getQueries(world, 'GetNotificationsV3').filter(({ pageSize, isRead }) => pageSize === '20' && !isRead)
  expect(pages.map(({ pageNumber }) => pageNumber)).toEqual(['0', '1'])

  await button(page, /^Unread$/).click()
  await expect(button(page, /You have received Free spins/)).toBeVisible()
  await expect(button(page, /You have received a voucher/)).toBeHidden()
  await button(page, 'Mark all as read').click()
  await expect(text(page, 'No notifications')).toBeVisible()
  await expect(button(page, 'Mark all as read')).toHaveCount(0)
  await expect(bell(page)).toHaveText('')
})

test('all are marked up to the newest one, also one of a kind that this version cannot show', async ({
  page,
  world,
}) => {
  // The cast gets a name past the types that the app has no template for. Such a notification is
  // missing from the sheet but counted on the bell, hence 4 rows and a 5.
  const newest = { ...createNotification('UserRegistrationCompleted'), templateName: 'SomethingNew' as 'Unknown' }
  world.player.notifications.unshift(newest)
  await openSheet(page)
  await expect(unread(page)).toHaveCount(4)
  await expect(bell(page)).toHaveText('5')

  let refuseWrite = () => {}
  const hold = (route: Route) => {
    refuseWrite = () => void route.fulfill({ status: 500 })
  }
  await page.route('**/mark-all-as-read', hold, { times: 1 })
  await button(page, 'Mark all as read').click()
  await expect(unread(page)).toHaveCount(0)
  refuseWrite()
  await expect(unread(page)).toHaveCount(4)

  await button(page, 'Mark all as read').click()
  await expect(unread(page)).toHaveCount(0)
  await expect(bell(page)).toHaveText('')
  // The id is that of the hidden notification. With the newest visible one instead, the hidden one
  // would stay unread and the bell would not empty.
  expect(getSent(world, 'MarkAllNotificationsAsRead').at(-1)).toEqual({ lastNotificationId: newest.notificationId })
})

test('a notification leads to what it is about', async ({ page, world }) => {
  await openSheet(page)
  await button(page, /You have received Free spins/).click()
  await expect(game(page)).toBeVisible()
  await expect(heading(page, 'Notifications')).toBeHidden()
  await expect.poll(() => world.player.notifications.filter(({ isRead }) => !isRead).length).toBe(3)
})

test('a message of free spins that have been played leads to their page', async ({ page, world }) => {
  // With every spin used there is nothing left to play, so the same message opens the page instead
  // of the game.
  for (const award of world.player.promotions.freeSpins) award.numberOfSpinsUsed = award.numberOfSpinsAwarded
  await openSheet(page)
  await button(page, /You have received Free spins/).click()
  await expect(heading(page, 'Free spins')).toBeVisible()
  await expect(game(page)).toHaveCount(0)
})

test('older notifications follow as the list is scrolled', async ({ page, world }) => {
  await openSheet(page)
  // Each round scrolls to whichever button is last by then, as the list grows while pages arrive.
  // The short timeout lets the next round start soon.
  await expect(async () => {
    await sheet(page).getByRole('button').last().scrollIntoViewIfNeeded()
    await expect(button(page, /^Welcome! Your registration/)).toBeVisible({ timeout: 1000 })
  }).toPass()
  const pages = world.requests.filter(
    ({ path, query }) => path.endsWith('/notifications/v3') && query.pageSize === '20',
  )
  expect(pages.map(({ query }) => query.pageNumber)).toEqual(['0', '1'])
})

test('a failed read offers another try; only a good answer says that there is nothing', async ({ page, world }) => {
  const answer = world.rest.GetNotificationsV3
  // Empty from the start, so that the same words are wrong after the failed read and right after
  // the good one.
  world.player.notifications = []
  world.rest.GetNotificationsV3 = refuse(500)
  await openSheet(page)
  await expect(page.getByRole('alert')).toBeVisible()
  await expect(text(page, 'No notifications')).toBeHidden()

  world.rest.GetNotificationsV3 = answer
  await button(page, 'Reload').click()
  await expect(text(page, 'No notifications')).toBeVisible()
})

test('what must be seen at once opens over the screen, one after the other, and never again', async ({
  page,
  world,
}) => {
  const popUp = { notificationStyle: 'Popup' } as const
  world.player.notifications = [
    createNotification('FinancialVerificationApproved', undefined, popUp),
    createNotification('UserIdentityVerificationNeeded', undefined, popUp),
    createNotification('UserRegistrationCompleted', undefined, { notificationStyle: 'Toast' }),
  ]
  await page.goto('/')
  await expect(button(page, 'Deposit').last()).toBeVisible()
  await button(page, 'Next').click()
  await text(page, 'Close').click()
  await expect(button(page, 'Verify your identity')).toHaveCount(0)
  // The toast counts too: all three must end up read, though only two were clicked away.
  await expect.poll(() => world.player.notifications.filter(({ isRead }) => !isRead)).toEqual([])

  await page.reload()
  // Waiting for the bell shows that the app has started again; before that, a count of zero would
  // prove nothing.
  await expect(bell(page)).toBeVisible()
  await expect(button(page, 'Verify your identity')).toHaveCount(0)
})

for (const [way, leave] of [
  ['the cross', (page: Page) => button(page, 'Close').click()],
  ['the back button', (page: Page) => page.goBack()],
] as const)
  test(`${way} closes all that pops up for now, and leaves unread what was not seen`, async ({ page, world }) => {
    const popUp = { notificationStyle: 'Popup' } as const
    // Whom the operator may not address is offered no deposit by itself.
    world.player.startup.isAllowedToReceiveMarketingCommunications = false
    world.player.notifications = [
      createNotification('FinancialVerificationApproved', undefined, popUp),
      createNotification('UserIdentityVerificationNeeded', undefined, popUp),
    ]
    await page.goto('/')
    await expect(button(page, 'Next')).toBeVisible()
    await expect(page.getByTestId('press-shield')).toHaveCount(0)
    await expect(button(page, 'Deposit')).toHaveCount(0)
    await leave(page)
    await expect(button(page, 'Next')).toHaveCount(0)
    await bell(page).click()
    // Of the two, the first was on screen and is now read; the second was never reached and stays
    // unread.
    await expect(unread(page)).toHaveCount(1)
    await page.keyboard.press('Escape')
    await expect(heading(page, 'Notifications')).toHaveCount(0)
    // Closing the sheet must not bring back the pop-up that was skipped.
    await expect(button(page, 'Verify your identity')).toHaveCount(0)
  })

test('a toast that cannot be marked as read is not marked without end', async ({ page, world }) => {
  world.player.notifications = [
    createNotification('UserRegistrationCompleted', undefined, { notificationStyle: 'Toast' }),
  ]
  world.rest.MarkNotificationsAsRead = refuse(500)
  await page.goto('/')
  await expect(toast(page)).toContainText('Welcome!')
  // A repeated request can only be noticed by giving it time. The refusal leaves the notification
  // unread, which is what could set off another attempt.
  await page.waitForTimeout(2000)
  expect(getSent(world, 'MarkNotificationsAsRead')).toHaveLength(1)
})

test('the link in an e-mail ends these mails, for the address that they come to', async ({ page, world }) => {
  await page.goto('/en/unsubscribe/email?code=abc')
  const address = page.getByRole('textbox', { name: 'E-mail address' })
  // The field is still empty at this press; the count at the end shows that it sent nothing.
  await button(page, 'Unsubscribe').click()
  await address.fill('nobody@example.com ')
  await button(page, 'Unsubscribe').click()
  await expect(text(page, 'This is not the e-mail address that the message was sent to.')).toBeVisible()

  await address.fill(`${world.player.email} `)
  // Holds for the next call only, so the press after it gets the usual answer with the same
  // address and code.
  world.once.UnsubscribeFromNotifications = () => new Refusal(400, 'WrongCodeError')
  await button(page, 'Unsubscribe').click()
  await expect(text(page, /^This unsubscribe link is not valid/)).toBeVisible()
  await button(page, 'Unsubscribe').click()
  await expect(text(page, 'You have been unsubscribed.')).toBeVisible()
  const sent = getSent(world, 'UnsubscribeFromNotifications')
  // Nothing was sent without an address.
  expect(sent).toHaveLength(3)
  // The address was typed with a space at its end, but is sent without it.
  expect(sent.at(-1)).toMatchObject({ code: 'abc', email: world.player.email })
})
