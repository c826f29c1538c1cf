/*
 * Follows gaming sessions, playing breaks and limits under Spanish, Belgian and Dutch rules, from
 * the forms that start them to the moment when they end a game. The tests work from both sides.
 * What the player does in the page is checked against the requests and the state in `world`, and
 * what changes in `world` has to show in the page. A session comes about either through the form,
 * with startSession, or directly through startedOn, which sets its age and its device. Tests about
 * time install the page's clock before the page loads.
 */
import type { Page } from '@playwright/test'
import type { ActiveDgojGamingSession } from '@/store/operations/gaming-sessions'
import { changeLimit } from '../standin/limits'
import { refuse } from '../standin/rest/call'
import {
  button,
  closeGame,
  game,
  getSent,
  heading,
  inGame,
  link,
  logInButton,
  loginPage,
  passLimits,
  passTime,
  openPushMessage,
  sheet,
  text,
  toast,
} from './hands'
import { expect, test } from './test'

const GAME = '/en/game/northlight/dragon-lantern'
/**
 * `exact` matters for the names given as strings: without it, 5 minutes would also fit a choice
 * such as 15 minutes. Patterns aren't affected by it.
 */
const choice = (page: Page, name: string | RegExp) => page.getByRole('radio', { name, exact: true })

/**
 * Answers the questions about time, reminders and loss, then sends the form, which has to be open
 * or about to open. The defaults give a limit of 1800 seconds, a reminder every 300 seconds and
 * half the balance as the most to lose. A demo can't use this, as it has no question about the
 * loss.
 */
async function startSession(page: Page, time = '30 minutes') {
  await choice(page, time).click()
  await choice(page, '5 minutes').click()
  await choice(page, /50%/).click()
  await button(page, 'Start session').click()
}

/** No device counts as this one. */
const startedOn = (deviceId: string, secondsAgo: number): ActiveDgojGamingSession => ({
  deviceId,
  initialState: { startDateTime: Math.floor(Date.now() / 1000) - secondsAgo },
  restrictions: { timeLimit: 1800, notificationPeriod: 300, lossLimit: 50 },
})

test.describe('under the Spanish licence', () => {
  test.use({ tenant: 'DravenaES' })

  test('what is missing in the form stands above its buttons on a small phone', async ({ page, loggedIn: _ }) => {
    await page.setViewportSize({ width: 360, height: 640 })
    await page.goto(GAME)
    await choice(page, '30 minutes').click()
    await choice(page, '5 minutes').click()
    await button(page, 'Start session').click()
    // Measures the free space between the lower edge of the message and the upper edge of the
    // button. A message at 500 with a height of 20 and a button at 540 give 540 - 500 - 20 = 20.
    // While one of them has no box the result is -1, so the poll goes on; a message partly behind
    // the button gives a negative number too.
    const getRoom = async () => {
      const message = await text(page, 'Enter the maximum amount you are prepared to lose.').boundingBox()
      const start = await button(page, 'Start session').boundingBox()
      return message && start ? start.y - message.y - message.height : -1
    }
    await expect.poll(getRoom).toBeGreaterThan(0)
  })

  test('a gaming session runs from its form to the end of its time, and so does the next one', async ({
    page,
    world,
    loggedIn: _,
  }) => {
    await page.setViewportSize({ width: 360, height: 640 })
    // Nothing else is to happen in the hours that this test leaps over.
    Object.assign(world.buildSettings, { KEEP_ALIVE_IDLE_TIMEOUT: '', KEEP_ALIVE_AUTO_LOGOUT_TIMEOUT: '' })
    // A day in milliseconds, which is more than the four hours and 31 minutes that pass below. It
    // has to be set before the page loads and reads its settings.
    world.settings.regulatorSettings.loginSessionOverviewInterval = 86_400_000
    await page.clock.install()
    await page.goto(GAME)
    // Sent without answers, the form has to name what is missing and must not call the back end.
    await button(page, 'Start session').click()
    await expect(text(page, 'Choose how long you want to play.')).toBeVisible()
    await expect(text(page, 'Enter the maximum amount you are prepared to lose.')).toBeVisible()
    expect(getSent(world, 'InitializeGamingSession')).toEqual([])
    await choice(page, '30 minutes').click()
    await choice(page, '5 minutes').click()
    // Scrolls up first, so that the missing answer lies out of sight on this small screen. The
    // press then has to bring its message into view by itself.
    await page.getByRole('heading', { name: 'Start a gaming session' }).scrollIntoViewIfNeeded()
    await button(page, 'Start session').click()
    await expect(text(page, 'Enter the maximum amount you are prepared to lose.')).toBeInViewport()

    await startSession(page)
    await expect(inGame(page).getByText('Balance')).toBeVisible()
    // The form turns minutes into seconds, and the share into an amount: 50% of a balance of 64.20
    // is 32.10.
    expect(world.player.gamingSession.active?.restrictions).toEqual({
      timeLimit: 1800,
      notificationPeriod: 300,
      lossLimit: 32.1,
    })
    // As if the phone slept.
    await passTime(page, world, 31 * 60_000)
    await expect(text(page, 'Your session has ended')).toBeVisible()
    await expect(game(page)).toHaveCount(0)

    await button(page, 'Start a new session').click()
    await expect(text(page, /Your last session ended less than an hour ago/)).toBeVisible()
    await startSession(page, '4 hours')
    await expect(inGame(page).getByText('Balance')).toBeVisible()
    // It ends wherever the player is, and his block on new sessions begins.
    world.player.gamingSession.active!.restrictions!.nextSessionRestriction = 86_400
    // Leaves the game before the four hours are over, so that the end has to be told in the lobby.
    await closeGame(page)
    await passTime(page, world, 4 * 3_600_000)
    await expect(text(page, 'Your session has ended')).toBeVisible()
    await expect(text(page, /^You have blocked new sessions until/)).toBeVisible()
    await expect(button(page, 'Start a new session')).toHaveCount(0)
    await button(sheet(page), 'Close').click()
    // Two sessions have run out, and each was ended by one request and not by several.
    expect(getSent(world, 'TerminateGamingSession')).toHaveLength(2)
    // During the block the game must open with the reason and not with the form.
    await openPushMessage(page, world, GAME)
    await expect(text(page, /^You have blocked new sessions until/)).toBeVisible()
  })

  test('a player who was elsewhere when the session ended can start another back in the game', async ({
    page,
    world,
    loggedIn: _,
  }) => {
    // Of the 1800 seconds 1200 are gone, which leaves ten minutes. The eleven minutes below go one
    // beyond them while the player looks at his transactions.
    world.player.gamingSession.active = startedOn('', 1200)
    await page.clock.install()
    await page.goto(GAME)
    await expect(inGame(page).getByText('Balance')).toBeVisible()
    await openPushMessage(page, world, '/en/history/transactions')
    await expect(text(page, 'Balance:').first()).toBeVisible()
    await passTime(page, world, 11 * 60_000)
    await expect(text(page, 'Your session has ended')).toBeVisible()
    await button(sheet(page), 'Close').click()
    await expect(sheet(page)).toHaveCount(0)
    // The game is still in the history, but its session is over, so going back has to bring the
    // form and not the old game.
    await page.goBack()
    await expect(text(page, 'Start a gaming session')).toBeVisible()
  })

  test('a gaming session starts its game while other answers are late or do not know it yet', async ({
    page,
    world,
    loggedIn: _,
  }) => {
    const { GetActiveGamingSession } = world.rest
    // This answer never comes. The form and the game have to do without it.
    world.delays.GetAuthenticatedStartup = Infinity
    await page.goto(GAME)
    await expect(button(page, 'Start session')).toBeVisible({ timeout: 10_000 })
    // Once a session is active, the first three answers still deny it. Earlier calls don't use
    // them up, because `&&` stops before the count. The fourth call finds 0, lowers it to -1 and
    // gets the true answer, so a value below zero at the end proves that the page kept asking.
    let outdated = 3
    world.rest.GetActiveGamingSession = call =>
      world.player.gamingSession.active && outdated-- > 0
        ? { dgojGamingSessionOverview: { active: null } }
        : GetActiveGamingSession!(call)
    await startSession(page)
    await expect(inGame(page).getByText('Balance')).toBeVisible()
    expect(outdated).toBeLessThan(0)
  })

  test('a player without money reads that before the questions, and comes back from a deposit to the form', async ({
    page,
    world: { player },
    loggedIn: _,
  }) => {
    Object.assign(player.balance, { grandTotal: 0 })
    await page.goto(GAME)
    // The low balance has to be in view before any question is answered, since without money the
    // answers would lead nowhere.
    await expect(text(sheet(page), 'Your balance is low')).toBeInViewport()
    await button(sheet(page), 'Deposit').click()
    await expect(heading(page, 'Deposit')).toBeVisible()
    await expect(sheet(page)).toHaveCount(0)

    await button(page, 'Credit card').click()
    await button(page, '€20').click()
    await button(page, 'Deposit').click()
    await button(page.frameLocator('[data-testid="payment"]'), 'Pay').click()
    // Returns to the game that the player wanted, where the form is still to be filled in.
    await button(page, 'Continue playing').click()
    await startSession(page)
    await expect(inGame(page).getByText('Balance')).toBeVisible()
  })

  test('a demo needs no money', async ({ page, world: { player }, loggedIn: _ }) => {
    Object.assign(player.balance, { grandTotal: 0 })
    await page.goto(`${GAME}/demo`)
    // Only two questions are answered here: a demo costs nothing, so the amount to lose isn't
    // asked and arrives as 0.
    await choice(page, '30 minutes').click()
    await choice(page, '5 minutes').click()
    await button(page, 'Start session').click()
    await expect(game(page)).toBeVisible()
    expect(player.gamingSession.active?.restrictions?.lossLimit).toBe(0)
  })

  test('the end of a session is told once nothing is being paid, though it ends at once', async ({
    page,
    world,
    loggedIn: _,
  }) => {
    // With 1700 of 1800 seconds gone, 100 are left. The three minutes below run past them while
    // the payment is open.
    world.player.gamingSession.active = startedOn('', 1700)
    await page.clock.install()
    await page.goto('/en/money/deposits/card')
    await button(page, '€20').click()
    await button(page, 'Deposit').click()
    const payment = page.frameLocator('[data-testid="payment"]')
    await expect(payment.getByRole('heading')).toHaveText('Pay € 20')
    await passTime(page, world, 3 * 60_000)
    // The session ends at the back end without waiting for the payment. Only the news of it is
    // held back, until the payment is done and the player goes on.
    await expect.poll(() => world.player.gamingSession.active).toBe(null)
    await page.clock.runFor(5000)
    await expect(text(page, 'Your session has ended')).toHaveCount(0)

    await button(payment, 'Pay').click()
    await page.clock.runFor(5000)
    await button(page, 'Continue playing').click()
    await page.clock.runFor(2000)
    await expect(text(page, 'Your session has ended')).toBeVisible()
  })

  test('a game ends with its session, though that ended elsewhere while the phone had no connection', async ({
    page,
    context,
    world,
    loggedIn: _,
  }) => {
    world.player.gamingSession.active = startedOn('', 600)
    await page.goto(GAME)
    await expect(inGame(page).getByText('Balance')).toBeVisible()
    await context.setOffline(true)
    // The swap happens while the page can't hear of it. Back online, it has to find out by itself
    // that the active session is now that of the tablet, and close the game.
    world.player.gamingSession.active = startedOn('tablet', 5)
    await context.setOffline(false)
    await expect(text(page, 'You have an active session on another device')).toBeVisible()
    await expect(game(page)).toHaveCount(0)
  })

  test('a player on a break who opens a game by a link reads that, and nothing asks him to play', async ({
    page,
    world: { player, settings },
    loggedIn: _,
  }) => {
    player.startup.allowedGames = { isAllowedToPlay: false, reasonsNotAllowedToPlay: ['PlayingBreak'] }
    // Ten minutes in milliseconds, which the leap at the end of this test matches.
    settings.regulatorSettings.loginSessionOverviewInterval = 600_000
    await page.clock.install()
    await page.goto(GAME)
    await expect(text(page, /^You are not allowed to play because you are on a playing break/)).toBeVisible()
    // Leaves the form or an offer time to open, neither of which may appear over the reason.
    await page.waitForTimeout(1000)
    await expect(sheet(page)).toHaveCount(0)
    await button(page, 'View your playing break').click()
    await expect(text(page, /^Stay in control of your playing time/)).toBeVisible()

    // The overview of the login isn't an invitation to play, so it has to come during a break as
    // well.
    await page.clock.fastForward(600_000)
    await expect(text(page, 'Your play since you logged in')).toBeVisible()
    await button(sheet(page), 'Close').click()
    await expect(sheet(page)).toHaveCount(0)
  })

  test('a player ends the session during play and dismisses the form for another', async ({
    page,
    world,
    loggedIn: _,
  }) => {
    await page.goto(GAME)
    await startSession(page)
    await button(page, 'New session').click()
    // Refuses one call, with a type that the page has no words for, so it has to fall back on the
    // general ones. The session goes on, and the second press on the same button ends it.
    world.once.TerminateGamingSession = refuse(400, { type: 'SomethingNew' })
    await button(page, 'End session').click()
    await expect(toast(page)).toHaveText(/Something went wrong with your gaming session/)
    await button(page, 'End session').click()

    await expect(text(page, 'Start a gaming session')).toBeVisible()
    await expect(game(page)).toHaveCount(0)
    // Dismissing the form leaves the player without a session, so he has to land in the lobby and
    // not in an empty game.
    await page.keyboard.press('Escape')
    await expect(button(page, 'Search games')).toBeVisible()
  })

  test('a session that has given way to one on another device closes, and does not end that one', async ({
    page,
    world: { player, requests },
    loggedIn: _,
  }) => {
    player.gamingSession.active = startedOn('', 600)
    await page.goto(GAME)
    await button(page, 'New session').click()
    await expect(text(page, 'Your current session')).toBeVisible()
    // Swapped after the sheet has opened, so that the page still takes the session for its own
    // when the button is pressed.
    player.gamingSession.active = startedOn('tablet', 5)
    await button(page, 'End session').click()
    await expect(text(page, 'You have an active session on another device')).toBeVisible()
    await expect(text(page, 'Your current session')).toHaveCount(0)
    // The page must notice whose session is active before it ends one. A request sent blindly
    // would have ended the session on the tablet.
    expect(requests.some(({ operation }) => operation === 'TerminateGamingSession')).toBe(false)
    await expect(button(page, 'Close game')).toBeEnabled()
  })

  test('a session on another device has to end before a game starts here', async ({ page, world, loggedIn: _ }) => {
    // Destructuring keeps the very object that the active session holds, so the changes to
    // `restrictions` below reach the player's state. The 2,592,000 seconds are 30 days.
    const { restrictions } = (world.player.gamingSession.active = startedOn('tablet', 600))
    restrictions!.nextSessionRestriction = 2_592_000
    await page.goto(GAME)
    await expect(text(page, 'You have an active session on another device')).toBeVisible()
    // Fits any amount from €20.00 to €29.99.
    await expect(text(page, /^€2\d\.\d\d$/)).toBeVisible()
    await expect(text(page, /^If you end this session now, you cannot start a new one until/)).toBeVisible()
    // Lifts the block before the session is ended. Otherwise the form for a new one couldn't
    // follow.
    restrictions!.nextSessionRestriction = 0
    await button(page, 'End session').click()
    await startSession(page)
    await expect(inGame(page).getByText('Balance')).toBeVisible()
  })

  test('the test of the regulator lets a higher limit go on', async ({ page, world, loggedIn: _ }) => {
    const change = { period: 'Daily', updateRequestType: 'Update', value: 700 } as const
    // Leaves the player with a request for a higher limit that waits for the test. Its id is kept,
    // because the answers have to name the request that they belong to.
    const { depositLimitUpdateRequest } = changeLimit(
      world.player,
      'DepositLimit',
      change,
      'AwaitingResponsibleGamingTestResponse',
    )
    await page.goto('/en/account/responsible-gaming/deposit-limit')
    await button(page, /test/i).click()
    await button(page, 'Send').click()
    await expect(text(page, 'Answer this question.')).toHaveCount(10)
    expect(getSent(world, 'CreateDgojResponsibleGamingTestResponse')).toEqual([])

    // all() takes what is there at the moment and doesn't wait. That works here because the ten
    // messages above have been awaited, so the questions are on the page.
    for (const no of await choice(page, 'No').all()) await no.click()
    await button(page, 'Send').click()
    await expect(button(page, 'Send')).toHaveCount(0)
    // Builds the pairs from q1Response to q10Response, each with false for No, which fromEntries
    // turns into the expected fields.
    const answers = Array.from({ length: 10 }, (_value, index) => [`q${index + 1}Response`, false])
    expect(getSent(world, 'CreateDgojResponsibleGamingTestResponse')[0]).toEqual({
      linkedDepositLimitUpdateRequestId: depositLimitUpdateRequest?.id,
      ...Object.fromEntries(answers),
    })
    await expect(text(page, /^Your daily deposit limit will change to €700.00 on/)).toBeVisible()
  })
})

test('a playing break, from its length to the request to end it', async ({ page, world, loggedIn: _ }) => {
  const { GetPlayingBreak } = world.rest
  // Both answers fail at first: the page has to say what it couldn't check and still offer the
  // button for a break.
  world.rest.GetPlayingBreak = refuse(502)
  world.rest.GetPlayingBreakConfigurations = refuse(400)
  await page.goto('/en/account/responsible-gaming/playing-break')
  await expect(text(page, /^We could not check whether you are already on a playing break/)).toBeVisible()
  await expect(page.getByTestId('ConfirmPlayingBreakButton')).toBeVisible()
  world.rest.GetPlayingBreak = GetPlayingBreak
  world.rest.GetPlayingBreakConfigurations = () => ({ availableDurationsInSeconds: [604_800] })
  // Makes the durations come six seconds late after the reload. The steps below have to work all
  // the same once 1 week, the 604,800 seconds from above, is on offer.
  world.delays.GetPlayingBreakConfigurations = 6000
  await button(page, 'Reload').click()

  await page.getByTestId('ConfirmPlayingBreakButton').click()
  await expect(text(page, 'Choose a duration.')).toBeVisible()
  await choice(page, '1 week').click()
  await page.getByTestId('ConfirmPlayingBreakButton').click()
  await expect(text(page, /^Until .* at .*/)).toBeVisible()
  // The confirmation has a button with the same test id as the form beneath it, and last() picks
  // the one that opened later.
  await page.getByTestId('ConfirmPlayingBreakButton').last().click()
  // Refuses the first Yes only. The question has to stay open with the reason, so that the second
  // Yes can succeed.
  world.once.SetPlayingBreak = refuse(400, { type: 'StricterPlayingBreakAlreadyPresent' })
  await button(page, 'Yes').click()
  await expect(text(page, 'You already have a stricter playing break.')).toBeVisible()
  await button(page, 'Yes').click()

  await expect(text(page, 'You are on a playing break')).toBeVisible()
  await expect(toast(page)).toHaveText(/Your playing break has started/)
  // endDate counts in seconds. A few have passed since the break began, so the days come to a
  // little under 7 and are rounded. Without a break the 0 would give a large negative number and
  // fail the test.
  const { endDate = 0 } = world.player.limitsState.playingBreak ?? {}
  expect(Math.round((endDate - Date.now() / 1000) / 86_400)).toBe(7)

  await button(page, 'Request cancellation').click()
  await page.getByTestId('RequestCancellationConfirmButton').click()
  // An empty reason is refused in the form. After the request has gone out, its button must not be
  // offered a second time.
  await expect(text(page, 'Enter a reason.')).toBeVisible()
  await page.getByTestId('RequestCancellationTextInput').fill('A mistake')
  await page.getByTestId('RequestCancellationConfirmButton').click()
  await expect(text(page, 'Cancellation requested')).toBeVisible()
  await expect(button(page, 'Request cancellation')).toHaveCount(0)
})

test('a break that was refused for too many requests is told, and can be taken without knowing the present one', async ({
  page,
  world,
  loggedIn: _,
}) => {
  // Stays refused for the whole test, so the page never learns of a present break and must let the
  // player choose one anyway.
  world.rest.GetPlayingBreak = refuse(400)
  world.rest.GetPlayingBreakConfigurations = () => ({ availableDurationsInSeconds: [604_800], reasonRequired: false })
  // The first round meets one refusal for too many requests, the second none. Each begins with a
  // fresh load, so the count of zero in the second also shows that the old message has gone.
  for (const status of [429, 200]) {
    await page.goto('/en/account/responsible-gaming/playing-break')
    await choice(page, '1 week').click()
    await page.getByTestId('ConfirmPlayingBreakButton').click()
    await page.getByTestId('ConfirmPlayingBreakButton').last().click()
    if (status === 429) world.once.SetPlayingBreak = refuse(status)
    await button(page, 'Yes').click()
    await expect(toast(page)).toHaveText(status === 429 ? /^Something went wrong/ : /^Your playing break has started/)
    await expect(text(page, 'Too many requests')).toHaveCount(status === 429 ? 1 : 0)
  }
  expect(world.player.limitsState.playingBreak).toBeDefined()
})

test.describe('under the Belgian licence', () => {
  test.use({ tenant: 'VelmoraBE' })

  // `below` is part of the title and also the test id that is looked up at the end, so it has to
  // match the id in the page.
  for (const { below, path, open } of [
    { below: 'game', path: GAME, open: (page: Page) => expect(inGame(page).getByText('Balance')).toBeVisible() },
    {
      below: 'payment',
      path: '/en/money/deposits/card',
      async open(page: Page) {
        await button(page, '€20').click()
        await button(page, 'Deposit').click()
        await expect(page.getByTestId('payment').contentFrame().getByRole('heading')).toHaveText('Pay € 20')
      },
    },
  ])
    test(`a playing break ends the ${below} that lies below`, async ({ page, world, loggedIn: _ }) => {
      world.rest.GetPlayingBreakConfigurations = () => ({
        availableDurationsInSeconds: [604_800],
        reasonRequired: false,
      })
      await page.goto(path)
      await open(page)
      // Opens the page of the break within the running app. A goto would load everything anew and
      // remove the game or the payment by itself, and the last check would then prove nothing.
      await openPushMessage(page, world, '/en/account/responsible-gaming/playing-break')

      await choice(page, '1 week').click()
      await page.getByTestId('ConfirmPlayingBreakButton').click()
      await page.getByTestId('ConfirmPlayingBreakButton').last().click()
      await button(page, 'Yes').click()
      await expect(text(page, 'You are on a playing break')).toBeVisible()
      await expect(page.getByTestId(below)).toHaveCount(0)
    })
})

test('a Dutch player sees time and session above the game, and leaves it for help', async ({ page, loggedIn: _ }) => {
  await page.goto(GAME)
  await passLimits(page)
  // Exactly two texts of the form 00:00 are expected, one for the time and one for the session.
  await expect(text(page, /^\d\d:\d\d$/)).toHaveCount(2)
  await expect(inGame(page).getByText('Balance')).toBeVisible()
  await link(page, 'Play responsibly').click()
  await expect(text(page, 'Ask yourself')).toBeVisible()
  await expect(game(page)).toHaveCount(0)
})

test('no limits cover the reason why a Dutch player on a break gets no game', async ({ page, world, loggedIn: _ }) => {
  world.player.startup.allowedGames = { isAllowedToPlay: false, reasonsNotAllowedToPlay: ['PlayingBreak'] }
  await page.goto('/')
  await passLimits(page)
  // The limits of the lobby are dealt with by now. Those that a game would show must not come over
  // the reason for the refusal.
  await openPushMessage(page, world, GAME)
  // The limits would close by themselves after ten seconds.
  await button(page, 'View your playing break').click({ timeout: 5000 })
  await expect(text(page, /^Stay in control of your playing time/)).toBeVisible()
})

test('a game ends when a Dutch player has used up his time, and so does the login in the end', async ({
  page,
  world,
  loggedIn: _,
}) => {
  await page.clock.install()
  await page.goto(GAME)
  await passLimits(page)
  await expect(inGame(page).getByText('Balance')).toBeVisible()
  // Set after the game has begun, so the page has to learn of it by asking again within the next
  // minute.
  world.player.startup.allowedGames = {
    isAllowedToPlay: false,
    reasonsNotAllowedToPlay: ['LoginSessionLimitExceeded'],
  }
  await passTime(page, world, 60_000)
  await expect(text(page, /^You are not allowed to play because you have reached your/)).toBeVisible()
  await expect(game(page)).toHaveCount(0)
  // The reason is known and a new attempt wouldn't change it, so no Reload is offered.
  await expect(button(page, 'Reload')).toHaveCount(0)

  // From here on the login itself is refused as well, each time and not just once. The next minute
  // has to end it and tell why.
  world.rest.KeepAlive = refuse(412, { code: 412, message: 'LoginSessionLimitReached' })
  await passTime(page, world, 60_000)
  await expect(toast(page)).toHaveText(/^You have reached your time limit/)
  await logInButton(page).click()
  await expect(loginPage(page)).toBeVisible()
  // The news about the time limit has been read and must not stay over the login page.
  await expect(toast(page)).toHaveCount(0)
})
