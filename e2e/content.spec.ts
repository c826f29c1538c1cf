/*
 * Drives the site in a real browser and checks how a visitor moves through it: tabs, menus,
 * articles and halls, and what the back button does after each. The tests reach the page through
 * the shared finders and steer the answers behind it through `world`, which they change before the
 * visit or between two steps that must differ. Most of the order matters for that reason: a change
 * in `world` shows only once the page asks again. Where a test takes `loggedIn: _`, it wants the
 * fixture's effect and not its value.
 */
import {
  button,
  gameCard,
  getSent,
  heading,
  link,
  logIn,
  logInButton,
  loginPage,
  menuButton,
  passLimits,
  sheet,
  tab,
  text,
} from './hands'
import { expect, test } from './test'

// Holds for the whole file, except in the groups below that set a tenant of their own.
test.use({ tenant: 'VelmoraBE' })

test('after a login the header shows the money, and the logo leads home from any depth', async ({ page }) => {
  await page.goto('/')
  await expect(tab(page, 'Casino')).toHaveAttribute('aria-selected', 'true')
  await logIn(page, 'Lotte')
  await button(page, /€145.50/).click()
  // The tabs are gone while the screen behind the balance is open. Waiting for that makes sure the
  // step back leaves this screen and not the one before it.
  await expect(tab(page, 'Casino')).toBeHidden()
  await page.goBack()

  await tab(page, 'Halls').click()
  await link(page, /Grand Casino/).click()
  await expect(heading(page, 'Opening hours')).toBeVisible()
  await tab(page, 'Casino').click()
  await button(page, /^View all/)
    .first()
    .click()
  await page.goBack()
  await link(page, 'Velmora').click()
  await expect(gameCard(page, 'Dragon Lantern')).toBeVisible()
  await tab(page, 'Halls').click()
  await expect(link(page, /Sport Corner/)).toBeVisible()
})

test('one step leads back although the login page has closed before it had loaded', async ({ page }) => {
  await page.addInitScript(() => {
    // A load event does not bubble, but it does pass the document on its way down to an element.
    // Stopping it there keeps the app from hearing that an embedded frame has loaded. The window's
    // own load event does not take this path, so `goto` still finishes. Init scripts run in frames
    // as well, hence the test for the top window.
    if (self === top) document.addEventListener('load', event => event.stopImmediatePropagation(), true)
  })
  await page.goto('/')
  await logIn(page, 'Lotte')
  await button(page, /€145.50/).click()
  await expect(tab(page, 'Casino')).toBeHidden()
  await page.goBack()
  await expect(tab(page, 'Casino')).toBeVisible()
})

test('screens from the menu never pile up, and a theme shows at once', async ({ page, world, loggedIn: _ }) => {
  const countReads = () => getSent(world, 'GetPromotionCounts').length
  await page.goto('/')
  await menuButton(page).click()
  const title = text(page, 'Total balance')
  // The colour has to be read before the theme changes, because the check below only asks that it
  // is no longer the same.
  const { color } = await title.evaluate(element => ({ color: getComputedStyle(element).color }))
  await page.getByRole('radio', { name: 'Dark' }).click()
  await expect(title).not.toHaveCSS('color', color)

  await button(page, 'Settings').click()
  await expect(tab(page, 'Casino')).toBeHidden()
  // Counted after the first opening of the menu, so a higher number can only come from reads made
  // since then. A plain check that some read was sent would pass on the first opening alone.
  const before = countReads()
  await menuButton(page).click()
  await expect.poll(countReads).toBeGreaterThan(before)
  await button(page, 'History').click()
  await expect(title).toBeHidden()
  // The way here was menu, Settings, menu, History. A single step back must reach the tabs, so
  // each of these screens has to take the place of the one before it in the browser's history.
  await page.goBack()
  await expect(tab(page, 'Casino')).toBeVisible()
})

test("the player's menu holds the keyboard until it closes", async ({ page, loggedIn: _ }) => {
  await page.goto('/')
  await menuButton(page).press('Enter')
  await expect(text(page, 'Total balance')).toBeVisible()
  // True when the focus sits inside a part of the page that is marked inert, which is how the
  // content beneath the open menu is told apart. With nothing focused the active element is the
  // body, and the answer depends on whether that lies in an inert part.
  const isBelow = () => page.evaluate(() => !!document.activeElement?.closest('[inert]'))
  for (let stop = 0; stop < 30; stop++) {
    await page.keyboard.press('Tab')
    expect(await isBelow()).toBe(false)
  }
  await page.keyboard.press('Escape')
  await expect(text(page, 'Total balance')).toBeHidden()
  // Closing has to hand the focus back to the button that opened the menu, or a keyboard user
  // would lose their place.
  await expect(menuButton(page)).toBeFocused()
})

test.describe('the side menu', () => {
  test.use({ tenant: 'VelmoraNL' })

  test('marks the open page, follows its links and asks visitors to log in', async ({ page }) => {
    await page.goto('/')
    // Pressed twice on purpose: the second press must neither close the menu nor add a second step
    // to the history. The steps back at the end of the test would reveal the latter.
    const open = () => tab(page, 'Site menu').dblclick()
    await open()
    await expect(button(sheet(page), 'Casino')).toHaveAttribute('aria-current', 'page')
    await button(page, 'Rewards').click()
    // Opening one group folds the other, so the entry must be out of sight before Games brings it
    // back.
    await expect(button(page, 'Live casino')).toBeHidden()
    await button(page, 'Games').click()
    await button(page, 'Live casino').dblclick()
    await expect(sheet(page)).toHaveCount(0)
    await expect(heading(page, 'Live casino')).toBeVisible()

    await button(page, 'Go back').click()
    await open()
    await button(page, 'Deposit').click()
    await expect(loginPage(page)).toBeVisible()
    // Two layers are open now, the menu and the login page over it. Each step back may take away
    // just one: first the login page, then the menu, and only then are the tabs free.
    await page.goBack()
    await expect(loginPage(page)).toHaveCount(0)
    await page.goBack()
    await expect(sheet(page)).toHaveCount(0)
    await expect(tab(page, 'Casino')).toBeVisible()
  })
})

test.describe('a page that leads to another', () => {
  test.use({ tenant: 'VelmoraNL' })

  test('is there again after one step back, however often the link was pressed', async ({
    page,
    world,
    loggedIn: _,
  }) => {
    // Declined before the first visit, so the page is built for a player who has accepted none of
    // them. The last check relies on its 'Jackpots locked' heading.
    for (const preference of world.player.preferences.promotionPreferences) preference.accepted = false
    await page.goto('/en/discover')
    await passLimits(page)
    await link(page, 'Terms and conditions').first().dblclick()
    await expect(heading(page, 'About jackpots').last()).toBeVisible()
    // This link is part of an embedded document, which page-wide finders do not enter. The last
    // frame is taken because an earlier page may still have one in the document.
    await page.frameLocator('iframe').last().getByRole('link', { name: 'Play responsibly' }).dblclick()
    await expect(heading(page, 'Responsible gaming')).toBeVisible()
    await page.goBack()
    await expect(heading(page, 'About jackpots').last()).toBeVisible()
    await page.goBack()
    await expect(heading(page, 'Jackpots locked')).toBeVisible()
  })
})

test('a link finds the games of a studio with a hyphen in its name', async ({ page }) => {
  await page.goto('/en/s?studios=blue-kiln')
  // The first digit must not be zero: "All results (12)" passes, "All results (0)" does not.
  await expect(text(page, /All results \([1-9]/)).toBeVisible()
})

test('help is found by its words, and one step leads back from related articles', async ({ page }) => {
  await page.goto('/en/help')
  const search = page.getByRole('textbox')
  await search.fill('qwxz')
  await expect(text(page, 'No results for "qwxz"')).toBeVisible()
  await search.fill('bonus')
  await link(page, 'How do I play a bonus through?').click()
  await link(page, 'Where do I find my bonus?').click()
  // Waits until the second article has replaced the first. Going back earlier could leave the
  // wrong page.
  await expect(heading(page, 'How do I play a bonus through?')).toBeHidden()
  await page.goBack()
  // Two articles were opened, yet one step returns to the search, and the word typed there must
  // have survived.
  await expect(search).toHaveValue('bonus')

  await link(page, 'Payments').click()
  await page.getByRole('spinbutton', { name: 'Category' }).click()
  await text(sheet(page), 'Playing safely').click()
  await expect(sheet(page)).toHaveCount(0)
  await expect(heading(page, 'Playing safely').last()).toBeVisible()
  await page.goBack()
  await expect(search).toBeVisible()
})

test('one step leads back from a post, however many were read', async ({ page }) => {
  await page.goto('/en/blogs')
  for (const title of ['The bird that took two years', 'How to draw a storm', 'A night at table four']) {
    await link(page, new RegExp(title)).click()
    await expect(heading(page, title).last()).toBeVisible()
  }
  await page.goBack()
  await expect(link(page, /How to draw a storm/)).toBeVisible()
  // The link checked above is no proof by itself, since the loop found the same link on the first
  // post. Only the absence of 'Read also' shows that this is the list and not a post.
  await expect(heading(page, 'Read also')).toBeHidden()

  await page.goto('/en/blogs/elsewhere-velmorabe_post_elsewhere')
  await expect(page.getByRole('alert')).toBeVisible()
})

test('a hall tells the way; a site without halls says so', async ({ page, world }) => {
  await page.goto('/en/locations')
  await link(page, /Grand Casino/).click()
  // The wait begins before the press and is awaited after it; begun later, it could miss a window
  // that opens at once.
  const map = page.waitForEvent('popup')
  await button(page, 'Get directions').click()
  expect((await map).url()).toContain('maps')

  world.content.halls = []
  await page.goto('/en/locations')
  await expect(text(page, 'No locations found')).toBeVisible()
})

test.describe('when the CMS fails', () => {
  test('the app offers another try, also when no answer ever comes', async ({ page, world }) => {
    world.cms.trouble = 'errors'
    // The clock must be replaced before the page loads, so that the timers the app sets are under
    // the test's control.
    await page.clock.install()
    await page.goto('/')
    await expect(button(page, 'Reload')).toBeVisible()

    world.cms.trouble = undefined
    world.cms.delay = Infinity
    await button(page, 'Reload').click()
    // The old button has to go first. Otherwise the press further down could hit the one left from
    // the first failure, and the silent attempt would prove nothing.
    await expect(button(page, 'Reload')).toBeHidden()
    // No answer will come with an endless delay, so only a time limit in the app can bring the
    // button back. It must run out within these 16 simulated seconds.
    await page.clock.runFor(16_000)
    world.cms.delay = 0
    await button(page, 'Reload').click()
    await expect(tab(page, 'Casino')).toBeVisible()
  })

  test('a page with links that lead nowhere shows the rest, and a later start the stored copy', async ({
    page,
    world,
  }) => {
    world.cms.trouble = 'unresolvedLinks'
    await page.goto('/')
    await expect(gameCard(page, 'Dragon Lantern')).toBeVisible()
    // The copy on the device is written about once a second.
    await expect.poll(() => page.evaluate(() => JSON.stringify(localStorage).includes('slidersCollection'))).toBe(true)

    // From here on the CMS gives nothing, so the game card after the reload has to come from the
    // copy whose writing was awaited above.
    world.cms.trouble = 'down'
    await page.reload()
    await expect(gameCard(page, 'Dragon Lantern')).toBeVisible()
    await expect(page.getByRole('alert')).toHaveCount(0)

    // The halls had not been opened in this test before the CMS went down, and here the failure
    // does show, with a way to try again.
    await tab(page, 'Halls').click()
    await expect(page.getByRole('alert')).toBeVisible()
    world.cms.trouble = undefined
    await button(page, 'Reload').click()
    await expect(link(page, /Grand Casino/)).toBeVisible()
  })
})

test.describe('diagnostics', () => {
  test.beforeEach(({ world }) => {
    // Both tests run with the same build mode, so the difference in what they see comes from who
    // is logged in.
    world.buildSettings.BUILD_MODE = 'release'
  })

  test('are hidden from players', async ({ page, loggedIn: _ }) => {
    await page.goto('/')
    await menuButton(page).click()
    // Waits for the menu's own content first; a count of zero would also be true of a menu that
    // has not opened yet.
    await expect(button(page, 'Log out')).toBeVisible()
    await expect(button(page, 'Debug')).toHaveCount(0)
  })

  test('let a test user reset the app, which also forgets the login', async ({ page }) => {
    await page.goto('/')
    await logIn(page, 'Toni')
    await menuButton(page).click()
    await button(page, 'Debug').click()
    await button(page, /Reset app/).click()
    await expect(text(page, 'The app has been reset')).toBeVisible()
    // A fresh start would restore a login that was still stored, so the login button shows that
    // none is left.
    await page.reload()
    await expect(logInButton(page)).toBeVisible()
  })
})
