/*
 * Puts the app through the conditions that interrupt it: maintenance, outages, lost connections,
 * refused accounts, missing consent, logouts, inactivity and a full storage. Tests change the
 * handlers in `world.rest` or flags and delays in `world`, let time pass on a mocked clock, and
 * check both what covers the screen and which requests were sent. The clock is installed before
 * the first navigation, so that the app's timers are created on it. `fastForward` jumps and fires
 * a due timer once at most, whereas `runFor` goes through every firing on the way. The choice
 * between them matters wherever something repeats.
 */
import type { Page } from '@playwright/test'
import { handlers } from '../standin/rest'
import { Refusal, refuse } from '../standin/rest/call'
import {
  button,
  gameCard,
  getSent,
  inSportsbook,
  link,
  logIn,
  logInAs,
  logInButton,
  loginPage,
  menuButton,
  openPushMessage,
  passLimits,
  sheet,
  show,
  text,
} from './hands'
import { expect, test } from './test'

// Holds for the whole file, except in the groups that name another tenant.
test.use({ tenant: 'VelmoraBE' })

/**
 * The app tells these conditions apart by the message, since the status and code are the same for
 * all of them.
 */
const precondition = (message: string) => new Refusal(412, { code: 412, message })

test('maintenance covers the app until it is over; then all that was refused is read', async ({ page, world }) => {
  world.isInMaintenance = true
  // Swaps every handler for a refusal, so nothing can be read at the start. Putting `handlers`
  // back later undoes all of it in one step.
  for (const name of Object.keys(handlers)) Object.assign(world.rest, { [name]: refuse(555) })
  await page.clock.install()
  await page.goto('/')
  const message = text(page, 'We will be right back')
  await expect(message).toBeVisible()
  await page.clock.fastForward(30_000)
  await expect(message).toBeVisible()

  // The next question is lost on its way and gets no answer at all.
  const isLost = page.waitForRequest('**/killswitch*')
  // The route neither answers nor aborts, so the request hangs. It takes just one, and the
  // questions after it get through again.
  await page.route('**/killswitch*', () => {}, { times: 1 })
  await page.clock.fastForward(10_000)
  await isLost
  Object.assign(world.rest, handlers)
  world.isInMaintenance = false
  // Two jumps of ten seconds are not the same as one of twenty. A timer that is started in answer
  // to the first jump, such as one for the next question, can be due in the second.
  await page.clock.fastForward(10_000)
  await page.clock.fastForward(10_000)
  await expect(message).toBeHidden()
  await expect(gameCard(page, 'Dragon Lantern')).toBeVisible()
  // It was refused at the start, so an entry with status 200 shows that it has been asked for
  // again.
  expect(world.requests).toContainEqual(expect.objectContaining({ operation: 'GetConfigurationSettings', status: 200 }))
})

test('what comes up later than the rest after maintenance is asked now and then, and covers nothing meanwhile', async ({
  page,
  world,
}) => {
  let questions = 0
  page.on('request', request => (questions += Number(request.url().includes('/killswitch'))))
  // The games alone are refused, while `isInMaintenance` is left as it is. The app's question
  // about maintenance is thus answered with no, and it must not cover the screen.
  world.rest.GetGamesV2 = refuse(555)
  await page.clock.install()
  await page.goto('/')
  await expect.poll(() => questions).toBe(1)
  await expect(text(page, 'We will be right back')).toHaveCount(0)
  await logInButton(page).click()
  await expect(loginPage(page)).toBeVisible()
  // Who logs in takes a while, and the games are asked for again and again.
  for (let round = 0; round < 6; round++) await page.clock.runFor(5000)
  // The loop has passed 6 * 5 = 30 seconds, with each repeated timer fired. In that time 2 to 5
  // questions about maintenance are accepted, and fewer than 30 reads of the games. The app must
  // go on trying without flooding the server.
  await expect.poll(() => questions).toBeGreaterThan(1)
  await expect(loginPage(page)).toBeVisible()
  expect(questions).toBeLessThan(6)
  expect(getSent(world, 'GetGamesV2').length).toBeLessThan(30)

  world.rest.GetGamesV2 = handlers.GetGamesV2
  await page.clock.runFor(60_000)
  await expect(gameCard(page, 'Dragon Lantern')).toBeVisible()
})

test('a logout during maintenance leaves a way out of it', async ({ page, world, loggedIn: _ }) => {
  await page.clock.install()
  await page.goto('/')
  await menuButton(page).click()
  // Set once the menu is open, so the app starts normally and first meets maintenance through the
  // logout itself.
  world.isInMaintenance = true
  world.rest.Logout = refuse(555)
  await text(page, 'Log out').click()
  const message = text(page, 'We will be right back')
  await expect(message).toBeVisible()

  // `Logout` stays refused. The login button must therefore return without the server ever having
  // confirmed the logout.
  world.isInMaintenance = false
  await page.clock.fastForward(10_000)
  await expect(message).toBeHidden()
  await expect(logInButton(page)).toBeVisible()
})

test('a first start into an outage recovers by itself, with all that it needs', async ({
  page,
  world,
  loggedIn: _,
}) => {
  for (const name of Object.keys(handlers)) Object.assign(world.rest, { [name]: refuse(500) })
  await page.clock.install()
  await page.goto('/')
  await page.clock.runFor(5000)
  // The menu is there although nothing could be read, so failures of the server must not log the
  // player out.
  await expect(menuButton(page)).toBeVisible()
  await expect(gameCard(page, 'Dragon Lantern')).toBeHidden()

  Object.assign(world.rest, handlers)
  await page.clock.runFor(20_000)
  await expect(gameCard(page, 'Dragon Lantern')).toBeVisible()
  await expect(text(page, '€145.50').first()).toBeVisible()
  // Lists the operations that were answered with 200 and drops the others.
  const listAnswered = () => world.requests.flatMap(({ operation, status }) => (status === 200 ? operation : []))
  const needed = ['KeepAlive', 'GetConfigurationSettings', 'GetAuthenticatedStartup']
  // The order doesn't matter and further operations may be among them, but each of these three
  // must have succeeded after the outage.
  await expect.poll(listAnswered).toEqual(expect.arrayContaining(needed))
})

test('a short loss of the connection is only told, a longer one covers the app until it is back', async ({
  page,
  context,
}) => {
  await page.clock.install()
  await page.goto('/')
  await expect(gameCard(page, 'Dragon Lantern')).toBeVisible()
  const message = text(page, 'No internet connection')

  await context.setOffline(true)
  await expect(text(page, 'You are offline.')).toBeVisible()
  // The cover comes somewhere between 9 and 11 seconds offline. This jump stays below that.
  await page.clock.fastForward(9000)
  await context.setOffline(false)
  await expect(text(page, 'You are back online.')).toBeVisible()
  // Now 9 + 5 = 14 seconds have passed since the connection was lost. A countdown that went on
  // after the return would have covered the app by this time.
  await page.clock.fastForward(5000)
  await expect(message).toBeHidden()

  await context.setOffline(true)
  await expect(text(page, 'You are offline.')).toBeVisible()
  await page.clock.runFor(11_000)
  await expect(message).toBeVisible()
  await context.setOffline(false)
  await expect(message).toBeHidden()
  await expect(gameCard(page, 'Dragon Lantern')).toBeVisible()
})

for (const [condition, words] of [
  ['AccountClosed', 'Your account is closed'],
  ['GeoBlocked', /IP address: 192.0.2.1/],
] as const) {
  test(`a player refused for ${condition} is logged out and told why`, async ({ page, world, loggedIn: _ }) => {
    // Refuses each reading of the balance for the rest of the test, so what follows can't rest on
    // a later success.
    world.rest.GetUserBalance = () => precondition(condition)
    await page.goto('/')
    await expect(text(page, words)).toBeVisible()
    await button(page, 'Close').click()
    await expect(text(page, words)).toBeHidden()
    await expect(logInButton(page)).toBeVisible()
  })
}

test('a login that clashes with an account can be linked to it', async ({ page, world }) => {
  // A locator is looked up when it is used, so it can be made before the login page exists.
  const frame = loginPage(page).contentFrame()
  await page.goto('/')
  await logInButton(page).click()
  await frame.getByText('Try a login that fails').click()
  await frame.getByRole('button', { name: 'Account clash' }).click()
  await expect(text(page, /National number: 88.04.17-000.42/)).toBeVisible()

  await button(page, 'Link accounts').click()
  // Linking needs a second login, to the account that already exists.
  await logInAs(page, 'Lotte')
  await expect(menuButton(page)).toBeVisible()
  await expect(text(page, /National number/)).toBeHidden()
  // The last login must carry the provider to be linked, together with the e-mail address of the
  // existing player.
  expect(world.logins.at(-1)).toMatchObject({ providerType: 'Itsme', email: world.player.email })
})

test('a logout holds after a restart', async ({ page }) => {
  await page.goto('/')
  await logIn(page, 'Lotte')
  await menuButton(page).click()
  await text(page, 'Log out').click()
  await expect(logInButton(page)).toBeVisible()
  // Starts the app anew from what it has stored, so a logout kept in memory alone would show here.
  await page.reload()
  await expect(logInButton(page)).toBeVisible()
  // Comes after the login button has appeared. On an empty page that is still loading, a missing
  // menu would pass at once.
  await expect(menuButton(page)).toBeHidden()
})

test('too many requests keep the app quiet for a minute', async ({ page, world }) => {
  await page.clock.install()
  world.once.GetLimitConfigurations = refuse(429)
  await page.goto('/')
  await expect(text(page, 'Too many requests')).toBeVisible()
  // Matches 50 to 59 seconds, which leaves room for the moments that pass before the check.
  await expect(text(page, /Continue in 5\d s/)).toBeVisible()
  await page.goBack()
  // Counted once the message is up and after going back, as neither of these should set off
  // requests that slip into the count.
  const { length } = world.requests
  await page.clock.fastForward(50_000)
  // A single digit must follow the space, so `7 s` matches and `17 s` doesn't. After 50 of the 60
  // seconds fewer than ten are left.
  await expect(text(page, /Continue in \d s/)).toBeVisible()
  expect(world.requests).toHaveLength(length)

  // Completes the minute: 50 + 10 = 60 seconds. Until then the player can't go on.
  await page.clock.fastForward(10_000)
  await button(page, 'Continue').click()
  await expect(text(page, 'Too many requests')).toBeHidden()
  await expect(gameCard(page, 'Dragon Lantern')).toBeVisible()
})

test.describe('consent', () => {
  test.beforeEach(({ world: { player, rest } }) => {
    const name = [{ language: 'EN' as const, content: 'House rules' }]
    // The contract is marked as not required, yet the app holds the player back until it is
    // ticked, as the first test below shows.
    player.contractsToSign = [{ id: 7, name, contractType: 'TermsAndConditions', required: false }]
    // The list is looked at on each call and not once, so the balance is refused until the
    // contract is signed and readable straight after, without a change of handlers.
    rest.GetUserBalance = call =>
      player.contractsToSign.length ? precondition('NeedsConsent') : handlers.GetUserBalance!(call)
  })

  test('a player goes on once all contracts are accepted', async ({ page, world, loggedIn: _ }) => {
    await page.goto('/')
    // Pressed with nothing ticked, to bring up the message that the tick below must take away
    // again.
    await button(page, 'Confirm').click()
    await expect(text(page, 'Accept all the required points to continue.')).toBeVisible()
    await page.getByRole('checkbox', { name: 'House rules' }).click()
    await expect(text(page, 'Accept all the required points to continue.')).toBeHidden()

    await button(page, 'Confirm').click()
    await expect(text(page, 'We need your consent')).toBeHidden()
    await expect(text(page, '€145.50').first()).toBeVisible()
    // Pairs each operation with its body, so that one comparison covers both and a body sent to
    // the wrong operation doesn't pass.
    const written = world.requests
      .filter(({ method }) => method === 'POST')
      .map(({ operation, body }) => [operation, body])
    expect(written).toContainEqual(['SignServiceContracts', { ids: [7] }])
    // The checkbox for bonus mail was left alone, so it has to be sent as refused rather than be
    // left out. The list of preferences must hold that one entry and no other.
    expect(written).toContainEqual([
      'ChangeConsentsAndApprovals',
      {
        serviceContracts: [],
        preferences: [expect.objectContaining({ preferenceName: 'BonusMail', accepted: false })],
      },
    ])
  })

  test('who agrees to text messages is asked for a missing phone number', async ({ page, world, loggedIn: _ }) => {
    const { player, rest } = world
    player.profile.phoneNumber = undefined
    // The profile is refused as well until the contract is signed. The app can thus learn that the
    // number is missing only after the consent.
    rest.GetUserProfile = call =>
      player.contractsToSign.length ? precondition('NeedsConsent') : handlers.GetUserProfile!(call)
    await page.goto('/')
    await page.getByRole('checkbox', { name: 'House rules' }).click()
    await button(page, 'Confirm').click()
    await button(page, 'Add phone number').click()
    await expect(page.getByRole('textbox', { name: 'Phone number' })).toBeVisible()
  })

  test('who consents on the website goes on here too', async ({ page, world, loggedIn: _ }) => {
    await page.goto('/')
    await expect(page.getByRole('checkbox', { name: 'House rules' })).toBeVisible()
    // The app is in the background while the contracts and consents are settled elsewhere.
    // Becoming visible again must be enough to make it look anew, without a press or a reload.
    await show(page, 'hidden')
    const { player } = world
    player.contractsToSign = []
    for (const consent of player.consents) consent.actionRequired = false
    await show(page, 'visible')
    await expect(text(page, 'We need your consent')).toBeHidden()
    await expect(text(page, '€145.50').first()).toBeVisible()
  })

  test('a jump within a contract leads to another part of its text', async ({ page, loggedIn: _ }) => {
    // The screen is made low, so that the heading lies below its edge at first. The check before
    // the jump makes sure of it, since otherwise the jump would prove nothing.
    await page.setViewportSize({ width: 390, height: 300 })
    await page.goto('/')
    await link(page, 'House rules').click()
    const contract = page.getByTestId('service-contract').contentFrame()
    const part = contract.getByRole('heading', { name: 'Playing responsibly' })
    await expect(part).not.toBeInViewport()
    await contract.getByRole('link', { name: 'Playing responsibly' }).click()
    await expect(part).toBeInViewport()
  })

  test('what is sent without a connection fails at once and never goes out later', async ({
    page,
    context,
    world,
    loggedIn: _,
  }) => {
    await page.goto('/')
    await page.getByRole('checkbox', { name: 'House rules' }).click()
    await context.setOffline(true)
    await button(page, 'Confirm').click()
    await expect(text(page, /There was no connection/)).toBeVisible()
    await context.setOffline(false)
    await expect(text(page, 'You are back online.')).toBeVisible()
    // Read after the message about the return, when a request kept back for later would have had
    // its occasion to go out.
    expect(getSent(world, 'SignServiceContracts')).toEqual([])
  })

  test('a player who refuses is logged out, and asked again at the next login', async ({ page, loggedIn: _ }) => {
    await page.goto('/')
    await button(page, 'Cancel').click()
    await logInButton(page).click()
    await logInAs(page, 'Lotte')
    // Refusing signs nothing, so the balance is still refused with the same condition at the next
    // login.
    await expect(text(page, 'We need your consent')).toBeVisible()
  })
})

test.describe('under Spanish rules', () => {
  test.use({ tenant: 'DravenaES' })
  for (const [way, end] of [
    ['left alone for ten seconds', (page: Page) => page.clock.runFor(10_000)],
    ['closed', (page: Page) => page.keyboard.press('Escape')],
    ['left for another app', (page: Page) => show(page, 'hidden')],
  ] as const) {
    // One test is made per way of leaving the figures: waiting, closing them, or switching to
    // another app. All three must end in the same single logout.
    test(`the figures of the login session come before the logout, which follows when they are ${way}`, async ({
      page,
      world,
      loggedIn: _,
    }) => {
      const { plays, startup } = world.player
      const startedAt = startup.startCurrentSession!
      // The play begins with the login session, so it belongs to the figures shown before the
      // logout.
      plays.push({ gameName: 'Dragon Lantern', startedAt, endedAt: startedAt + 300 })
      await page.clock.install()
      await page.goto('/')
      await menuButton(page).click()
      await text(page, 'Log out').click()
      await expect(text(page, /You will be logged out in \d+ s/)).toBeVisible()
      for (const figure of ['Dragon Lantern', '€8.00', '€10.00']) await expect(text(sheet(page), figure)).toBeVisible()
      // Checked while the countdown runs: showing the figures must not log out yet.
      expect(getSent(world, 'Logout')).toEqual([])

      await end(page)
      await expect(logInButton(page)).toBeVisible()
      // A list of one also rules out a second logout, for instance from a countdown that goes on
      // after the sheet has been closed.
      expect(getSent(world, 'Logout').map(({ logoutMethod }) => logoutMethod)).toEqual(['UserAction'])
    })
  }

  test('a player who presses a link instead of leaving stays logged in', async ({ page, world, loggedIn: _ }) => {
    await page.clock.install()
    await page.goto('/')
    for (const [path, title] of [
      ['/en/account/responsible-gaming/deposit-limit', 'Deposit limits'],
      ['/en/discover', 'Discover'],
    ] as const) {
      await menuButton(page).click()
      await text(page, 'Log out').click()
      await expect(text(page, /You will be logged out in \d+ s/)).toBeVisible()
      await openPushMessage(page, world, path)
      await expect(text(page, title).first()).toBeVisible()
      await page.goBack()
      // Longer than the ten seconds of the countdown. If following the link had merely hidden it,
      // the player would be logged out now.
      await page.clock.runFor(11_000)
      await expect(menuButton(page)).toBeVisible()
    }
    expect(getSent(world, 'Logout')).toEqual([])
  })
})

test.describe('a player who does nothing', () => {
  const question = (page: Page) => text(page, 'Are you still there?')
  const minutes = (count: number) => count * 60_000

  test('is never disturbed under Belgian rules', async ({ page, loggedIn: _ }) => {
    await page.clock.install()
    await page.goto('/')
    await expect(gameCard(page, 'Dragon Lantern')).toBeVisible()
    // Four times the 15 minutes after which the groups below get the question.
    await page.clock.fastForward(minutes(60))
    await expect(question(page)).toBeHidden()
    await expect(menuButton(page)).toBeVisible()
  })

  test.describe('under Dutch rules', () => {
    test.use({ tenant: 'Riridovaduv' })
    test('is asked to stay, and sees the limits before leaving', async ({ page, loggedIn: _ }) => {
      await page.clock.install()
      await page.goto('/')
      await expect(gameCard(page, 'Dragon Lantern')).toBeVisible()
      // Keys count as well as touches.
      await page.clock.fastForward(minutes(10))
      await page.keyboard.press('Tab')
      // 20 minutes after the start but 10 after the key, so no question may appear. Had the key
      // not counted, the 15 minutes would be over. Five minutes more make 10 + 5 = 15 since the
      // key, and the question comes.
      await page.clock.fastForward(minutes(10))
      await expect(question(page)).toBeHidden()
      await page.clock.fastForward(minutes(5))
      await button(page, 'I am still here').click()
      await expect(question(page)).toBeHidden()

      await page.clock.fastForward(minutes(15))
      await button(page, 'Log out').click()
      await expect(text(page, 'Your limits')).toBeVisible()
      // Leaving passes through the limits, which lead to the logout by themselves within these 11
      // seconds.
      await page.clock.runFor(11_000)
      await expect(logInButton(page)).toBeVisible()
    })
  })

  test.describe('under Spanish rules', () => {
    test.use({ tenant: 'DravenaES' })
    test('is asked to stay, then logged out and told so', async ({ page, world, loggedIn: _ }) => {
      // Makes the overview of the session open at 17 minutes, between the question at 15 and the
      // logout.
      world.settings.regulatorSettings.loginSessionOverviewInterval = minutes(17)
      await page.clock.install()
      await page.goto('/')
      await expect(gameCard(page, 'Dragon Lantern')).toBeVisible()
      await page.clock.fastForward(minutes(15))
      await expect(question(page)).toBeVisible()
      // A sheet that opens by itself doesn't count as activity of the player.
      await page.clock.fastForward(minutes(2))
      await expect(text(page, 'Your play since you logged in')).toBeVisible()
      await expect(button(page, 'Continue playing')).toBeInViewport()
      world.delays.Logout = 3000
      // 15 + 2 + 3 = 20 minutes without a touch. Had the sheet at 17 minutes counted as activity,
      // the player would still be logged in here.
      await page.clock.fastForward(minutes(3))
      await expect(menuButton(page)).toBeHidden()
      await expect(text(page, 'You have been logged out')).toBeVisible()
      // The method tells this logout from one that the player asks for, which is sent as
      // `UserAction`.
      expect(getSent(world, 'Logout')[0]).toMatchObject({ logoutMethod: 'Inactivity' })
    })
  })
})

test.describe('a device without room for another byte', () => {
  test.use({ tenant: 'VelmoraNL' })

  test('starts, shows the limits, opens the sportsbook and logs out', async ({ page, loggedIn: _ }) => {
    await page.addInitScript(() => {
      // Replacing the method on the prototype covers `localStorage` and `sessionStorage` alike.
      // Reading still works, but any write throws, from before the app's first script.
      Storage.prototype.setItem = () => {
        throw new DOMException('The quota has been exceeded.', 'QuotaExceededError')
      }
    })
    await page.goto('/en/sport')
    await passLimits(page)
    await expect(inSportsbook(page).getByRole('button').first()).toBeVisible()
    await menuButton(page).click()
    await text(page, 'Log out').click()
    // The limits come up once more on the way out and have to be passed before the login button is
    // back.
    await passLimits(page)
    await expect(logInButton(page)).toBeVisible()
  })
})
