import { getMailbox, sendLiveMessage } from '../standin/crm'
import {
  button,
  gameCard,
  getSent,
  logIn,
  menuButton,
  openPushMessage,
  passTime,
  receivePushMessage,
  text,
  toast,
} from './hands'
import { expect, test } from './test'

test.beforeEach(({ loggedIn }) => loggedIn)
// Under Dutch rules the limits come first, for ten seconds.
test.use({ tenant: 'VelmoraBE' })

const shoutout = (Title: string) => ({ Event: 'shoutout', Title, Message: `<p>All about ${Title}</p>` })

test('shout-outs fill the screen one after the other, and the last one leads where it says', async ({
  page,
  world: { player, requests, buildSettings },
}) => {
  const { listeners } = getMailbox(player)
  await page.goto('/')
  await expect.poll(() => listeners.size).toBe(1)
  sendLiveMessage(player, shoutout('Autumn fair'))
  await expect(text(page, 'All about Autumn fair')).toBeVisible()
  const link = `https://${buildSettings.HOSTNAME}/en/help`
  sendLiveMessage(player, {
    ...shoutout('Winter fair'),
    CTAButtonText: 'Read more',
    CTAButtonLink: link,
    CTAButton2Text: 'Join in',
    CTAButton2Link: '/en/fairs/winter/join',
  })

  await button(page, 'Close').click()
  // The page of this link doesn't exist, but the message is still there when the player comes back.
  await button(page, 'Join in').click()
  await expect(text(page, 'This page is not available.')).toBeVisible()
  await page.goBack()
  await button(page, 'Read more').click()
  await expect(text(page, 'Popular articles')).toBeVisible()
  await expect.poll(() => getMailbox(player).unread).toEqual([])
  const marks = requests.filter(({ path }) => path.endsWith('MarkNotificationAsRead'))
  expect(marks.map(({ headers }) => headers.source)).toEqual(['VelmoraBE', 'VelmoraBE'])

  await page.goBack()
  await expect(menuButton(page)).toBeVisible()
  await expect(page.getByText('Winter fair')).toHaveCount(0)
})

test('they come although their channel could not be opened at first', async ({ page, world }) => {
  await page.clock.install()
  await page.route('**/external/pusher/**', route => route.fulfill({ status: 502 }), { times: 1 })
  const refusal = page.waitForResponse(/external\/pusher/)
  await page.goto('/')
  await refusal
  const askAgain = async () => {
    await passTime(page, world, 60_000)
    return getMailbox(world.player).listeners.size
  }
  await expect.poll(askAgain).toBe(1)
})

test('one that cannot be marked as read does not hold the player', async ({ page, world: { player } }) => {
  sendLiveMessage(player, shoutout('Autumn fair'))
  await page.route('**/MarkNotificationAsRead', route => route.fulfill({ status: 500 }))
  await page.goto('/')
  await expect(text(page, 'All about Autumn fair')).toBeVisible()
  await button(page, 'Close').click()
  await expect(page.getByText('Autumn fair')).toHaveCount(0)
  await expect(menuButton(page)).toBeVisible()
})

test('nothing of one player reaches the next on the device', async ({ page, world }) => {
  const { player } = world
  const { listeners } = getMailbox(player)
  await page.goto('/')
  await expect.poll(() => listeners.size).toBe(1)
  await menuButton(page).click()
  sendLiveMessage(player, { Event: 'message', ImageUrl: 'https://cdn.casinos.example/art/Present' })
  await expect(toast(page).locator('img')).toBeVisible()
  sendLiveMessage(player, { Event: 'message', Message: 'A <b>present</b> waits' })
  await expect(text(page, 'A present waits')).toBeVisible()

  await receivePushMessage(page, { title: 'Robin, €500.00 is on its way' })
  await expect(text(page, /^Robin/)).toBeVisible()
  await text(page, 'Log out').click()
  await expect(toast(page)).toHaveCount(0)
  await expect(text(page, /^Robin/)).toHaveCount(0)
  expect(getSent(world, 'UpdatePushNotificationDevice').at(-1)?.deviceToken).toBeNull()
  await receivePushMessage(page, { title: 'Robin, €500.00 has arrived' })
  await expect.poll(() => listeners.size).toBe(0)
  sendLiveMessage(player, shoutout('Autumn fair'))

  await logIn(page, 'Sam')
  await expect.poll(() => getMailbox(player).listeners.size).toBe(0)
  await expect(page.getByText('Autumn fair')).toHaveCount(0)
  await expect(text(page, /^Robin/)).toHaveCount(0)
})

test('a push message is shown over the app, and a press opens its place once', async ({ page, world }) => {
  // A player who is asked agrees.
  await page.addInitScript(() => {
    Object.defineProperty(Notification, 'permission', { value: 'default' })
    Notification.requestPermission = async () => 'granted'
  })
  await page.goto('/')
  await expect.poll(() => getSent(world, 'UpdatePushNotificationDevice')[0]?.deviceToken).toMatch(/^browser/)

  await openPushMessage(page, world, '/en/help')
  await expect(text(page, 'Popular articles')).toBeVisible()
  await page.goBack()
  await expect(menuButton(page)).toBeVisible()

  // A push message may lead to the screen below the open menu. The menu then closes.
  await menuButton(page).click()
  await expect(text(page, 'Log out')).toBeVisible()
  await openPushMessage(page, world, '/en')
  await expect(text(page, 'Log out')).toHaveCount(0)

  await openPushMessage(page, world, '/en/fair/that/is/over')
  await expect(text(page, 'This page is not available.')).toBeVisible()
  await openPushMessage(page, world, '/')
  await expect(gameCard(page, 'Dragon Lantern')).toBeVisible()
})
