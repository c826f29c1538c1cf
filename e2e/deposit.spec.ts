/*
 * Plays deposits through from the choice of a method to the payment page and back, and checks what
 * the player is told and what was sent. `world` is the shared state: tests set limits, bonuses and
 * payments there, and read the outcome from the player's deposits, where the newest comes first.
 * Answers can be held back with `hold` and let go by calling what it returns, which puts an exact
 * moment between request and answer. A hold or a one-time answer must be in place before the step
 * that sends the request.
 */
import type { Page } from '@playwright/test'
import { createNotification } from '../standin/notifications'
import { Refusal, refuse } from '../standin/rest/call'
import { button, getSent, heading, hold, logInAs, sheet, tab, text, toast } from './hands'
import { expect, test } from './test'

const amountField = (page: Page) => page.getByRole('textbox', { name: 'Deposit amount' })
const payment = (page: Page) => page.frameLocator('[data-testid="payment"]')
/**
 * The exact name matters, because names match by part otherwise: 'Pay' would also find 'Pay, and
 * only say that it went well'. The button is looked up inside the payment frame, so the app's own
 * buttons are never meant here.
 */
const pay = (page: Page, ending: string) => payment(page).getByRole('button', { name: ending, exact: true }).click()

/** Chooses an amount and sends it off. */
async function deposit(page: Page, amount: string) {
  await button(page, amount).click()
  await button(page, 'Deposit').click()
}

test.use({ tenant: 'VelmoraBE' })

test('a deposit by card is made once and raises the balance', async ({ page, world, loggedIn: _ }) => {
  await page.goto('/')
  await text(page, '€145.50').click()
  await button(page, 'Credit card').click()
  await button(page, '€50').click()
  // The second press must not start a second deposit. The list at the end of the test shows
  // whether it did.
  await button(page, 'Deposit').dblclick()
  await expect(payment(page).getByRole('heading')).toHaveText('Pay € 50')
  await pay(page, 'Pay')

  await expect(text(page, 'Deposit pending')).toBeVisible()
  // While the outcome is open the player is given no button to close the screen.
  await expect(button(page, 'Close')).toHaveCount(0)
  await expect(text(page, 'Deposit successful')).toBeVisible()
  // The second half was not meant for the game beneath.
  await button(page, 'Continue playing').dblclick()
  // The old balance of €145.50 plus the €50 just paid.
  await text(page, '€195.50').click()
  await expect(button(page, 'Edit the deposit amount')).toHaveText('€50.00')
  // The newest comes first: 50 was made here, 20 was there from the start. A deposit made twice
  // would give 50, 50, 20.
  expect(world.player.payments.deposits.map(({ request }) => request.amount)).toEqual([50, 20])
})

test('an address that anybody can write confirms no deposit', async ({ page, loggedIn: _ }) => {
  // No payment was started in this test, so the claim in the address has nothing behind it and the
  // screen must stay undecided.
  await page.goto('/en/transactions/deposits?depositSuccess=true')
  await expect(text(page, /^We don't know yet whether this went through/)).toBeVisible()
  await button(page, 'Close').click()

  await page.goto('/en/money/deposits/card')
  await deposit(page, '€20')
  await expect(payment(page).getByRole('heading')).toHaveText('Pay € 20')
  // Now a payment of €20 does exist but is still unpaid. The address claims success all the same,
  // and the screen has to go by the payment and call it pending.
  await page.goto('/en/transactions/deposits?depositId=&depositSuccess=true')
  await expect(text(page, 'Deposit pending')).toBeVisible()
})

test('the player learns what became of a payment, however its page ended', async ({ page, world, loggedIn: _ }) => {
  await page.goto('/en/money/deposits/card')
  await deposit(page, '€20')
  await pay(page, 'Refuse')
  await button(page, 'Try again').click()
  // A new try starts from the same amount, so the player need not type it again.
  await expect(amountField(page)).toHaveValue('20')
  await button(page, 'Deposit').click()
  await pay(page, 'Refuse')
  await expect(text(page, 'Deposit failed')).toBeVisible()
  await button(page, 'Close').click()
  // Neither refused payment has touched the balance.
  await text(page, '€145.50').click()

  // Closed before anything was paid: the form is as it was.
  await button(page, 'Credit card').click()
  await deposit(page, '€20')
  await expect(payment(page).getByRole('heading')).toHaveText('Pay € 20')
  await button(page, 'Close').click()
  await expect(amountField(page)).toHaveValue('20')

  // Paid, but the page never said so.
  await button(page, 'Deposit').click()
  await expect(payment(page).getByRole('heading')).toHaveText('Pay € 20')
  // Marks the payment as done behind the page's back. Closing the payment page therefore cannot
  // simply count as giving up: the app has to find out the status to show success.
  world.player.payments.deposits[0]!.status = 'Done'
  await button(page, 'Close').click()
  await expect(text(page, 'Deposit successful')).toBeVisible()
})

test('a start tells once of a deposit that was paid while the app was closed, and never of one left unpaid', async ({
  page,
  world,
  loggedIn: _,
}) => {
  // Nine starts, one after the other.
  test.slow()
  const { payments } = world.player
  payments.credentials = [{ iban: 'BE71096123456769', verificationStatus: 'Verified' }]
  await page.goto('/en/money/deposits/one-click')
  await button(page, '€20').click()
  // Held so that the app is left between sending the deposit and hearing of it. Waiting for
  // `arrived` ensures that the request is out before the page goes away; the answer is let go only
  // when the page that sent it is gone.
  const answer = hold(world, 'StartMoneyDeposit')
  await button(page, 'One-click deposit').click()
  await answer.arrived
  await page.goto('/')
  answer()
  await expect(text(page, 'Deposit successful')).toBeVisible()
  await button(page, 'Continue playing').click()

  // The page came back without the deposit's id, and told by itself how it ended.
  await page.goto('/en/money/deposits/card')
  await deposit(page, '€50')
  await text(payment(page), 'Other endings').click()
  // The payment is made, but the way back carries no more than the claim of success. The status is
  // then polled, as the record may be marked done a little after the screen says so.
  await pay(page, 'Pay, and only say that it went well')
  await expect(text(page, 'Deposit successful')).toBeVisible()
  await expect.poll(() => payments.deposits[0]?.status).toBe('Done')
  // This ending has already been told, so the next start must not ask for its status again. The
  // count is compared only after the balance shows, when the app is up.
  const asked = getSent(world, 'GetDepositStatusV2').length
  await page.goto('/')
  // €145.50 with the €20 and the €50 paid so far makes €215.50.
  await expect(text(page, '€215.50')).toBeVisible()
  expect(getSent(world, 'GetDepositStatusV2')).toHaveLength(asked)

  // Android has ended the app meanwhile, and such an address starts it anew. What it says may be wrong.
  await page.goto('/en/money/deposits/card')
  await deposit(page, '€20')
  await expect(payment(page).getByRole('heading')).toHaveText('Pay € 20')
  // Only the status is set here, no money is moved, which is why the balance below is still
  // €215.50. The address then says the opposite of the record, and the record must win.
  payments.deposits[0]!.status = 'Done'
  await page.goto('/en/transactions/deposits?depositSuccess=false')
  await expect(text(page, 'Deposit successful')).toBeVisible()
  await page.goto('/')
  await expect(text(page, '€215.50')).toBeVisible()
  // The ending was told on the start before this one, and a second telling would be one too many.
  await expect(text(page, 'Deposit successful')).toHaveCount(0)

  await page.goto('/en/money/deposits/card')
  await deposit(page, '€20')
  await expect(payment(page).getByRole('heading')).toHaveText('Pay € 20')
  await button(page, 'Close').click()
  await expect(amountField(page)).toHaveValue('20')
  payments.deposits[0]!.status = 'Cancelled'
  // Listening starts before the visit so the answer cannot be missed. Without waiting for it, the
  // final check could pass merely because the app had not yet learned of the cancelled payment.
  const isAsked = page.waitForResponse(/deposits\/[^/]+\/status/)
  await page.goto('/')
  await isAsked
  await expect(text(page, '€215.50')).toBeVisible()
  await expect(text(page, /^Deposit (successful|failed)/)).toHaveCount(0)
})

test('limits and refusals are named before the payment page', async ({ page, world, loggedIn: _ }) => {
  // Of the 200 allowed in a week 170 are used, which leaves 30. The €50 below is therefore too
  // much and the message names €30.00.
  world.player.limits.currentWeeklyDepositLimit = { limitValue: 200, currentValue: 170 }
  await page.goto('/en/money/deposits')
  await button(page, 'Paysafecard').click()
  await expect(toast(page)).toHaveText(/your current balance comes from credit card/)
  await button(page, 'Credit card').click()
  await deposit(page, '€50')
  await expect(text(page, /at most €30.00 because of your weekly deposit limit/)).toBeVisible()

  // An amount of €20 fits within the 30 that are left, so the form lets it through and the refusal
  // has to come from the answer. It applies to one request only.
  world.once.StartMoneyDeposit = () => new Refusal(400, { errorReason: 'WeeklyLimitExceeded' })
  await deposit(page, '€20')
  await expect(text(page, /exceeds your weekly limit/)).toBeVisible()
  // With 200 of 200 used nothing is left, and the page must say so on its own before an amount is
  // chosen.
  world.player.limits.currentWeeklyDepositLimit.currentValue = 200
  await page.reload()
  await expect(text(page, /^You have reached your deposit limit. You can deposit €200.00 from/)).toBeVisible()
  await button(page, 'View your limits').click()
  await expect(text(page, /^deposit limit/i).first()).toBeVisible()
  // The one deposit is the one the player began with; none of the attempts above added another.
  expect(world.player.payments.deposits).toHaveLength(1)
})

test('one-click is activated by a first payment and then pays from the chosen account', async ({
  page,
  world,
  loggedIn: _,
}) => {
  // Only the first read of the accounts fails, so the Reload button appears and one press on it is
  // enough.
  world.once.GetDepositCredentials = refuse(400)
  await page.goto('/en/money/deposits/one-click')
  await button(page, 'Reload').click()
  await button(page, '€20').click()
  // There is no account to pay from yet, so the first payment goes through the payment page. It
  // also raises the balance from €145.50 to the €165.50 used below.
  await button(page, 'Activate one-click payments').click()
  await pay(page, 'Pay')
  await button(page, 'Continue playing').click()

  await text(page, '€165.50').click()
  await button(page, 'Bancontact one-click').click()
  await button(page, '€10').click()
  await page.getByRole('spinbutton', { name: 'Bank account number' }).click()
  await page.getByRole('radio', { name: /^BE68/ }).click()
  // The chosen account still asks for verification, yet the deposit from it must go through.
  await expect(text(page, 'Bank account verification required')).toBeVisible()
  await button(page, 'One-click deposit').click()
  await expect(text(page, 'Deposit successful')).toBeVisible()
  // Compares just the named fields; others in the request may differ.
  expect(world.player.payments.deposits[0]!.request).toMatchObject({
    amount: 10,
    oneClick: true,
    iban: 'BE68539007547034',
  })
})

test('another method keeps the amount that was typed, and a new deposit begins without it', async ({
  page,
  loggedIn: _,
}) => {
  await page.goto('/en/money/deposits/card')
  await amountField(page).fill('70')
  await button(page, 'Change method').click()
  await button(page, 'Bancontact').click()
  // A change of method within the same deposit carries the typed amount along.
  await expect(amountField(page)).toHaveValue('70')
  // An amount given in the address must not fill the form, so the field starts empty.
  await page.goto('/en/money/deposits/card?amount=70')
  await expect(amountField(page)).toHaveValue('')
})

test('the last deposit is repeated with another amount and without the chosen bonus', async ({
  page,
  world,
  loggedIn: _,
}) => {
  await page.goto('/en/money/deposits/card')
  await button(page, '€50').click()
  await button(page, 'Add a bonus').click()
  await button(page, 'Select').first().click()
  await expect(text(page, 'Lucky Deposit applied')).toBeVisible()
  // The bonus adds half of the chosen amount: €25.00 on €50.
  await expect(text(page, 'Bonus: €25.00')).toBeVisible()

  await button(page, 'Change method').click()
  await button(page, 'Edit the deposit amount').click()
  // The last deposit was €20, and one press makes it the €25 that the payment page shows.
  await button(page, 'Increase the amount').click()
  await button(page, 'Quick deposit').click()
  await expect(payment(page).getByRole('heading')).toHaveText('Pay € 25')
  // The whole request is compared, not a part of it, so the id of the bonus chosen earlier would
  // make this fail.
  expect(world.player.payments.deposits[0]!.request).toEqual({
    amount: 25,
    paymentMethodId: 'card',
    deviceChannel: 'App',
    oneClick: false,
    saveCardDetails: false,
  })
})

test('a chosen bonus waits for a paid deposit that carries it, and then brings its money', async ({
  page,
  world,
  loggedIn: _,
}) => {
  // Presses Deposit on an open form and ends the payment in the given way. 'Close' is the app's
  // own button, the other endings belong to the payment page. Waiting for the heading ensures that
  // the payment has begun before it is ended.
  const payFifty = async (ending: string) => {
    await button(page, 'Deposit').click()
    await expect(payment(page).getByRole('heading')).toHaveText('Pay € 50')
    await (ending === 'Close' ? button(page, ending).click() : pay(page, ending))
  }
  // Emptied so that the 'Lucky Deposit' found there at the end can only come from this test.
  world.player.promotions.playthroughBonuses = []
  await page.goto('/en/money/deposits/card')
  await button(page, '€50').click()
  await button(page, 'Add a bonus').click()
  await button(page, 'Select').first().click()
  // Two attempts end unpaid, once by closing and once by refusal. Neither may use up the bonus,
  // and both must have carried it.
  await payFifty('Close')
  await payFifty('Refuse')
  await button(page, 'Close').click()

  await page.goto('/en/money')
  // A quick deposit goes without the bonus. Although it is paid, it must leave the bonus waiting
  // for the next form.
  await button(page, 'Quick deposit').click()
  await pay(page, 'Pay')
  await button(page, 'Continue playing').click()
  await page.goto('/en/money/deposits/card')
  await expect(text(page, 'Lucky Deposit applied')).toBeVisible()
  await button(page, '€50').click()
  await payFifty('Pay')
  await button(page, 'Continue playing').click()
  // Half of the €50 that was paid with the bonus.
  expect(world.player.balance.totalPromo).toBe(25)
  await page.goto('/en/promotions/playthrough-bonuses')
  await expect(button(page, /^Lucky Deposit/)).toBeVisible()
  await page.goto('/en/money/deposits/card')
  await expect(text(page, 'Lucky Deposit applied')).toHaveCount(0)
  await button(page, 'Add a bonus').click()
  // The used bonus is no longer on offer, which leaves one other to choose.
  await expect(button(page, 'Select')).toHaveCount(1)
  // Reversed, the newest request comes first. The four were sent as closed, refused, quick and
  // paid, so `last` is the paid one, `quick` the one without a bonus, and `unpaid` holds the two
  // from the start.
  const [last, quick, ...unpaid] = getSent(world, 'StartMoneyDeposit')
    .map(({ depositBonusId }) => depositBonusId)
    .reverse()
  expect(quick).toBeUndefined()
  expect(unpaid).toEqual([last, last])
})

test('who is on a break finds no way to pay, also when it began elsewhere, but can withdraw', async ({
  page,
  world,
  loggedIn: _,
}) => {
  await page.goto('/en/money/deposits/card')
  await button(page, '€20').click()
  // The break begins while the form is already open, so the page cannot know of it until Deposit
  // is pressed. No request to start a deposit may leave even then.
  world.player.startup.allowedGames = { isAllowedToPlay: false, reasonsNotAllowedToPlay: ['PlayingBreak'] }
  await button(page, 'Deposit').click()
  await expect(text(page, 'You are on a playing break.')).toBeVisible()
  await expect(amountField(page)).toHaveCount(0)
  expect(getSent(world, 'StartMoneyDeposit')).toEqual([])

  await page.goto('/en/money/withdrawals')
  // A break stops paying in, not taking out.
  await expect(button(page, /^Bank/).first()).toBeVisible()
  await page.goto('/en/money')
  await button(page, 'View your playing break').click()
  await expect(heading(page, 'Playing break').last()).toBeVisible()
})

test('methods wait for the last deposit, but never move when it comes late', async ({ page, world, loggedIn: _ }) => {
  const answer = hold(world, 'GetLastDepositInfo')
  await page.goto('/en/money')
  await expect(text(page, 'Payment method')).toBeVisible()
  // At first the methods are held back, because the last deposit might still take its place among
  // them. The next check passes although the answer is still held, so the wait must end by itself.
  await expect(button(page, 'Credit card')).toHaveCount(0)
  await expect(button(page, 'Credit card')).toBeVisible()
  const answered = page.waitForResponse(/lastdepositinfo/)
  answer()
  await answered
  // The late answer is in by now. The method can still be pressed, and Quick deposit shows only
  // when the page is opened again.
  await button(page, 'Credit card').click()
  await page.goBack()
  await expect(button(page, 'Quick deposit')).toBeVisible()

  // On a slow line the methods come late too, so nothing would move.
  Object.assign(world.delays, { GetDepositMoney: 3500, GetLastDepositInfo: 3500 })
  await page.reload()
  await expect(button(page, 'Quick deposit')).toBeVisible()
})

test('the one-click form has room for its accounts before they are read', async ({ page, world, loggedIn: _ }) => {
  world.player.payments.credentials = [{ iban: 'BE71096123456769', verificationStatus: 'Verified' }]
  const answer = hold(world, 'GetDepositCredentials')
  await page.goto('/en/money/deposits/one-click')
  await answer.arrived
  // Measured while the accounts are still being read. The comparison at the end covers position
  // and size, so the arriving accounts must fit into room that was kept for them.
  const before = await button(page, 'Add a bonus').boundingBox()
  answer()
  await expect(button(page, 'One-click deposit')).toBeEnabled()
  expect(await button(page, 'Add a bonus').boundingBox()).toEqual(before)
})

test('a new Belgian player sets a limit, then deposits or skips', async ({ page, world }) => {
  // A small screen, since the test asks several times that a text is wholly in view without
  // scrolling.
  await page.setViewportSize({ width: 360, height: 640 })
  // Refuses the first request only. The first press on the button brings up a toast, and the
  // second sets the limit.
  world.once.RequestDepositLimitUpdate = () => ({ permissionsError: { errorType: 'InvalidLimitValue' } })
  await page.goto('/en/register')
  await logInAs(page, 'Lotte')
  await expect(text(page, /^Your current limit is/)).toBeVisible()
  const limit = page.getByLabel('Deposit limit amount')
  await expect(button(page, '€500')).toHaveCount(0)
  await limit.fill('500')
  // A limit as high as 500 needs approval, and the notice of it has to be visible in full. The
  // test then goes on with 150.
  await expect(text(page, /once the Belgian Gaming Commission approves it/)).toBeInViewport({ ratio: 1 })
  await limit.fill('150')
  await button(page, 'Set this limit').click()
  await expect(toast(page)).toBeVisible()
  await button(page, 'Set this limit').click()

  await expect(text(page, 'Make your first deposit').first()).toBeVisible()
  expect(world.player.limits.currentWeeklyDepositLimit?.limitValue).toBe(150)
  await expect(text(page, 'Your weekly deposit limit has been changed.')).toBeVisible()
  // Nothing lies over it.
  await heading(page, 'Make your first deposit').click({ trial: true, timeout: 2000 })
  await expect(text(page, /^Your payment details are kept/)).toBeInViewport({ ratio: 1 })
  await button(page, 'Change method').click()
  await button(page, 'Credit card').click()
  await button(page, '€20').click()
  await button(page, 'Make your first deposit').click()
  // Leaves the payment page without paying, so the first deposit is still open and Skip remains as
  // the way out.
  await pay(page, 'Back to the shop')
  await button(page, 'Skip').click()
  await expect(sheet(page)).toHaveCount(0)
  await expect(tab(page, 'Casino')).toBeVisible()
})

test('a low balance brings up the last deposit', async ({ page, world, loggedIn: _ }) => {
  await page.setViewportSize({ width: 360, height: 640 })
  // The balance is read every second, so the app notices the drop below without a reload. It has
  // to be set before the visit.
  world.settings.pollingInterval.balance = 1000
  await page.goto('/')
  // The normal balance must be seen first; otherwise the start itself might already find the low
  // one.
  await expect(text(page, '€145.50')).toBeVisible()
  Object.assign(world.player.balance, { grandTotal: 4, totalCash: 4, totalPromo: 0 })
  await expect(text(page, 'Your balance is low')).toBeVisible()
  // The form comes up with the amount of the last deposit.
  await expect(amountField(page)).toHaveValue('20')
  // Nobody should have to scroll to find them.
  await expect(button(page, 'Deposit')).toBeInViewport({ ratio: 1 })
  await expect(button(page, 'Close')).toBeInViewport({ ratio: 1 })
  await button(page, 'Deposit').click()
  await pay(page, 'Pay')
  await button(page, 'Continue playing').click()
  // The €4 that were left plus the €20 paid.
  await expect(text(page, '€24.00')).toBeVisible()
  await expect(sheet(page)).toHaveCount(0)
})

test('a low balance asks by one form: a last deposit that is read late changes no amount', async ({
  page,
  world,
  loggedIn: _,
}) => {
  world.settings.pollingInterval.balance = 1000
  await page.goto('/')
  await expect(text(page, '€145.50')).toBeVisible()
  // Set after the start but before the balance falls, so the form opens while the last deposit is
  // unknown.
  const answer = hold(world, 'GetLastDepositInfo')
  Object.assign(world.player.balance, { grandTotal: 4, totalCash: 4, totalPromo: 0 })
  await amountField(page).fill('10')
  const answered = page.waitForResponse(/lastdepositinfo/)
  answer()
  await answered
  await button(page, 'Add a bonus').click()
  await button(page, 'Select').first().click()
  await expect(text(page, 'Lucky Deposit applied')).toBeVisible()
  // The late answer brings the last amount of 20, which must not replace the 10 typed before it,
  // not even after the detour to the bonuses.
  await expect(amountField(page)).toHaveValue('10')
})

test('a bonus that is chosen from its notification leads to the deposit', async ({ page, world, loggedIn: _ }) => {
  world.player.notifications = [
    createNotification('DepositBonusAwarded', { name: 'Summer top-up', percentage: 50, expiryDate: 2e9, limit: 100 }),
  ]
  await page.goto('/')
  await button(page, /notifications/i).click()
  await text(page, /Summer top-up/)
    .first()
    .click()
  await button(page, 'Select').first().click()
  // Quick deposit would drop the bonus, so the player is told to choose a method instead.
  await expect(text(page, /^A quick deposit does not include/)).toBeVisible()
  await button(page, 'Credit card').click()
  await expect(text(page, 'Lucky Deposit applied')).toBeVisible()
})

for (const count of [0, 1])
  test(`the button keeps its place when ${count} bonuses arrive`, async ({ page, world, loggedIn: _ }) => {
    // Cuts the list to the first `count` entries. The same number is later how often 'Add a bonus'
    // is expected: not at all for 0, once for 1.
    world.player.promotions.depositBonuses.length = count
    const answer = hold(world, 'GetClaimableDepositBonuses')
    await page.goto('/en/money/deposits/card')
    await button(page, '€20').click()
    // Taken while the bonuses are unknown and compared after they have arrived. The button must
    // not move in either case, or a press could miss it.
    const place = await button(page, 'Deposit').boundingBox()
    const isAnswered = page.waitForResponse(/claimable/)
    answer()
    await isAnswered
    await expect(button(page, 'Add a bonus')).toHaveCount(count)
    expect(await button(page, 'Deposit').boundingBox()).toEqual(place)
  })

test.describe('under the Dutch licence', () => {
  test.use({ tenant: 'Riridovaduv' })

  test('a new player opts in to features before the first deposit', async ({ page, world }) => {
    await page.goto('/en/register')
    await logInAs(page, 'Sam')
    const vault = button(page, 'Money vault')
    // The third argument is the answer given once the hold is released, here a failure. In between
    // the switch already shows as on, and it has to fall back when the failure arrives.
    const refuseOptIn = hold(world, 'UpdatePreferences', refuse(500))
    await vault.click()
    await expect(vault).toHaveAttribute('aria-pressed', 'true')
    refuseOptIn()
    await expect(vault).toHaveAttribute('aria-pressed', 'false')
    await button(page, 'Enable all').click()
    await expect(vault).toHaveAttribute('aria-pressed', 'true')
    // A press goes to the middle of an element by default, where the sheet may lie over the
    // backdrop. A point near the corner avoids that.
    await page.getByTestId('sheet-backdrop').click({ position: { x: 10, y: 10 } })
    await expect(text(page, 'Welcome to Riridovaduv, SamN73')).toBeVisible()
  })

  test('a used limit is told after a deposit that has gone through, not after one that failed', async ({
    page,
    loggedIn: _,
  }) => {
    const warning = text(page, /^You have used half of one of your limits/)
    await page.goto('/en/money/deposits/ideal')
    await amountField(page).fill('10')
    await button(page, 'Deposit').click()
    await pay(page, 'Refuse')
    await expect(text(page, 'Deposit failed')).toBeVisible()
    // Nothing can be awaited when something must not appear. The pause gives the warning a second
    // to show up by mistake before it is counted.
    await page.waitForTimeout(1000)
    await expect(warning).toHaveCount(0)
    await button(page, 'Try again').click()
    await button(page, 'Deposit').click()
    await pay(page, 'Pay')
    await expect(warning).toBeVisible()
  })

  test('the welcome offer comes before the first deposit', async ({ page, world }) => {
    // The original is taken out before it is replaced. Looked up inside the new function, the name
    // would lead back to that function and never end.
    const { GetActionBundlesOverview } = world.rest
    world.rest.GetActionBundlesOverview = call =>
      GetActionBundlesOverview!({ ...call, query: { ...call.query, type: undefined } })
    await page.goto('/en/register')
    await logInAs(page, 'Sam')
    await button(page, 'Choose my promotion').click()
    await expect(button(page, 'Choose Bundle').first()).toBeVisible()
    // The welcome sheet gets three seconds in which it could wrongly cover the offer. One step
    // back must then bring it up.
    await page.waitForTimeout(3000)
    await expect(text(page, /^Welcome to/)).toHaveCount(0)
    await page.goBack()
    await expect(text(page, /^Welcome to/)).toBeVisible()
  })

  // The flag states the expected result and also picks the setup: `true` makes the player's record
  // unreadable, `false` marks it as already paid.
  for (const [state, isAsked] of [
    ['who has just paid', false],
    ['whose record cannot be read', true],
  ] as const) {
    test(`a new player ${state} is asked for the first deposit: ${isAsked}`, async ({ page, world }) => {
      await page.goto('/en/register')
      await logInAs(page, 'Sam')
      // The change below must come after the login and before Continue, so that the record changes
      // while the features are still being offered.
      await expect(button(page, 'Enable all')).toBeVisible()
      // When the record cannot be read the app has to ask anyway. In the other case each player in
      // the world is marked, which includes the one logged in here.
      if (isAsked) world.rest.GetAuthenticatedStartup = refuse(502)
      else for (const { startup } of world.players) startup.hasDeposited = true
      await button(page, 'Continue').click()
      // Absence needs time to prove itself, hence four seconds. The sheet that is expected needs
      // no pause, because the check below repeats until it appears.
      await page.waitForTimeout(isAsked ? 0 : 4000)
      await expect(text(page, /^Welcome to/)).toHaveCount(isAsked ? 1 : 0)
    })
  }
})

test.describe('under the Spanish licence', () => {
  test.use({ tenant: 'DravenaES' })

  test('a transfer is made by hand with the copied details', async ({ page, context, loggedIn: _ }) => {
    // Without this permission the browser may block the page from writing to the clipboard and the
    // test from reading it back.
    await context.grantPermissions(['clipboard-read', 'clipboard-write'])
    await page.goto('/en/money/deposits')
    await button(page, 'Bank transfer').click()
    // Copied one after the other, so the toast and the clipboard must end up with the last of the
    // three, the description.
    for (const name of [/^Copy Recipient/, /^Copy IBAN/, /^Copy Description/]) await button(page, name).click()
    await expect(toast(page)).toHaveText(/^CarmenR72 00000042X was copied/)
    expect(await page.evaluate(() => navigator.clipboard.readText())).toBe('CarmenR72 00000042X')
    // The player makes the transfer at their own bank, and there is nothing to send from here.
    await expect(button(page, 'Deposit')).toHaveCount(0)
  })
})
