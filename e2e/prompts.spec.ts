import type { Page } from '@playwright/test'
import { addCash } from '../standin/addCash'
import { getMailbox, sendLiveMessage } from '../standin/crm'
import { createNotification } from '../standin/notifications'
import { refuse } from '../standin/rest/call'
import { expect, logInAs, show, test } from './test'

const GAME = '/en/game/northlight/dragon-lantern'
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).filter({ visible: true })
const text = (page: Page, words: string | RegExp) => page.getByText(words).filter({ visible: true })
const game = (page: Page) => page.getByTestId('game')
const logInButton = (page: Page) => button(page, 'Log in').first()
const menuButton = (page: Page) => button(page, 'Open the menu')
const picture = (page: Page) => page.getByRole('alert').locator('img')

async function logIn(page: Page, firstName: string) {
  await logInButton(page).click()
  await logInAs(page, firstName)
}

test.describe('under Spanish rules', () => {
  test.use({ tenant: 'DravenaES' })

  test('the question to an idle player closes the menu; nobody else is told of the logout', async ({
    page,
    loggedIn: _,
  }) => {
    await page.clock.install()
    await page.goto('/')
    await menuButton(page).click()
    await expect(text(page, 'Total balance')).toBeInViewport()
    await page.clock.fastForward(15 * 60_000)
    await expect(text(page, 'Are you still there?')).toBeInViewport()
    await expect(text(page, 'Total balance')).not.toBeInViewport()

    await page.clock.fastForward(5 * 60_000)
    // In the sheet that tells of it, if that has come already.
    await button(page, 'Log in').last().click()
    await logInAs(page, 'Carmen')
    await expect(menuButton(page)).toBeVisible()
    await page.clock.runFor(3000)
    await expect(text(page, 'You have been logged out')).toHaveCount(0)
  })
})

test.describe('under Dutch rules', () => {
  test('the limits come before the offer to deposit', async ({ page, world: { player } }) => {
    await page.goto('/')
    await logIn(page, 'Robin')
    await button(page, /^I understand/).click()
    await menuButton(page).click()
    await button(page, 'Log out').click()
    await page.getByRole('dialog').press('Escape')
    addCash(player, 2 - player.balance.grandTotal)

    await logIn(page, 'Robin')
    await expect(text(page, 'Your limits')).toBeVisible()
    await page.waitForTimeout(2000)
    await expect(page.getByRole('dialog')).toHaveCount(1)
    await button(page, /^I understand/).click()
    await expect(page.getByRole('dialog')).toContainText(/deposit/i)
  })

  test('no message disturbs a game', async ({ page, world: { player }, loggedIn: _ }) => {
    await page.goto(GAME)
    await button(page, /^I understand/).click()
    await expect(game(page)).toBeVisible()
    await expect.poll(() => getMailbox(player).listeners.size).toBe(1)
    sendLiveMessage(player, { Event: 'message', ImageUrl: 'https://cdn.casinos.example/art/Present' })
    await page.waitForTimeout(1000)
    await expect(page.getByRole('alert')).toHaveCount(0)

    await button(page, 'Exit game').click()
    await button(page, /^Exit$/).click()
    // The lobby shows the limits once after the login, and the message waits for that too.
    await button(page, /^I understand/).click()
    await expect(picture(page)).toBeVisible()
    await menuButton(page).click()
    await expect(text(page, 'Total balance')).toBeInViewport()
  })
})

test.describe('under Belgian rules', () => {
  test.use({ tenant: 'VelmoraBE' })
  test.beforeEach(({ loggedIn }) => loggedIn)

  test('a link pressed during maintenance opens when it is over', async ({ page, world }) => {
    await page.clock.install()
    await page.goto('/')
    await expect(menuButton(page)).toBeVisible()
    world.isInMaintenance = true
    world.once.GetPromotionCounts = refuse(555)
    await menuButton(page).click()
    const message = text(page, 'We will be right back')
    await expect(message).toBeVisible()
    const url = `https://${world.buildSettings.HOSTNAME}/en/help`
    await page.evaluate(detail => void dispatchEvent(new CustomEvent('push', { detail })), {
      notification: { title: 'New', body: 'Read all about it' },
      data: { url },
    })
    await text(page, 'Read all about it').click()
    await page.clock.runFor(2000)
    await expect(message).toBeVisible()

    world.isInMaintenance = false
    await page.clock.runFor(10_000)
    await expect(text(page, 'Popular articles')).toBeVisible()
    await expect(message).toHaveCount(0)
  })

  test('one press closes one message', async ({ page, world: { player } }) => {
    const popUp = { notificationStyle: 'Popup' } as const
    player.notifications = [
      createNotification('FinancialVerificationApproved', undefined, popUp),
      createNotification('UserIdentityVerificationNeeded', undefined, popUp),
      createNotification('FinancialVerificationDeclined', undefined, popUp),
    ]
    for (const Title of ['Autumn fair', 'Winter fair', 'Spring fair'])
      sendLiveMessage(player, { Event: 'shoutout', Title, Message: `All about ${Title}` })
    await page.goto('/')
    await button(page, 'Next').dblclick()
    await expect(button(page, 'Verify your identity')).toBeVisible()
    await page.waitForTimeout(600)
    await button(page, 'Close').first().dblclick()

    await expect(text(page, 'All about Autumn fair')).toBeVisible()
    await button(page, 'Close').dblclick()
    await expect(text(page, 'All about Winter fair')).toBeVisible()
    await page.waitForTimeout(600)
    await expect(text(page, 'All about Winter fair')).toBeVisible()
  })

  test('a toast is written anew when the names of the promotions arrive', async ({ page, world }) => {
    world.player.notifications = [
      createNotification(
        'LoyaltyPointsAwarded',
        { spendablePoints: 120, statusPoints: 40 },
        { notificationStyle: 'Toast' },
      ),
    ]
    world.delays.GetPromotionConfigurations = 3000
    await page.goto('/')
    const toast = page.getByRole('alert')
    await expect(toast).toContainText('to spend in the  and')
    await expect(toast).toContainText(/120 \w+ to spend in the \w+/)
    expect(world.requests.filter(({ operation }) => operation === 'MarkNotificationsAsRead')).toHaveLength(1)
  })

  test('what was sent while the live channel was cut comes when it is back', async ({ page, world: { player } }) => {
    let cut = () => {}
    await page.routeWebSocket(/pusher/, socket => {
      const server = socket.connectToServer()
      cut = () => {
        void socket.close()
        void server.close()
      }
    })
    const { listeners } = getMailbox(player)
    await page.goto('/')
    await expect.poll(() => listeners.size).toBe(1)
    await expect(menuButton(page)).toBeVisible()
    const heard = [...listeners]
    listeners.clear()
    sendLiveMessage(player, { Event: 'message', Message: 'A present waits' })
    sendLiveMessage(player, { Event: 'shoutout', Title: 'Autumn fair' })
    heard.forEach(listener => listeners.add(listener))
    cut()
    await expect(text(page, 'Autumn fair')).toBeVisible()
    await button(page, 'Close').click()
    await expect(text(page, 'A present waits')).toBeVisible()
  })

  test('a picture that fails to load leaves nothing behind', async ({ page, world: { player } }) => {
    await page.route(/Present/, route => route.fulfill({ status: 404 }))
    await page.goto('/')
    await expect.poll(() => getMailbox(player).listeners.size).toBe(1)
    sendLiveMessage(player, { Event: 'message', ImageUrl: 'https://cdn.casinos.example/art/Present' })
    await expect.poll(() => getMailbox(player).unread).toEqual([])
    await expect(page.getByRole('alert')).toHaveCount(0)
  })

  for (const [place, open] of Object.entries({
    'a game': async (page: Page) => {
      await page.goto(GAME)
      await expect(game(page)).toBeVisible()
    },
    'the sheet of a boost': async (page: Page) => {
      await page.goto('/en/promotions/boosts')
      await button(page, 'Thunder Hours').click()
      await expect(page.getByRole('dialog')).toBeVisible()
    },
    'an upload': async (page: Page) => {
      await page.goto('/en/account/verifications')
      await text(page, /^Identity$/)
        .first()
        .click()
      await button(page, 'Verify by upload').click()
      await expect(text(page, 'ID card (front)')).toBeVisible()
    },
  })) {
    test(`a login that ends during ${place} is offered again in its place`, async ({ page, world }) => {
      world.player.verifications.identity = 'NeedsVerification'
      await open(page)
      world.sessions.clear()
      await show(page, 'hidden')
      await show(page, 'visible')
      await expect(page.getByTestId('LogInButton')).toBeVisible()
      await expect(page.getByRole('dialog')).toHaveCount(0)
    })
  }
})
