import type { BrowserContext, Page } from '@playwright/test'
import { addCash } from '../standin/addCash'
import { Refusal, refuse } from '../standin/rest/call'
import type { OperationName } from '../standin/rest/call'
import { cancelWithdrawal, startWithdrawal } from '../standin/withdrawals'
import type { World } from '../standin/world'
import {
  button,
  chooseFile,
  fillIdentityForm,
  getSent,
  hold,
  inSportsbook,
  link,
  logIn,
  logInAs,
  logInButton,
  passTime,
  sheet,
  text,
  toast,
} from './hands'
import { expect, test } from './test'

const unknown = /^We don't know yet whether this went through/

/** The next request is done, but its answer gets lost on the way. */
function loseAnswer(world: World, name: OperationName) {
  const act = world.rest[name] as (call: unknown) => unknown
  const lose = async (call: unknown) => {
    await act(call)
    return new Refusal(502)
  }
  Object.assign(world.once, { [name]: lose })
}

/** The back end refuses the token, whatever the player is doing. */
async function endLogin(page: Page, world: World) {
  const { GetUserBalance } = world.rest
  // Of one that is read anew just then, the app would never hear.
  world.rest.GetUserBalance = refuse(401)
  await expect(logInButton(page)).toBeVisible()
  world.rest.GetUserBalance = GetUserBalance
}

test.use({ tenant: 'VelmoraBE' })

test('a one-click deposit whose answer got lost is found, and the back end says how a payment ended', async ({
  page,
  world,
  loggedIn: _,
}) => {
  world.player.payments.credentials = [{ iban: 'BE71096123456769', verificationStatus: 'Verified' }]
  await page.goto('/en/money/deposits/one-click')
  await button(page, '€20').click()
  loseAnswer(world, 'StartMoneyDeposit')
  await button(page, 'One-click deposit').click()
  await expect.poll(() => getSent(world, 'StartMoneyDeposit')).toHaveLength(1)
  await expect(button(page, 'One-click deposit')).toBeDisabled()
  await expect(text(page, 'Deposit successful')).toBeVisible()
  await button(page, 'Continue playing').click()
  await expect(text(page, '€165.50')).toBeVisible()

  await page.goto('/en/money/deposits/one-click')
  await button(page, '€20').click()
  world.once.StartMoneyDeposit = refuse(502)
  await button(page, 'One-click deposit').click()
  await expect(toast(page)).toHaveText(unknown, { timeout: 10_000 })
  await expect(text(page, 'Deposit successful')).toHaveCount(0)
  await expect(button(page, 'One-click deposit')).toBeEnabled()
  expect(getSent(world, 'StartMoneyDeposit')).toHaveLength(2)
  // It was made after all, and the next press finds that out instead of paying again.
  addCash(world.player, 20, { type: 'Deposit' })
  await button(page, 'One-click deposit').click()
  await expect(text(page, 'Deposit successful')).toBeVisible()
  expect(getSent(world, 'StartMoneyDeposit')).toHaveLength(2)

  await page.goto(`/en/transactions/deposits?depositSuccess=false&depositId=${world.player.payments.deposits[0]!.id}`)
  await expect(text(page, 'Deposit successful')).toBeVisible()
})

test('a deposit bonus that is gone after a lost answer may have been used elsewhere', async ({
  page,
  world,
  loggedIn: _,
}) => {
  await page.goto('/en/money/deposits/card')
  await button(page, 'Add a bonus').click()
  await button(page, 'Cancel bonus').first().click()
  loseAnswer(world, 'CancelDepositBonus')
  await button(sheet(page), 'Cancel bonus').click()
  await expect(toast(page)).toHaveText(unknown)
  await expect(button(page, 'Cancel bonus')).toHaveCount(1)
})

test('while a deposit is being started, every form shows its amount and waits', async ({
  page,
  world,
  loggedIn: _,
}) => {
  const { deposits } = world.player.payments
  deposits.unshift({ ...deposits[0]!, id: 'code', request: { amount: 30, paymentMethodId: 'voucher' } })
  await page.goto('/en/money/deposits')
  await expect(button(page, 'Edit the deposit amount')).toHaveText('€20.00')
  await button(page, 'Credit card').click()
  await button(page, '€50').click()
  const release = hold(world, 'StartMoneyDeposit')
  await button(page, 'Deposit').click()
  await release.arrived
  await page.goBack()
  await expect(button(page, 'Edit the deposit amount')).toHaveText('€50.00')
  await expect(button(page, 'Quick deposit')).toBeDisabled()

  await button(page, 'Credit card').click()
  await expect(page.getByRole('textbox', { name: 'Deposit amount' })).toHaveValue('50')
  await expect(button(page, '€20')).toBeDisabled()
  await expect(button(page, 'Deposit')).toBeDisabled()
  release()
  await expect(page.frameLocator('[data-testid="payment"]').getByRole('heading')).toHaveText('Pay € 50')
  expect(getSent(world, 'StartMoneyDeposit')).toHaveLength(1)
})

test('the result of a payment waits for the player who made it', async ({ page, world }) => {
  // Three logins, one after the other.
  test.slow()
  world.settings.pollingInterval.balance = 500
  await page.goto('/')
  await logIn(page, 'Lotte')
  await text(page, '€145.50').click()
  await button(page, 'Credit card').click()
  await button(page, '€50').click()
  await button(page, 'Deposit').click()
  await expect(page.frameLocator('[data-testid="payment"]').getByRole('heading')).toHaveText('Pay € 50')
  await endLogin(page, world)
  world.player.payments.deposits[0]!.status = 'Done'

  await logIn(page, 'Robin')
  await page.goto('/')
  await expect(text(page, '€80.00').first()).toBeVisible()
  await endLogin(page, world)
  expect(getSent(world, 'GetDepositStatusV2')).toEqual([])
  // The message may cover the menu at once, so nothing waits for that.
  await logInButton(page).click()
  await logInAs(page, 'Lotte')
  await expect(text(page, 'Deposit successful')).toBeVisible()
})

test('a withdrawal of another device is not taken for one that failed here', async ({ page, world, loggedIn: _ }) => {
  world.settings.features.paymentSettings!.cancelPromotionsOnWithdrawalEnabled = false
  world.player.withdrawals.pending = []
  await page.goto('/en/money/withdrawals')
  await button(page, 'Bank account').click()
  await page.getByRole('textbox', { name: 'Withdrawal amount' }).fill('50')
  startWithdrawal(world.player, { amount: 50, paymentMethodId: 'bank' })
  world.once.StartWithdrawalV2 = refuse(500)
  await button(page, 'Withdraw').click()
  await expect(toast(page)).toHaveText(unknown, { timeout: 10_000 })

  await page.goto('/en/money/withdrawals')
  loseAnswer(world, 'CancelWithdrawal')
  await button(page, 'Cancel €50.00').click()
  await expect(toast(page)).toHaveText(/€50.00 is back in your balance/)
  await expect(button(page, /^Cancel/)).toHaveCount(0)
})

test('a change that is refused after the login has ended gives the next player nothing of the last one', async ({
  page,
  world,
}) => {
  world.settings.pollingInterval.balance = 500
  world.player.startup.language = 'NL'
  const language = page.getByRole('spinbutton', { name: 'Change your language' })
  await page.goto('/en/account/settings/notifications')
  await logInAs(page, 'Lotte')
  await expect(language).toHaveText('NL')
  const refuseLanguage = hold(world, 'ChangeLanguage', refuse(400))
  await language.click()
  await text(sheet(page), 'French').click()
  await expect(language).toHaveText('FR')

  await endLogin(page, world)
  await logIn(page, 'Robin')
  await expect(language).toHaveText('EN')
  const answer = page.waitForResponse('**/account/language')
  refuseLanguage()
  await answer
  await expect(toast(page)).toHaveCount(0)
  await expect(language).toHaveText('EN')
})

test('photos on their way when the login ends never reach the next player', async ({ page, world }) => {
  const robin = world.players.find(({ firstName }) => firstName === 'Robin')!
  world.settings.pollingInterval.balance = 500
  for (const player of [world.player, robin]) player.verifications.identity = 'NeedsVerification'
  await page.goto('/en/account/verifications')
  await logInAs(page, 'Lotte')
  await link(page, /^Identity/).click()
  await button(page, 'Verify by upload').click()
  await fillIdentityForm(page)
  const accept = hold(world, 'UploadVerificationFile')
  await button(page, 'Update').click()
  await expect(button(page, 'ID card (front)')).toBeDisabled()
  await endLogin(page, world)
  await logIn(page, 'Robin')
  accept()
  await expect.poll(() => getSent(world, 'UploadVerificationFile')).toHaveLength(1)
  await page.waitForLoadState('networkidle')
  expect(getSent(world, 'UploadVerificationFile')).toHaveLength(1)
  expect(robin.verifications.identity).toBe('NeedsVerification')
  await expect(toast(page)).toHaveCount(0)
})

test('the next player finds no bet on the slip', async ({ page, world }) => {
  const bet = inSportsbook(page).getByRole('button', { name: 'Northport Rovers to win' })
  const slip = inSportsbook(page).getByRole('button', { name: 'Bet slip' })
  world.settings.pollingInterval.balance = 500
  await page.goto('/sport')
  await logIn(page, 'Lotte')
  await bet.click()
  await expect(slip).toBeVisible()
  await endLogin(page, world)
  await logIn(page, 'Robin')
  await expect(bet).toBeVisible()
  await expect(slip).toHaveCount(0)
})

test('a withdrawal that was cancelled on another device is no failure here', async ({ page, world, loggedIn: _ }) => {
  await page.goto('/en/money/withdrawals')
  const cancel = button(page, /^Cancel €/).first()
  await expect(cancel).toBeVisible()
  const { source, withdrawalId } = world.player.withdrawals.pending[0]!
  cancelWithdrawal(world.player, source, String(withdrawalId))
  await cancel.click()
  await expect(toast(page)).toHaveText('This has already been done.')
})

test.describe('under the Dutch licence', () => {
  test.use({ tenant: 'VelmoraNL' })

  test('a reminder of the time goes with its player', async ({ page, world, loggedIn: _ }) => {
    const reminder = text(page, 'You have been logged in for 30 minutes.')
    world.settings.pollingInterval.balance = 500
    world.player.startup.startCurrentSession = Math.floor(Date.now() / 1000) - 29 * 60
    await page.clock.install()
    await page.goto('/')
    // A half hour that ends while the app still starts is left out.
    await expect(text(page, /^00:29:/)).toBeVisible({ timeout: 15_000 })
    await passTime(page, world, 60_000)
    await expect(reminder).toBeVisible()
    await endLogin(page, world)
    await expect(reminder).toHaveCount(0)
  })
})

test.describe('a promotion', () => {
  test.use({ tenant: 'VelmoraNL' })
  test.beforeEach(({ loggedIn }) => loggedIn)

  test('is taken once, from whatever place, and also when the answer gets lost', async ({ page, world }) => {
    await page.goto('/en/promotions/vouchers')
    const redeem = hold(world, 'RedeemVoucher')
    await button(page, 'Redeem').first().click()
    await button(page, 'Redeem voucher').last().click()
    await redeem.arrived
    await button(page, 'Cancel').click()
    await expect(button(page, 'Redeem voucher')).toBeDisabled()
    await button(page, 'Redeem').first().click()
    await expect(button(page, 'Redeem voucher').last()).toBeDisabled()
    redeem()
    await expect(toast(page)).toHaveText('Your voucher was redeemed.')
    expect(getSent(world, 'RedeemVoucher')).toHaveLength(1)

    await page.goto('/en/promotions/vouchers')
    loseAnswer(world, 'RedeemVoucher')
    await page.getByRole('textbox', { name: 'Voucher code' }).fill('4821730955126604')
    await button(page, 'Redeem voucher').click()
    await expect(toast(page)).toHaveText('Your voucher was redeemed.')

    await page.goto('/en/promotions/free-spins')
    loseAnswer(world, 'ClaimFreeSpins')
    await button(page, 'Claim').click()
    await expect(toast(page)).toHaveText(/claimed/i)
    expect(getSent(world, 'ClaimFreeSpins')).toHaveLength(1)

    await page.goto('/en/promotions/promo-bundles')
    await button(page, 'Choose Bundle').first().click()
    await page.getByRole('radio', { name: 'A rocket boost' }).click()
    await button(page, 'Claim').click()
    const claim = hold(world, 'ClaimActionBundle')
    await button(page, 'Claim my promotion').click()
    await claim.arrived
    await expect(button(page, 'Cancel').last()).toBeDisabled()
    await expect(button(page, 'Claim my promotion')).toBeDisabled()
    claim()
    await expect(toast(page)).toHaveText(/You have claimed your Boost/)
    expect(getSent(world, 'ClaimActionBundle')).toHaveLength(1)
  })

  test('is not taken once its question has been cancelled, as long as nothing has been sent', async ({
    page,
    world,
  }) => {
    await page.goto('/en/promotions/vouchers')
    await button(page, 'Redeem').first().click()
    world.delays.GetVouchers = 3000
    await button(page, 'Redeem voucher').last().click()
    await button(page, 'Cancel').click()
    await expect(button(page, 'Redeem voucher')).toBeDisabled()
    await expect(button(page, 'Redeem voucher')).toBeEnabled()
    expect(getSent(world, 'RedeemVoucher')).toEqual([])
  })

  test('is refused at once without a connection, in place of its toast', async ({ page, context, world }) => {
    await page.goto('/en/promotions/boosts')
    await expect(button(page, 'Activate now').first()).toBeVisible()
    await goOffline(context, page)
    await button(page, 'Activate now').first().click()
    await expect(toast(page)).toHaveText(/^There was no connection/, { timeout: 2000 })
    await context.setOffline(false)
    expect(getSent(world, 'ActivateBoost')).toEqual([])

    await page.goto('/en/money/deposits/card')
    await button(page, '€20').click()
    await goOffline(context, page)
    await button(page, 'Deposit').click()
    await expect(text(page, /^There was no connection/)).toBeVisible({ timeout: 2000 })
    await context.setOffline(false)
    expect(getSent(world, 'StartMoneyDeposit')).toEqual([])
  })
})

async function goOffline(context: BrowserContext, page: Page) {
  await context.setOffline(true)
  await expect(toast(page)).toHaveText('You are offline.')
}

test('a playing break whose answer got lost has begun', async ({ page, world, loggedIn: _ }) => {
  world.rest.GetPlayingBreakConfigurations = () => ({ availableDurationsInSeconds: [604_800], reasonRequired: false })
  await page.goto('/en/account/responsible-gaming/playing-break')
  await page.getByRole('radio', { name: '1 week' }).click()
  await page.getByTestId('ConfirmPlayingBreakButton').click()
  await page.getByTestId('ConfirmPlayingBreakButton').last().click()
  loseAnswer(world, 'SetPlayingBreak')
  await button(page, 'Yes').click()
  await expect(text(page, 'You are on a playing break')).toBeVisible()
  await expect(toast(page)).toHaveText(/Your playing break has started/)
  expect(getSent(world, 'SetPlayingBreak')).toHaveLength(1)
})

test('who leaves before the answer is told it, and finds no page of what is gone', async ({
  page,
  world,
  loggedIn: _,
}) => {
  await page.goto('/en/account/personal-info')
  await link(page, /^Username/).click()
  const refuseName = hold(world, 'UpdateUsername')
  await page.getByRole('textbox', { name: 'Username' }).fill('casino')
  await button(page, 'Change username').click()
  await refuseName.arrived
  await page.goBack()
  refuseName()
  await expect(toast(page)).toHaveText(/^Something went wrong/)

  await page.goto('/en/account/verifications/bank-account')
  await link(page, /BE75/).click()
  await button(page, 'Remove bank account').click()
  await page.getByRole('textbox', { name: 'Reason' }).fill('Closed')
  const remove = hold(world, 'ArchiveBankAccount')
  await button(page, 'Remove bank account').click()
  await remove.arrived
  await page.goBack()
  await expect(page.getByRole('textbox', { name: 'Reason' })).toHaveCount(0)
  remove()
  await expect(toast(page)).toHaveText(/has been removed/)
  await expect(link(page, /^BE/)).toHaveCount(1)
  await expect(button(page, 'Remove bank account')).toHaveCount(0)
})

test('documents whose answer got lost are not sent again, and the next ones follow', async ({
  page,
  world,
  loggedIn: _,
}) => {
  const { player, settings } = world
  settings.features.paymentSettings!.trueLayerDataEnabled = false
  player.verifications.identity = 'NeedsVerification'
  await page.goto('/en/account/verifications')
  await link(page, /^Payment details/).click()
  await button(page, 'Verify').first().click()
  for (const [slot, name] of ['front.pdf', 'back.pdf'].entries()) {
    await button(page, 'Upload verification document').nth(slot).click()
    await chooseFile(page, name)
  }
  loseAnswer(world, 'UploadPaymentCredentialVerificationFile')
  await button(page, 'Upload documents').click()
  await expect(toast(page)).toHaveText(/^Your payment documents have been sent/)
  expect(getSent(world, 'UploadPaymentCredentialVerificationFile')).toHaveLength(2)

  await page.goto('/en/account/verifications')
  await link(page, /^Identity/).click()
  await button(page, 'Verify by upload').click()
  await fillIdentityForm(page)
  loseAnswer(world, 'UploadVerificationFile')
  await button(page, 'Update').click()
  await expect(toast(page)).toHaveText(/Your identity verification was updated/)
  expect(getSent(world, 'UploadVerificationFile').map(({ fileType }) => fileType)).toEqual(['IdFront', 'IdBack'])
})

test('a new limit is told beside its amount', async ({ page, world, loggedIn: _ }) => {
  await page.goto('/en/account/responsible-gaming/deposit-limit')
  await page.getByLabel('Change your weekly limit').fill('150')
  await button(page, 'Save weekly limit').click()
  world.delays.GetActiveDepositLimits = 1000
  await button(page, 'Continue').click()
  await expect(text(page, 'Your weekly deposit limit has been changed.')).toBeVisible()
  expect(await text(page, '€150.00').count()).toBeGreaterThan(0)
})

test('a deposit paid at once that outlives its login is told to the player who made it, and to nobody else', async ({
  page,
  world,
}) => {
  // Three logins, one after the other.
  test.slow()
  world.settings.pollingInterval.balance = 500
  world.player.payments.credentials = [{ iban: 'BE71096123456769', verificationStatus: 'Verified' }]
  await page.goto('/')
  await logIn(page, 'Lotte')
  await text(page, '€145.50').click()
  await button(page, 'Bancontact one-click').click()
  await button(page, '€20').click()
  const answer = hold(world, 'StartMoneyDeposit')
  await button(page, 'One-click deposit').click()
  await answer.arrived

  await endLogin(page, world)
  await logIn(page, 'Robin')
  const answered = page.waitForResponse(
    response => response.request().method() === 'POST' && response.url().endsWith('/deposits'),
  )
  answer()
  await answered
  await endLogin(page, world)
  expect(getSent(world, 'GetDepositStatusV2')).toEqual([])
  // The message may cover the menu at once, so nothing waits for that.
  await logInButton(page).click()
  await logInAs(page, 'Lotte')
  await expect(text(page, 'Deposit successful')).toBeVisible()
})

test('a limit whose answer got lost is told beside its new amount', async ({ page, world, loggedIn: _ }) => {
  await page.goto('/en/account/responsible-gaming/deposit-limit')
  await page.getByLabel('Change your weekly limit').fill('150')
  await button(page, 'Save weekly limit').click()
  loseAnswer(world, 'RequestDepositLimitUpdate')
  await button(page, 'Continue').click()
  await expect(toast(page)).toHaveText('Your weekly deposit limit has been changed.')
  await expect(text(page, '€150.00')).toBeVisible()
})

test('what is activated on its card is no longer offered in the sheet above it', async ({
  page,
  world,
  loggedIn: _,
}) => {
  const answer = hold(world, 'ActivateCashback')
  await page.goto('/en/promotions/cashbacks')
  await button(page, 'Activate now').click()
  await button(page, /^Sunday cashback/).click()
  await expect(button(sheet(page), 'Activate now')).toBeDisabled()
  answer()
  await expect(toast(page)).toHaveText('Your Cashback is active.')
  await expect(button(sheet(page), 'Play now')).toBeVisible()
  await expect(button(sheet(page), 'Activate now')).toHaveCount(0)
})

test.describe('in the loyalty shop', () => {
  test.use({ tenant: 'Pellizo' })

  test('a purchase whose answer got lost is made', async ({ page, world, loggedIn: _ }) => {
    await page.goto('/en/club')
    await page.getByTestId('ZentmartItemCard').filter({ hasText: 'Scratch card' }).last().click()
    await page.getByTestId('ZentmartItemBuyButton').click()
    loseAnswer(world, 'PurchaseLoyaltyRewardV2')
    await page.getByTestId('BuyZentmartConfirmButton').click()
    await expect(toast(page)).toHaveText(/You successfully ordered Scratch card/)
    await expect(sheet(page)).toHaveCount(0)
    expect(getSent(world, 'PurchaseLoyaltyRewardV2')).toHaveLength(1)
  })

  test('nothing is ordered again before the player has heard that the balance does not tell', async ({
    page,
    world,
    loggedIn: _,
  }) => {
    const { loyalty } = world.player.promotions
    await page.goto('/en/club')
    await page.getByTestId('ZentmartItemCard').filter({ hasText: 'Scratch card' }).last().click()
    await page.getByTestId('ZentmartItemBuyButton').click()
    const confirm = page.getByTestId('BuyZentmartConfirmButton')
    world.once.PurchaseLoyaltyRewardV2 = () => {
      loyalty.spendableLoyaltyCoins += 5
      return new Refusal(502)
    }
    for (const sent of [1, 1, 2]) {
      await expect(confirm).toBeEnabled()
      await confirm.click()
      await expect(toast(page)).toHaveText(sent === 1 ? unknown : /You successfully ordered Scratch card/)
      expect(getSent(world, 'PurchaseLoyaltyRewardV2')).toHaveLength(sent)
    }
  })
})
