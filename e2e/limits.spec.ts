import type { Page } from '@playwright/test'
import type { ActiveDepositLimits } from '@/store/operations/deposit-limits'
import { createLimitConfigurations } from '../standin/configuration'
import { changeLimit, createLimitsState } from '../standin/limits'
import { refuse } from '../standin/rest/call'
import {
  button,
  game,
  getQueries,
  getSent,
  heading,
  hold,
  logInButton,
  menuButton,
  openPushMessage,
  passTime,
  sheet,
  tab,
  text,
} from './hands'
import { expect, test } from './test'

test.beforeEach(({ loggedIn }) => loggedIn)

const path = '/en/account/responsible-gaming'

async function askFor(page: Page, field: string, amount: string, save: string) {
  await page.getByLabel(field).fill(amount)
  await button(page, save).click()
}

test('a Dutch player lowers a deposit limit at once, and waits for a higher one', async ({ page, world }) => {
  world.player.limitsState = createLimitsState()
  await page.goto(`${path}/deposit-limit`)
  await askFor(page, 'Change your daily limit', '50', 'Save daily limit')
  await expect(sheet(page)).toContainText('change your deposit limit to €50.00?')
  await button(page, 'Continue').click()
  await expect(text(page, 'Your daily deposit limit has been changed.')).toBeVisible()
  await expect(text(page, '€50.00')).toBeVisible()
  await expect(page.getByLabel('Change your daily limit')).toHaveValue('')

  await askFor(page, 'Change your daily limit', '200', 'Save daily limit')
  await button(page, 'Continue').click()
  await expect(text(page, /^Your new daily deposit limit has been requested/)).toBeVisible()
  await expect(text(page, '€50.00')).toBeVisible()
  await expect(text(page, /^Your daily deposit limit will change to €200.00 on/)).toBeVisible()
  await expect(text(page, '€200.00 (daily limit change)')).toBeVisible()
  expect(getSent(world, 'RequestDepositLimitUpdate')).toEqual([
    { period: 'Daily', updateRequestType: 'Update', value: 50 },
    { period: 'Daily', updateRequestType: 'Update', value: 200 },
  ])
})

test('limits that change on another device are seen before a change is judged by them', async ({ page, world }) => {
  const { player } = world
  await page.clock.install()
  await page.goto(`${path}/deposit-limit`)
  const field = page.getByLabel('Change your weekly limit')
  await field.fill('150')
  player.limits.currentWeeklyDepositLimit!.limitValue = 200
  await passTime(page, world, 60_000)
  await expect(text(page, '€200.00')).toBeVisible()
  await expect(field).toHaveValue('150')

  // By now it would be a raise.
  player.limits.currentWeeklyDepositLimit!.limitValue = 120
  await button(page, 'Save weekly limit').click()
  await expect(text(page, /^Something has changed here/)).toBeVisible()
  await expect(text(page, '€120.00')).toBeVisible()
  await expect(sheet(page)).toHaveCount(0)
  await button(page, 'Save weekly limit').click()
  await expect(sheet(page)).toContainText('change your deposit limit to €150.00?')

  // Who regrets a removal can keep the limit.
  await page.goto(`${path}/balance-limit`)
  await page.getByLabel('Change your balance limit').fill('1000')
  await expect(text(page, 'This is already your active limit. Enter another amount.')).toBeVisible()
  changeLimit(player, 'BalanceLimit', { updateRequestType: 'Cancel' })
  await button(page, 'Set balance limit').click()
  await button(page, 'Continue').click()
  await expect(text(page, 'Your limit has been set.')).toBeVisible()
})

test('what stands below the limits stays in its place when they arrive', async ({ page, world }) => {
  world.player.limits.currentBalanceLimit = undefined
  for (const [name, operation] of [
    ['deposit-limit', 'GetActiveDepositLimits'],
    ['balance-limit', 'GetActiveBalanceLimitV2'],
  ] as const) {
    const answer = hold(world, operation)
    await page.goto(`${path}/${name}`)
    const requests = heading(page, /requests$|^All requested/)
    const place = await requests.boundingBox()
    answer()
    await expect(page.getByLabel(/^Change your/).first()).toBeVisible()
    expect(await requests.boundingBox()).toEqual(place)
  }
})

test('an excluded player reads until when, and is offered no break', async ({ page, world }) => {
  const status = { isAllowedToPlay: false, reasonsNotAllowedToPlay: ['SelfExcluded' as const] }
  const selfExclusionExpiryDate = '2031-06-30T10:00:00Z'
  Object.assign(world.player.startup, { allowedGames: status, allowedSports: status, selfExclusionExpiryDate })
  await page.goto(`${path}/playing-break`)
  await expect(text(page, /^You cannot play until 30\/06\/2031/)).toBeVisible()
  await expect(button(page, 'Confirm playing break')).toHaveCount(0)
})

test('a deposit limit that is removed is named in the question, and not announced as a new one', async ({ page }) => {
  await page.goto(`${path}/deposit-limit`)
  await button(page, 'Remove').first().click()
  await expect(sheet(page)).toContainText('Daily deposit limit')
  await button(page, 'Continue').click()
  await expect(text(page, /^Your daily deposit limit will be removed on/).first()).toBeVisible()
  await expect(page.getByText(/^Your new limit is active from/)).toHaveCount(0)
})

test('who regrets removing or raising a limit keeps it by asking for it again', async ({ page }) => {
  await page.goto(`${path}/deposit-limit`)
  await button(page, 'Remove').first().click()
  await button(page, 'Continue').click()
  const removal = text(page, /^Your daily deposit limit will be removed on/)
  await expect(removal.first()).toBeVisible()
  await askFor(page, 'Change your daily limit', '100', 'Save daily limit')
  await button(page, 'Continue').click()
  await expect(text(page, 'Your daily deposit limit has been changed.')).toBeVisible()
  await expect(removal).toHaveCount(0)

  await page.goto(`${path}/balance-limit`)
  await askFor(page, 'Change your balance limit', '1000', 'Set balance limit')
  await expect(text(page, 'This is already your active limit. Enter another amount.')).toBeVisible()
  for (const [limit, outcome] of [
    ['2000', /^Your balance limit will change to €2,000.00 on/],
    ['1000', 'Your limit has been set.'],
  ] as const) {
    await askFor(page, 'Change your balance limit', limit, 'Set balance limit')
    await button(page, 'Continue').click()
    await expect(text(page, outcome)).toBeVisible()
  }
})

test('after a declined raise a limit can still be lowered, and says from when it can go up', async ({
  page,
  world,
}) => {
  const { GetActiveDepositLimits } = world.rest
  world.rest.GetActiveDepositLimits = async call => {
    const limits = (await GetActiveDepositLimits!(call)) as ActiveDepositLimits
    const notAllowedUntil = Math.floor(Date.now() / 1000) + 86_400
    const canUpdateToSpecialLimit = {
      allowed: false,
      reason: 'AwaitingDeclineCooldownPeriod',
      notAllowedUntil,
    } as const
    return { ...limits, daily: { ...limits.daily, canUpdateToSpecialLimit } }
  }
  await page.goto(`${path}/deposit-limit`)
  const note = text(page, /You cannot request a higher limit for this period until \d/)
  await expect(note).toHaveCount(1)
  await askFor(page, 'Change your daily limit', '101', 'Save daily limit')
  await expect(note).toHaveCount(2)
  await expect(sheet(page)).toHaveCount(0)
  await askFor(page, 'Change your daily limit', '40', 'Save daily limit')
  await button(page, 'Continue').click()
  await expect(text(page, 'Your daily deposit limit has been changed.')).toBeVisible()
})

test('an open screen of limits follows their dates, and the time that passes', async ({ page, world }) => {
  const { player } = world
  await page.clock.install()
  changeLimit(player, 'DepositLimit', { period: 'Daily', updateRequestType: 'Update', value: 270 })
  const change = player.limitsState.changes[0]!
  change.startsAt = Math.floor(Date.now() / 1000) + 60
  await page.goto(`${path}/deposit-limit`)
  const note = text(page, /^Your daily deposit limit will change to €270.00 on/)
  await expect(note).toBeVisible()
  change.state = 'Approved'
  player.limits.currentDailyDepositLimit!.limitValue = 270
  await passTime(page, world, 65_000)
  await expect(note).toHaveCount(0)
  await expect(text(page, '€270.00')).toBeVisible()

  player.limits.currentDailyLoginSessionLimit = { limitValue: 7200, currentValue: 7100 }
  await page.goto(`${path}/time-limit`)
  await expect(text(page, /^1 minute left/)).toBeVisible()
  await passTime(page, world, 60_000)
  await passTime(page, world, 60_000)
  await expect(text(page, /^You have reached one of your limits/)).toBeVisible()
  await expect(text(page, /^1 minute left/)).toHaveCount(0)
  await button(page, 'View my limits').click()
  await expect(sheet(page)).toContainText('/ €270.00')
  await passTime(page, world, 15_000)
  await button(sheet(page), 'Close').click()
  await expect(sheet(page)).toHaveCount(0)
})

test.describe('under Belgian rules', () => {
  test.use({ tenant: 'VelmoraBE' })
  test.beforeEach(({ world }) => {
    const configurations = createLimitConfigurations('BGC')
    Object.assign(configurations.depositLimitConfigurations!, { defaultWeekly: 200, cooldownPeriod: 3 })
    world.rest.GetLimitConfigurations = () => configurations
  })

  test('a limit above the usual one is announced as a matter of the authorities, and waits for the bank', async ({
    page,
  }) => {
    await page.goto(`${path}/deposit-limit`)
    await askFor(page, 'Change your weekly limit', '150', 'Save weekly limit')
    await expect(sheet(page)).not.toContainText('Please note')
    await button(page, 'Continue').click()
    await expect(text(page, 'Your weekly deposit limit has been changed.')).toBeVisible()

    await button(page, 'Remove').last().click()
    await expect(sheet(page)).toContainText('will be removed once the Belgian Gaming Commission approves it')
    await button(page, 'Cancel').click()
    await askFor(page, 'Change your weekly limit', '500', 'Save weekly limit')
    await expect(sheet(page)).toContainText('once the Belgian Gaming Commission approves it. This takes about 3 days.')
    await button(page, 'Continue').click()
    await expect(heading(page, 'Check by the National Bank of Belgium')).toBeVisible()
    await expect(text(page, '€150.00')).toBeVisible()
  })
})

test('a refusal within a good answer is told as one, and a lost connection as another', async ({ page, world }) => {
  await page.goto(`${path}/deposit-limit`)
  await askFor(page, 'Change your daily limit', '100', 'Save daily limit')
  await button(page, 'Continue').click()
  await expect(text(page, 'This limit is the same as your active limit or your latest request.')).toBeVisible()

  world.once.RequestDepositLimitUpdate = refuse(502)
  await askFor(page, 'Change your daily limit', '60', 'Save daily limit')
  await button(page, 'Continue').click()
  await expect(text(page, /^We don't know yet whether this went through/)).toBeVisible()
  await expect(sheet(page)).toBeHidden()
  await expect(page.getByLabel('Change your daily limit')).toHaveValue('60')
})

test.describe('under Spanish rules', () => {
  test.use({ tenant: 'DravenaES' })

  test('several limits change together, and each outcome has its next step', async ({ page, world }) => {
    await page.goto(`${path}/deposit-limit`)
    await button(page, 'Change limits').click()
    await button(page, 'Set new limits').click()
    await expect(text(page, 'Enter at least one new limit.')).toBeVisible()
    await page.getByLabel('Change your daily limit').fill('600')
    await expect(text(page, 'This is already your active limit. Enter another amount.')).toBeVisible()
    await page.getByLabel('Change your daily limit').fill('300')
    await page.getByLabel('Change your weekly limit').fill('1.000')
    await button(page, 'Set new limits').click()
    await expect(text(page, /^Enter a valid amount/)).toBeVisible()
    await expect(sheet(page)).toHaveCount(0)
    await page.getByLabel('Change your weekly limit').fill('')
    await page.getByLabel('Change your monthly limit').fill('4000')
    await button(page, 'Set new limits').click()
    await expect(sheet(page)).toContainText('Daily: €300.00')
    await button(page, 'Continue').click()

    await expect(sheet(page)).toContainText('Your daily limit is active now')
    await expect(sheet(page)).toContainText('Your monthly limit requires a responsible gaming test')
    expect(getSent(world, 'RequestDepositLimitUpdates')).toEqual([
      [
        { period: 'Daily', updateRequestType: 'Update', value: 300 },
        { period: 'Monthly', updateRequestType: 'Update', value: 4000 },
      ],
    ])
    await page.getByTestId('sheet-backdrop').click({ position: { x: 5, y: 5 } })
    await expect(text(page, '€300.00')).toBeVisible()
    await expect(button(page, 'Start the test')).toBeVisible()
  })
})

for (const [name, operation] of [
  ['deposit-limit', 'GetActiveDepositLimits'],
  ['balance-limit', 'GetActiveBalanceLimitV2'],
  ['time-limit', 'GetActiveLoginSessionLimits'],
  ['net-deposit-limit', 'GetActiveNetDepositLimits'],
] as const) {
  test(`${name}: what could not be read is never shown as not set`, async ({ page, world }) => {
    const answer = world.rest[operation]
    world.rest[operation] = refuse(400)
    await page.goto(`${path}/${name}`)
    await expect(button(page, 'Reload')).toBeVisible()
    await expect(page.getByText(/not set|no active limit/i)).toHaveCount(0)

    Object.assign(world.rest, { [operation]: answer })
    await button(page, 'Reload').click()
    await expect(
      page
        .getByRole('progressbar')
        .or(text(page, /no active limit/))
        .first(),
    ).toBeVisible()
  })
}

for (const [limit, field, save, operation] of [
  ['balance-limit', 'Change your balance limit', 'Set balance limit', 'RequestBalanceLimitUpdate'],
  ['deposit-limit', 'Change your daily limit', 'Save daily limit', 'RequestDepositLimitUpdate'],
] as const) {
  test(`once it is answered, the question about a ${limit} can neither be cancelled nor left`, async ({
    page,
    world,
  }) => {
    await page.goto(`${path}/${limit}`)
    await askFor(page, field, '200', save)
    const answer = hold(world, operation)
    await button(page, 'Continue').click()
    await answer.arrived
    await expect(button(page, 'Cancel')).toBeDisabled()
    await page.keyboard.press('Escape')
    await page.goBack()
    await expect(button(page, 'Cancel')).toBeVisible()
    answer()
    await expect(sheet(page)).toHaveCount(0)
  })
}

test('a balance limit is refused at 0 and below the balance, and joins the requests, which follow page by page', async ({
  page,
  world,
}) => {
  const { limitsState } = world.player
  const [request] = createLimitsState({ currentBalanceLimit: { limitValue: 1000 } }).changes
  limitsState.changes = Array.from({ length: 250 }, (_, index) => ({ ...request!, id: index, value: 1000 + index }))
  await page.goto(`${path}/balance-limit`)
  await askFor(page, 'Change your balance limit', '0', 'Set balance limit')
  await expect(text(page, 'Enter a valid balance limit.')).toBeVisible()
  await askFor(page, 'Change your balance limit', '40', 'Set balance limit')
  await button(page, 'Continue').click()
  await expect(text(page, 'This balance limit is lower than your current balance.')).toBeVisible()
  await askFor(page, 'Change your balance limit', '900', 'Set balance limit')
  await button(page, 'Continue').click()
  await expect(text(page, 'Your limit has been set.')).toBeVisible()
  await expect(text(page, '€900.00')).toHaveCount(2)
  await askFor(page, 'Change your balance limit', '950', 'Set balance limit')
  await button(page, 'Continue').click()
  await expect(text(page, /^Your balance limit will change to €950.00 on/)).toBeVisible()

  await expect(async () => {
    await page.mouse.wheel(0, 5000)
    await expect(text(page, /€1,249.00/)).toBeVisible({ timeout: 200 })
  }).toPass()
})

test('a time limit is confirmed as it is sent', async ({ page, world }) => {
  await page.goto(`${path}/time-limit`)
  await askFor(page, 'Change your daily time limit', '1,5', 'Save daily limit')
  await expect(sheet(page)).toContainText('change your daily time limit to 1 hour 30 minutes?')
  await button(page, 'Continue').click()
  await expect(text(page, 'Your limit has been set.')).toBeVisible()
  await expect(text(page, '1 hour 30 minutes')).toBeVisible()
  expect(getSent(world, 'RequestLoginSessionLimitUpdate')).toEqual([
    { updateRequestType: 'Update', period: 'Daily', value: 5400 },
  ])
})

test('nobody plays before the limits have been seen: the seconds wait for them, and who leaves the sheet leaves the game', async ({
  page,
  world,
}) => {
  const { GetUserLimitOverview } = world.rest
  const title = text(page, 'Your limits')
  const understand = button(page, /^I understand/)
  world.rest.GetUserLimitOverview = refuse(400)
  await page.clock.install()
  await page.goto('/en/game/northlight/dragon-lantern')
  await expect(button(page, 'Reload')).toBeVisible()
  await page.clock.runFor(15_000)
  await expect(understand).toBeDisabled()
  await expect(game(page)).toBeAttached()
  await page.keyboard.press('Escape')
  await expect(game(page)).toHaveCount(0)

  // Back in the lobby, the limits that are shown after the login wait for their figures too, but lock nobody out.
  await page.clock.runFor(1000)
  await button(page, 'Go back').click()
  await page.clock.runFor(5000)
  await expect(title).toHaveCount(0)
  await menuButton(page).click()
  await expect(text(page, 'Total balance')).toBeInViewport()
  await page.clock.runFor(60_000)
  world.rest.GetUserLimitOverview = GetUserLimitOverview
  await button(page, 'Reload').click()
  await expect(understand).toBeEnabled()
  await page.clock.runFor(11_000)
  await expect(title).toHaveCount(0)
  await page.clock.runFor(5000)
  await expect(title).toHaveCount(0)

  world.rest.GetUserLimitOverview = refuse(400)
  await menuButton(page).click()
  await button(page, 'Log out').click()
  await expect(button(page, 'Reload')).toBeVisible()
  await understand.click()
  await expect(logInButton(page)).toBeVisible()
})

test('who leaves the limits unread leaves the sportsbook and live tables too, whatever led there', async ({
  page,
  world,
}) => {
  world.rest.GetUserLimitOverview = refuse(400)
  await page.goto('/en/sport')
  for (const open of [
    () => tab(page, 'Sport').click(),
    () => openPushMessage(page, world, '/en/royal-tables'),
    () => openPushMessage(page, world, '/en/sport'),
  ]) {
    await button(sheet(page), 'Go back').click()
    await expect(button(page, 'Search games')).toBeVisible()
    await open()
  }
  await expect(button(page, 'Go back')).toBeVisible()
})

test('limits that are long in coming hold nobody', async ({ page, world }) => {
  hold(world, 'GetUserLimitOverview')
  await page.goto('/en')
  await button(page, 'Go back').click()
  await expect(sheet(page)).toHaveCount(0)
})

test('a Dutch player whose age can’t be read counts as a young adult', async ({ page, world }) => {
  world.rest.GetUserProfile = refuse(400)
  await page.goto('/en/money/deposits')
  await expect(text(page, 'Total stake since you logged in')).toBeVisible()
  await expect.poll(() => getQueries(world, 'GetLimitConfigurations')).toContainEqual({ age: '23' })
})
