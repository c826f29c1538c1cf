/*
 * Checks which sheets, dialogs and toasts may open over the page, in which order, and what holds
 * them back: limits, a game, a payment, a break or maintenance. Each test prepares the player and
 * the answers of the back end in `world`, drives the page with the helpers from hands, and then
 * sends notifications, live messages or cash. Many tests install the page's clock to leap over
 * idle time. Others wait in real time before they expect nothing, because a count of zero would
 * pass at once, before a late prompt had its chance to open.
 */
import type { Page } from '@playwright/test'
import { addCash } from '../standin/addCash'
import { getMailbox, sendLiveMessage } from '../standin/crm'
import { createNotification } from '../standin/notifications'
import { handlers } from '../standin/rest'
import { Refusal, refuse } from '../standin/rest/call'
import {
  button,
  closeGame,
  game,
  gameCard,
  getSent,
  link,
  logInAs,
  logInButton,
  menuButton,
  passLimits,
  openPushMessage,
  passTime,
  sheet,
  show,
  text,
  toast,
} from './hands'
import { expect, test } from './test'

const GAME = '/en/game/northlight/dragon-lantern'
const picture = (page: Page) => toast(page).locator('img')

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
    // Fifteen minutes without a touch bring the question. fastForward fires a due timer once at
    // most, as after a sleep of the device, whereas runFor fires all of them in turn.
    await page.clock.fastForward(15 * 60_000)
    await expect(text(page, 'Are you still there?')).toBeInViewport()
    await expect(text(page, /to stay logged in/)).toBeInViewport()
    await expect(text(page, 'Total balance')).not.toBeInViewport()

    // Twenty idle minutes in all now, after which the Spanish player is logged out and has to log
    // in again.
    await page.clock.fastForward(5 * 60_000)
    // If the sheet about the logout has opened already, its button is the last one.
    await button(page, 'Log in').last().click()
    await logInAs(page, 'Carmen')
    await expect(menuButton(page)).toBeVisible()
    // Gives a late sheet about the logout time to open over the new login, which is what must not
    // happen.
    await page.clock.runFor(3000)
    await expect(text(page, 'You have been logged out')).toHaveCount(0)
  })
})

test.describe('under Dutch rules', () => {
  test('a low balance from before the login brings the limits, but no offer', async ({ page, world: { player } }) => {
    await page.goto('/')
    await logInButton(page).click()
    await logInAs(page, 'Robin')
    await passLimits(page)
    await menuButton(page).click()
    await button(page, 'Log out').click()
    await sheet(page).press('Escape')
    // Adding the difference leaves exactly 2, whatever the balance was: from 50 it adds 2 - 50 =
    // -48. It happens between the two logins, so the balance is low already when the player comes
    // back.
    addCash(player, 2 - player.balance.grandTotal)

    await logInButton(page).click()
    await logInAs(page, 'Robin')
    await expect(text(page, 'Your limits')).toBeVisible()
    // One dialog is right from the start, so only the wait can show that no offer joins the
    // limits. The longer wait after passLimits does the same for the time when nothing covers the
    // page any more.
    await page.waitForTimeout(2000)
    await expect(page.getByRole('dialog')).toHaveCount(1)
    await passLimits(page)
    await page.waitForTimeout(4000)
    await expect(page.getByRole('dialog')).toHaveCount(0)
  })

  test('a new player meets the limits, the first steps, the account and the offers in this order', async ({
    page,
    world: { player },
  }) => {
    player.notifications = [
      createNotification('UserRegistrationCompleted', undefined, { notificationStyle: 'Toast' }),
      createNotification('UserIdentityVerificationNeeded', undefined, { notificationStyle: 'Popup' }),
    ]
    // Sent before the player logs in, so the offer is there from the beginning and has to wait for
    // its turn.
    sendLiveMessage(player, { Event: 'shoutout', Title: 'Autumn fair' })
    await page.goto('/en/register')
    await logInAs(page, 'Robin')
    const offer = text(page, 'Autumn fair')

    // Each pair holds the words of a prompt and the way to leave it. The order of the pairs is the
    // order under test: a prompt that came too early would leave the expected words missing. The
    // offer may show only after the fourth has been left, and the toast is looked for after the
    // offer is closed.
    for (const [words, leave] of [
      ['Your limits', () => passLimits(page)],
      ['Make it your own', () => button(page, 'Continue').click()],
      [/^Welcome to Velmora/, () => button(page, 'Skip').click()],
      ['Verify your identity', () => button(page, 'Close').last().click()],
    ] as const) {
      await expect(text(page, words).first()).toBeVisible()
      // Leaves other prompts enough time to open, which they must not do yet.
      await page.waitForTimeout(1500)
      // The two locators are counted together, so zero means that neither the toast nor the offer
      // has slipped in.
      await expect(toast(page).or(offer)).toHaveCount(0)
      await leave()
    }
    await expect(offer).toBeVisible()
    await button(page, 'Close').last().click()
    await expect(toast(page)).toContainText('Welcome!')
  })

  test('the question to an idle player takes the place of the one that he left open', async ({ page, loggedIn: _ }) => {
    await page.clock.install()
    await page.goto('/en/lobby/northlight/royal-tables')
    await passLimits(page)
    // This question stays unanswered on purpose, so that the next one finds a dialog in its place.
    await button(page, 'Exit lobby').click()
    await expect(page.getByRole('alertdialog')).toBeVisible()
    await page.clock.fastForward(15 * 60_000)
    await expect(text(page, 'Are you still there?')).toBeVisible()
    // No Dutch player is logged out for doing nothing.
    await expect(text(page, /to stay logged in/)).toHaveCount(0)
    await button(page, 'I am still here').click()
    // Zero and not one: the question about leaving has gone, and doesn't come back from beneath
    // the other. As nobody confirmed it, the lobby is still open.
    await expect(page.getByRole('alertdialog')).toHaveCount(0)
    await expect(page.getByTestId('lobby')).toBeVisible()
  })

  test('the question to an idle player ends a film that fills the screen', async ({ page, loggedIn: _ }) => {
    await page.clock.install()
    await page.goto('/en/discover')
    await passLimits(page)
    const film = page.frameLocator('iframe[src*="/greeting"]').locator('body')
    // The request is made inside the frame, as a player of the film would make it. The press on
    // the button below needs the button to be on top, which it can't be under a film that fills
    // the screen.
    await film.evaluate(body => body.requestFullscreen())
    await page.clock.fastForward(15 * 60_000)
    await button(page, 'I am still here').click()
  })

  for (const [place, path, isThere] of [
    ['a deposit', '/en/money/deposits', (page: Page) => button(page, /iDEAL/).first()],
    ['a game', GAME, game],
  ] as const) {
    test(`new house rules come before the limits and over ${place} that a link has opened`, async ({
      page,
      world: { player, rest },
      loggedIn: _,
    }) => {
      const name = [{ language: 'EN' as const, content: 'House rules' }]
      player.contractsToSign = [{ id: 7, name, contractType: 'TermsAndConditions', required: true }]
      // Wraps the handlers so that they refuse with 412 while a contract is left to sign, and hand
      // the call on once the list is empty. The list is looked up at each call, so nothing has to
      // be restored after the signature. Operations with Consents or ServiceContract in their
      // names keep their handlers and answer even before it. The parameter is `never` because the
      // handlers take calls of different types.
      for (const [operation, answer] of Object.entries(handlers)) {
        if (/Consents|ServiceContract/.test(operation)) continue
        const refuseFirst = (call: never) =>
          player.contractsToSign.length
            ? new Refusal(412, { code: 412, message: 'NeedsConsent' })
            : (answer as (call: never) => unknown)(call)
        Object.assign(rest, { [operation]: refuseFirst })
      }
      await page.goto(path)
      await page.getByRole('checkbox', { name: 'House rules' }).click()
      // A ticked box alone is no signature yet. Until Confirm is pressed the limits have to stay
      // away.
      await page.waitForTimeout(1500)
      await expect(text(page, 'Your limits')).toHaveCount(0)
      await button(page, 'Confirm').click()
      // The game shows the limits straight after the rules, while the deposit opens without them.
      // Both runs meet them in the lobby afterwards, and the reload at the end must not bring them
      // again.
      if (place === 'a game') await passLimits(page)
      await expect(isThere(page)).toBeVisible()

      await page.goto('/')
      await expect(text(page, /^€.* \/ €/).first()).toBeVisible()
      await passLimits(page)
      await page.reload()
      await expect(menuButton(page)).toBeVisible()
      await page.waitForTimeout(1500)
      await expect(sheet(page)).toHaveCount(0)
    })
  }

  test('no message disturbs a game', async ({ page, world: { player }, loggedIn: _ }) => {
    await page.goto(GAME)
    await passLimits(page)
    await expect(game(page)).toBeVisible()
    // Waits until the page listens to the mailbox, so that the message reaches it during the game
    // and not on a later visit.
    await expect.poll(() => getMailbox(player).listeners.size).toBe(1)
    sendLiveMessage(player, { Event: 'message', ImageUrl: 'https://cdn.casinos.example/art/Present' })
    await page.waitForTimeout(1000)
    await expect(toast(page)).toHaveCount(0)

    await closeGame(page)
    // The lobby shows the limits once after the login, and the message waits for that too.
    await passLimits(page)
    await expect(picture(page)).toBeVisible()
    // The picture may not stand in the way: the menu has to open although the toast has come up.
    await menuButton(page).click()
    await expect(text(page, 'Total balance')).toBeInViewport()
  })
})

test.describe('under Belgian rules', () => {
  test.use({ tenant: 'VelmoraBE' })
  // Playwright sets up a fixture only when something asks for it. Asking here logs the player in
  // for each test of the group, which therefore needn't name the fixture itself.
  test.beforeEach(({ loggedIn }) => loggedIn)

  test('a link pressed during maintenance opens when it is over', async ({ page, world }) => {
    await page.clock.install()
    world.isInMaintenance = true
    world.once.GetPromotionCounts = refuse(555)
    await page.goto('/')
    const message = text(page, 'We will be right back')
    await expect(message).toBeVisible()
    // The link comes while the page can't open it. The message has to stay for the next two
    // seconds, and the link must not be lost: when maintenance is over, the help page opens
    // without another press.
    await openPushMessage(page, world, '/en/help')
    await page.clock.runFor(2000)
    await expect(message).toBeVisible()

    world.isInMaintenance = false
    await page.clock.runFor(10_000)
    await expect(text(page, 'Popular articles')).toBeVisible()
    await expect(message).toHaveCount(0)
  })

  test('one press closes one message', async ({ page, world }) => {
    const { player } = world
    const popUp = { notificationStyle: 'Popup' } as const
    player.notifications = [
      createNotification('FinancialVerificationApproved', undefined, popUp),
      createNotification('UserIdentityVerificationNeeded', undefined, popUp),
      createNotification('FinancialVerificationDeclined', undefined, popUp),
    ]
    for (const Title of ['Autumn fair', 'Winter fair', 'Spring fair'])
      sendLiveMessage(player, { Event: 'shoutout', Title, Message: `All about ${Title}` })
    await page.goto('/')
    // A double press must count once. From the first of the three notifications it leads to the
    // second, which asks for the identity; if both presses counted, the third would show.
    await button(page, 'Next').dblclick()
    await expect(button(page, 'Verify your identity')).toBeVisible()
    // Sets the next double press apart from the one before, so that it isn't taken for a part of
    // it.
    await page.waitForTimeout(600)
    await button(page, 'Close').first().dblclick()
    // The cross puts the rest away for now, unread.
    await expect(text(page, 'All about Autumn fair')).toBeVisible()
    // Two calls for three notifications: the first was left with Next and the second with the
    // cross, while the third was never reached.
    expect(getSent(world, 'MarkNotificationsAsRead')).toHaveLength(2)
    await button(page, 'Close').dblclick()
    await expect(text(page, 'All about Winter fair')).toBeVisible()
    // A second press that took effect late would have replaced Winter fair with Spring fair by
    // now, hence the same check again.
    await page.waitForTimeout(600)
    await expect(text(page, 'All about Winter fair')).toBeVisible()
  })

  // The rows differ in what keeps the offers back: the page itself, a break that is there before
  // the page loads, or a break that begins while the page is open. Where the last value is
  // missing, isElsewhere is undefined and begin() runs before the visit.
  for (const [state, path, reason, isElsewhere] of [
    ['who reads about responsible gaming', '/en/responsible-gaming', undefined],
    ['on a playing break', '/', 'PlayingBreak'],
    ['whose playing break has begun on another device', '/', 'PlayingBreak', true],
  ] as const) {
    test(`no offer stands before a player ${state}`, async ({ page, world }) => {
      const { player, settings } = world
      const { allowedGames } = player.startup
      // Does nothing for the reader about responsible gaming, who has no reason. On a break known
      // from the start the second call sets the same state again; for a break from another device
      // it is the second call alone that starts it, two minutes after the page has loaded.
      const begin = () => {
        if (reason) player.startup.allowedGames = { isAllowedToPlay: false, reasonsNotAllowedToPlay: [reason] }
      }
      if (!isElsewhere) begin()
      player.notifications = []
      await page.clock.install()
      await page.goto(path)
      await expect.poll(() => getMailbox(player).listeners.size).toBe(1)
      if (isElsewhere) await passTime(page, world, 120_000)
      begin()
      player.notifications = [
        createNotification('BoostAwarded', undefined, { notificationStyle: 'Popup' }),
        createNotification('LoyaltyPointsAwarded', { spendablePoints: 120 }, { notificationStyle: 'Toast' }),
      ]
      sendLiveMessage(player, { Event: 'shoutout', Title: 'We miss you' })
      sendLiveMessage(player, { Event: 'message', Message: '50 free spins' })
      // Brings the balance to one below the threshold. With a threshold of 5 and a balance of 50
      // it would add 5 - 50 - 1 = -46 and leave 4.
      addCash(player, settings.lowBalanceNotificationThreshold! - player.balance.grandTotal - 1)
      await passTime(page, world, 60_000)
      await page.clock.runFor(3000)
      // One pattern covers the shoutout, the live message, both notifications and the low balance,
      // so a count of zero rules out all five.
      const offer = text(page, /We miss you|50 free spins|received a new Boost|to spend in the|balance is low/)
      await expect(offer).toHaveCount(0)

      player.startup.allowedGames = allowedGames
      // Here only the page kept the offers back, so one of them has to show in the lobby. The rest
      // of the test is about breaks and is left out by the return.
      if (!reason) {
        await page.goto('/')
        await page.clock.runFor(3000)
        return expect(offer.first()).toBeVisible()
      }
      // What the break has held back doesn't open at its end, but stays in the list. Live messages are in none.
      await expect.poll(() => getMailbox(player).unread).toEqual([])
      await passTime(page, world, 60_000)
      await page.clock.runFor(3000)
      await expect(offer).toHaveCount(0)
      // A fresh load must not take the notifications from the break for new ones either. The
      // shoutout sent afterwards proves that prompts do open again and that the silence before
      // wasn't a broken channel.
      await page.reload()
      await page.clock.runFor(10_000)
      await expect(offer).toHaveCount(0)
      sendLiveMessage(player, { Event: 'shoutout', Title: 'Autumn fair' })
      await page.clock.runFor(3000)
      await expect(text(page, 'Autumn fair')).toBeVisible()
      await button(page, 'Close').click()
      await button(page, /^Notifications/).click()
      await expect(text(sheet(page), /received a new Boost/)).toBeVisible()
    })
  }

  test('who was away during a break gets only the offers from after it', async ({ page, world }) => {
    const { player } = world
    const { startup } = player
    // Seconds since 1970, moved by whole hours. The break ends at +2 and the player returns at +4,
    // which aheadMs stands for. The boost of +1 falls into the break and stays in the list, while
    // the free spins of +3 come after it and open.
    const getTime = (hours: number) => Math.floor(Date.now() / 1000) + hours * 3600
    const allowedGames = { isAllowedToPlay: false, reasonsNotAllowedToPlay: ['PlayingBreak' as const] }
    player.startup = { ...startup, allowedGames, playingBreakEndDate: new Date(getTime(2) * 1000).toISOString() }
    await page.goto('/en/money/deposits')
    await expect(text(page, 'You are on a playing break.')).toBeVisible()
    // Leaves the app, so that it isn't open when the break ends. The visit before is needed for it
    // to meet the break at all.
    await page.goto('about:blank')

    player.startup = startup
    world.aheadMs = 4 * 3_600_000
    player.notifications = [
      createNotification('BoostAwarded', undefined, { notificationStyle: 'Popup', timestamp: getTime(1) }),
      createNotification('FreeSpinsAwarded', undefined, { notificationStyle: 'Popup', timestamp: getTime(3) }),
    ]
    await page.goto('/')
    await expect(text(page, 'You have received Free spins')).toBeVisible()
    await button(page, 'Close').last().click()
    await expect(text(page, 'You have received Free spins')).toHaveCount(0)
    await button(page, /^Notifications/).click()
    await expect(text(sheet(page), /received a new Boost/)).toBeVisible()
  })

  test('who has played his money away is offered a deposit when he leaves the game', async ({ page, world }) => {
    await page.goto(GAME)
    await expect(game(page)).toBeVisible()
    addCash(world.player, 4 - world.player.balance.grandTotal)
    await closeGame(page)
    await expect(text(page, /balance is low/)).toBeVisible()
  })

  test('no deposit is offered after a win that the first answer does not know yet', async ({ page, world }) => {
    const { player, rest } = world
    await page.goto(GAME)
    await expect(game(page)).toBeVisible()
    addCash(player, 4 - player.balance.grandTotal)
    const { GetUserBalance } = rest
    // A copy, because the cash added next has to leave these figures alone: they stay at 4 while
    // the player already has 504.
    const copy = { ...player.balance }
    addCash(player, 500)
    const leftAt = Date.now()
    // For one second after the player leaves, the back end still tells the old 4, then the true
    // 504. A page that trusted the first answer would offer a deposit. The wait of two seconds
    // below outlasts the outdated answers.
    rest.GetUserBalance = call => (Date.now() < leftAt + 1000 ? copy : GetUserBalance!(call))
    await closeGame(page)
    await expect(text(page, '€504.00')).toBeVisible()
    await page.waitForTimeout(2000)
    await expect(text(page, /balance is low/)).toHaveCount(0)
  })

  test('a toast is written anew when the names of the promotions arrive', async ({ page, world }) => {
    world.player.notifications = [
      createNotification(
        'LoyaltyPointsAwarded',
        { spendablePoints: 120, statusPoints: 40 },
        { notificationStyle: 'Toast' },
      ),
    ]
    // Holds the names back for three seconds, so that the toast has to open with general words
    // first and change them while it shows.
    world.delays.GetPromotionConfigurations = 3000
    await page.goto('/')
    await expect(toast(page)).toContainText('A new reward has been added to your account.')
    await expect(toast(page)).toContainText(/120 \w+ to spend in the \w+/)
    // The new words are the same notification, which must not be marked as read a second time.
    expect(getSent(world, 'MarkNotificationsAsRead')).toHaveLength(1)
  })

  test('what was sent while the live channel was cut comes when it is back', async ({ page, world: { player } }) => {
    let cut = () => {}
    // Has to be set before the page loads, as only sockets opened later are routed.
    // connectToServer passes the traffic on, and cut() closes both ends. A new connection runs
    // this callback again and renews cut.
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
    // Emptying the set makes both messages miss the open page. The same set is filled again, not
    // replaced, since the mailbox holds it, and cut() then makes the page connect anew and catch
    // up.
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
    // Shows that the page has taken the message in. Without this, the count of zero would pass
    // before the message had arrived.
    await expect.poll(() => getMailbox(player).unread).toEqual([])
    await expect(toast(page)).toHaveCount(0)
  })

  for (const [place, open] of Object.entries({
    'a game': async (page: Page) => {
      await page.goto(GAME)
      await expect(game(page)).toBeVisible()
    },
    'the sheet of a boost': async (page: Page) => {
      await page.goto('/en/promotions/boosts')
      await button(page, /^Thunder Hours/).click()
      await expect(sheet(page)).toBeVisible()
    },
    'an upload': async (page: Page) => {
      await page.goto('/en/account/verifications')
      await link(page, /^Identity/).click()
      await button(page, 'Verify by upload').click()
      await expect(text(page, 'ID card (front)')).toBeVisible()
    },
  })) {
    test(`a login that ends during ${place} is offered again in its place`, async ({ page, world }) => {
      // Lets the upload begin, as the identity still has to be verified; the other two places
      // don't depend on it.
      world.player.verifications.identity = 'NeedsVerification'
      await open(page)
      // Ends the login at the back end without telling the page, which has to find out when it
      // comes back into view.
      world.sessions.clear()
      await show(page, 'hidden')
      await show(page, 'visible')
      await expect(page.getByTestId('LogInButton')).toBeVisible()
      await expect(sheet(page)).toHaveCount(0)
    })
  }

  test('a connection that a sleeping phone had lost has its ten seconds to return', async ({
    page,
    context,
    loggedIn: _,
  }) => {
    await page.clock.install()
    await page.goto('/')
    await expect(button(page, 'Open the menu')).toBeVisible()
    await show(page, 'hidden')
    await context.setOffline(true)
    // The phone sleeps for an hour without a connection. The ten seconds count from its return and
    // not from the loss: after 9 there is no sheet yet, after 11 there is.
    await page.clock.fastForward(3_600_000)
    await show(page, 'visible')
    await expect(text(page, 'You are offline.')).toBeVisible()
    await page.clock.runFor(9000)
    await expect(text(page, 'No internet connection')).toHaveCount(0)
    await page.clock.runFor(2000)
    await expect(text(page, 'No internet connection')).toBeVisible()
  })

  test('a payment goes on while the back end has too many requests', async ({ page, world, loggedIn: _ }) => {
    // Asks for the balance every second, so that the refusal below soon meets a request while the
    // payment is open.
    world.settings.pollingInterval.balance = 1000
    await page.clock.install()
    await page.goto('/en/money/deposits/card')
    await button(page, '€20').click()
    await button(page, /^Deposit$/).click()
    const pay = page.frameLocator('[data-testid="payment"]').getByRole('button', { name: 'Pay', exact: true })
    await expect(pay).toBeVisible()
    world.once.GetUserBalance = refuse(429)
    // Moves the clock by a second per attempt until a request has really been answered with 429. A
    // fixed wait might end before that.
    await expect(async () => {
      await page.clock.runFor(1000)
      expect(world.requests.some(({ status }) => status === 429)).toBe(true)
    }).toPass()
    await page.clock.runFor(1000)
    await pay.click()
    await page.clock.runFor(60_000)
    await expect(text(page, 'Deposit successful')).toBeVisible()
  })

  test('a payment is neither covered by a toast nor closed by a message', async ({ page, world }) => {
    const { player } = world
    await page.goto('/en/money/deposits/card')
    await button(page, '€20').click()
    await button(page, /^Deposit$/).click()
    const pay = page.frameLocator('[data-testid="payment"]').getByRole('button', { name: 'Pay', exact: true })
    await expect(pay).toBeVisible()
    await expect.poll(() => getMailbox(player).listeners.size).toBe(1)

    await openPushMessage(page, world, '/en/help')
    await expect(text(page, 'Popular articles')).toBeVisible()
    await openPushMessage(page, world, '/en/terms-and-conditions')
    await expect(text(page, 'Popular articles')).toBeHidden()
    await openPushMessage(page, world, '/en/casino')
    // One step back from the casino leads to the help page, and the second to the payment. It has
    // stayed open beneath them, so Pay can still be pressed.
    await page.goBack()
    await expect(text(page, 'Popular articles')).toBeVisible()
    await page.goBack()
    await pay.click()
    await expect(text(page, 'Deposit successful')).toBeVisible()
    await button(page, 'Close').first().click()
    await expect(gameCard(page, 'Dragon Lantern')).toBeVisible()
  })

  test('a picture of the operator shows before and after a game, but not above it', async ({
    page,
    world: { player },
    loggedIn: _,
  }) => {
    const { listeners } = getMailbox(player)
    await page.goto('/')
    await expect.poll(() => listeners.size).toBe(1)
    sendLiveMessage(player, { Event: 'message', ImageUrl: 'https://cdn.casinos.example/art/Present' })
    await expect(picture(page)).toBeVisible()
    await gameCard(page, 'Dragon Lantern').click()
    await button(page, 'Play now').click()
    await expect(game(page)).toBeVisible()
    await expect(picture(page)).toHaveCount(0)
    await closeGame(page)
    // Nothing has been sent again: the picture that had to go for the game returns, as nobody had
    // closed it.
    await expect(picture(page)).toBeVisible()
  })
})
