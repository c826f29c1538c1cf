import type { Locator, Page } from '@playwright/test'
import type { WithdrawalInfoV2 } from '../src/store/operations/withdrawals'
import { Refusal } from '../standin/rest/call'
import { getCredentials } from '../standin/withdrawals'
import type { World } from '../standin/world'
import { button, getSent, heading, hold, link, text, toast } from './hands'
import { expect, test } from './test'

const amountField = (page: Page) => page.getByRole('textbox', { name: 'Withdrawal amount' })

/** Chooses the way out and sends the amount off. */
async function withdraw(page: Page, method: string, amount: string) {
  await button(page, method).click()
  await amountField(page).fill(amount)
  await button(page, 'Withdraw').click()
}

/** Turns off the rule that a withdrawal cancels the player's promotions. */
const keepPromotions = ({ settings }: World) => {
  settings.features.paymentSettings!.cancelPromotionsOnWithdrawalEnabled = false
}

test.use({ tenant: 'VelmoraBE' })

test('a withdrawal is sent once, to the account that is shown', async ({ page, world, loggedIn: _ }) => {
  keepPromotions(world)
  world.player.withdrawals.pending = []
  await page.goto('/en/money/withdrawals')
  await button(page, 'Available to withdraw').click()
  await expect(text(page, /^This is the amount you can withdraw now/)).toBeVisible()
  await page.keyboard.press('Escape')

  await withdraw(page, 'Bank account', '20000')
  await expect(text(page, /more than your current withdrawable balance \(€125.50\)/)).toBeVisible()
  await amountField(page).fill('50')
  await page.getByRole('spinbutton', { name: 'Destination' }).click()
  await page.getByRole('radio', { name: /^BE75/ }).click()
  await expect(text(page, /The bank account you chose is not verified/)).toBeVisible()
  await page.getByRole('spinbutton', { name: 'Destination' }).click()
  await page.getByRole('radio', { name: /^BE96/ }).click()
  const answer = hold(world, 'GetWithdrawalInfoV2')
  await button(page, 'Withdraw').dblclick()
  await answer.arrived
  await expect(amountField(page)).not.toBeEditable()
  answer()

  await expect(toast(page)).toHaveText(/€50.00 has been withdrawn/)
  await expect(text(page, 'Pending withdrawals')).toBeVisible()
  await expect(text(page, '€75.50')).toBeVisible()
  expect(getSent(world, 'StartWithdrawalV2')).toMatchObject([
    { amount: 50, paymentMethodId: 'bank', paymentCredentialId: 501 },
  ])
})

test('a player who has no way to withdraw is told so, with the way to support', async ({
  page,
  world,
  loggedIn: _,
}) => {
  world.rest.GetWithdrawalInfoV2 = () => ({})
  await page.goto('/en/money/withdrawals')
  await expect(text(page, /^You cannot withdraw at the moment/)).toBeVisible()
  await expect(button(page, 'Contact support')).toBeVisible()
})

test('money goes to the account that has become the main one meanwhile', async ({ page, world, loggedIn: _ }) => {
  keepPromotions(world)
  await page.goto('/en/money/withdrawals')
  await button(page, 'Bank account').click()
  await amountField(page).fill('50')
  await page.getByRole('spinbutton', { name: 'Destination' }).click()
  await page.getByRole('radio', { name: /^BE75/ }).click()
  await button(page, /^Verify/).click()
  await link(page, /BE75/).click()
  await button(page, /^Set as default/).click()
  await expect(toast(page)).toBeVisible()
  world.player.withdrawals.credentials!.find(({ isMain }) => isMain)!.status = 'Verified'
  await page.goBack()
  await expect(link(page, /BE75/)).toBeVisible()
  await page.goBack()
  await expect(button(page, /^Verify/)).toHaveCount(0)
  await button(page, 'Withdraw').click()
  await expect(toast(page).last()).toHaveText(/€50.00 has been withdrawn/)
  expect(getSent(world, 'StartWithdrawalV2')).toMatchObject([
    { bankAccountNumber: 'BE75063045678951', paymentCredentialId: 502 },
  ])
})

test('what keeps money from going out is said before anything is given up, with the way on', async ({
  page,
  world,
  loggedIn: _,
}) => {
  const { GetWithdrawalInfoV2 } = world.rest
  const refused = { method: 'BankAccount', allowed: false, notAllowedReasons: ['IdentityNotVerified'] }
  world.rest.GetWithdrawalInfoV2 = () => ({ withdrawalMethods: [refused] }) as unknown as WithdrawalInfoV2
  await page.goto('/en/money/withdrawals')
  await button(page, 'Bank account').click()
  await expect(toast(page)).toContainText('Verify your identity to withdraw.')
  await button(toast(page), 'Verify your identity').click()
  await expect(heading(page, 'Identity')).toBeVisible()

  world.rest.GetWithdrawalInfoV2 = GetWithdrawalInfoV2
  const account = getCredentials(world.player).find(({ id }) => id === 502)!
  world.player.withdrawals.credentials = [account]
  await page.goto('/en/money/withdrawals')
  await withdraw(page, 'Bank account', '50')
  await expect(text(page, 'Verification required')).toHaveCount(2)
  account.status = 'WaitingForApproval'
  await button(page, /^Verify/).click()
  await page.goBack()
  await expect(button(page, /^Verify/)).toHaveCount(0)
  await button(page, 'Withdraw').click()
  // Beside the account, and above the button.
  await expect(text(page, 'Waiting for approval')).toHaveCount(2)

  world.player.withdrawals.credentials = []
  await page.goto('/en/money/withdrawals')
  await withdraw(page, 'Bank account', '50')
  await expect(text(page, 'No payment details found').last()).toBeInViewport()
  expect(getSent(world, 'StartWithdrawalV2')).toEqual([])
})

test('a player keeps the promotions that a withdrawal would cost, or gives them up', async ({
  page,
  world,
  loggedIn: _,
}) => {
  await page.goto('/en/money/withdrawals')
  await withdraw(page, 'Bank account', '50')
  await expect(text(page, 'Complete withdrawal?')).toBeVisible()
  await expect(text(page, 'Treasure Bonus')).toBeVisible()
  await button(page, 'Keep my Club benefits').click()
  await expect(amountField(page)).toHaveValue('50')
  expect(getSent(world, 'StartWithdrawalV2')).toEqual([])

  await button(page, 'Withdraw').click()
  world.delays.StartWithdrawalV2 = 500
  await button(page, 'Continue with withdrawal').dblclick()
  await expect(button(page, 'Keep my Club benefits')).toBeDisabled()
  await expect(toast(page)).toHaveText(/€50.00 has been withdrawn/)
  await expect(button(page, 'Bank account')).toBeVisible()
  expect(getSent(world, 'StartWithdrawalV2')).toHaveLength(1)
  expect(world.player.promotions.vouchers.filter(({ status }) => status === 'Available')).toEqual([])
})

test('nobody is asked to give up promotions for a withdrawal that is known to fail', async ({
  page,
  world,
  loggedIn: _,
}) => {
  const { GetWithdrawalInfoV2 } = world.rest
  for (const [flag, words] of [
    ['maxPendingWithdrawalsReached', /^You have reached the limit of pending withdrawal requests/],
    ['emailNeedsVerification', /Verify your e-mail address to withdraw/],
  ] as const) {
    world.rest.GetWithdrawalInfoV2 = GetWithdrawalInfoV2
    await page.goto('/en/money/withdrawals')
    await button(page, 'Bank account').click()
    world.rest.GetWithdrawalInfoV2 = async call => ({ ...(await GetWithdrawalInfoV2!(call)), [flag]: true })
    await amountField(page).fill('50')
    await button(page, 'Withdraw').click()
    await expect(text(page, words)).toBeVisible()
  }
})

/** Presses again and again where a control stands, whatever comes there. */
async function pressOnAndOn(page: Page, control: Locator) {
  const { x, y, width, height } = (await control.boundingBox())!
  for (let count = 0; count < 8; count++) {
    await page.mouse.click(x + width / 2, y + height - 4)
    await page.waitForTimeout(120)
  }
}

test('an impatient finger changes no account, gives nothing up and takes back no second withdrawal', async ({
  page,
  world,
  loggedIn: _,
}) => {
  world.delays.CancelWithdrawal = 500
  await page.goto('/en/money/withdrawals')
  await expect(button(page, /^Cancel/)).toHaveCount(2)
  await pressOnAndOn(page, button(page, /^Cancel/).first())
  await expect(button(page, /^Cancel/)).toHaveCount(1)
  expect(getSent(world, 'CancelWithdrawal')).toHaveLength(1)

  await button(page, 'Bank account').click()
  const destination = page.getByRole('spinbutton', { name: 'Destination' })
  await destination.dblclick()
  await expect(page.getByTestId('press-shield')).toHaveCount(0)
  await page.keyboard.press('Escape')
  await expect(destination).toHaveText(/^BE96/)

  await amountField(page).fill('50')
  world.delays.GetWithdrawalInfoV2 = 500
  await pressOnAndOn(page, button(page, 'Withdraw'))
  await expect(text(page, 'Complete withdrawal?')).toBeVisible()
  expect(getSent(world, 'StartWithdrawalV2')).toEqual([])
})

test('a fee that has begun and a bonus that has come are shown before any money goes', async ({
  page,
  world,
  loggedIn: _,
}) => {
  const changed = 'Something has changed here in the meantime. Check it once more before you go on.'
  const { GetWithdrawalInfoV2 } = world.rest
  const { playthroughBonuses } = world.player.promotions
  const late = playthroughBonuses.splice(0, 1, { ...playthroughBonuses[0]!, id: 999, name: 'Early Bonus' })
  await page.goto('/en/money/withdrawals')
  await button(page, 'Bank account').click()
  await amountField(page).fill('50')
  world.rest.GetWithdrawalInfoV2 = async call => {
    const { withdrawalMethods = [], ...info } = (await GetWithdrawalInfoV2!(call)) as WithdrawalInfoV2
    return { ...info, withdrawalMethods: withdrawalMethods.map(method => ({ ...method, fee: 2 })) }
  }
  await button(page, 'Withdraw').click()
  await expect(toast(page)).toHaveText(changed)
  await expect(text(page, 'Withdrawal fee: 2%')).toBeVisible()

  await button(page, 'Withdraw').click()
  await expect(text(page, 'Early Bonus')).toBeVisible()
  playthroughBonuses.push(...late)
  await button(page, 'Continue with withdrawal').click()
  await expect(text(page, 'Treasure Bonus')).toBeVisible()
  expect(getSent(world, 'StartWithdrawalV2')).toEqual([])
  await button(page, 'Continue with withdrawal').click()
  await expect(toast(page)).toHaveText(/€50.00 has been withdrawn/)
})

test('nobody loses promotions that were not read yet', async ({ page, world, loggedIn: _ }) => {
  const answer = hold(world, 'GetPromotionsCancelledOnWithdrawal')
  await page.goto('/en/money/withdrawals')
  await withdraw(page, 'Bank account', '50')
  await expect(text(page, 'Complete withdrawal')).toBeVisible()
  answer()
  await expect(text(page, 'Treasure Bonus')).toBeVisible()
  expect(getSent(world, 'StartWithdrawalV2')).toEqual([])
})

test('refusals say why, and the form stays as it was', async ({ page, world, loggedIn: _ }) => {
  keepPromotions(world)
  await page.goto('/en/money/withdrawals')
  await button(page, 'Skrill').click()
  await expect(toast(page)).toHaveText(/your current balance comes from credit card/)
  world.once.StartWithdrawalV2 = () => new Refusal(400, { errorReason: 'DailyWithdrawalLimitExceeded' })
  await withdraw(page, 'Bank account', '50')
  await expect(text(page, /exceeds your daily withdrawal limit/)).toBeVisible()
  await expect(amountField(page)).toHaveValue('50')

  // It went through, but the answer got lost on its way.
  const start = world.rest.StartWithdrawalV2!
  world.once.StartWithdrawalV2 = async call => {
    await start(call)
    return new Refusal(502)
  }
  await button(page, 'Withdraw').click()
  await expect(toast(page).last()).toHaveText(/€50.00 has been withdrawn/)
  await expect(amountField(page)).toHaveCount(0)
})

test('after too many pending withdrawals one is cancelled', async ({ page, world, loggedIn: _ }) => {
  keepPromotions(world)
  await page.goto('/en/money/withdrawals')
  await withdraw(page, 'Casino', '30')
  await expect(text(page, 'Limit of pending withdrawals reached')).toBeVisible()
  await expect(text(page, /7306/)).toBeVisible()
  await button(page, 'Cancel €30.00').click()
  await expect(toast(page).last()).toHaveText(/€30.00 is back in your balance/)
  await expect(text(page, 'Limit of pending withdrawals reached')).toHaveCount(0)
  await expect(button(page, /^Cancel/)).toHaveCount(2)
  await expect(text(page, '€125.50')).toBeVisible()
})

test('what could not be read is said and read anew', async ({ page, world, loggedIn: _ }) => {
  const { GetWithdrawalInfoV2 } = world.rest
  world.rest.GetWithdrawalInfoV2 = () => new Refusal(400)
  world.rest.GetPromotionsCancelledOnWithdrawal = () => new Refusal(400)
  await page.goto('/en/money/withdrawals')
  await expect(button(page, 'Reload')).toBeVisible()
  world.rest.GetWithdrawalInfoV2 = GetWithdrawalInfoV2
  await button(page, 'Reload').click()

  await withdraw(page, 'Bank account', '50')
  await expect(text(page, /^We could not load your active promotions/)).toBeVisible()
  await button(page, 'Continue with withdrawal').click()
  await expect(toast(page).last()).toHaveText(/€50.00 has been withdrawn/)
})

test('a withdrawal can go on while nobody knows what the operator calls its promotions', async ({
  page,
  world,
  loggedIn: _,
}) => {
  const { GetPromotionConfigurations } = world.rest
  world.rest.GetPromotionConfigurations = () => new Refusal(400)
  await page.goto('/en/money/withdrawals')
  await withdraw(page, 'Bank account', '50')
  await expect(text(page, /^We could not load your active promotions/)).toBeVisible()
  await expect(button(page, 'Keep my Velmora benefits')).toBeVisible()
  await expect(button(page, 'Continue with withdrawal')).toBeEnabled()

  world.rest.GetPromotionConfigurations = GetPromotionConfigurations
  await button(page, 'Reload').click()
  await expect(text(page, 'Treasure Bonus')).toBeVisible()
  await expect(button(page, 'Keep my Club benefits')).toBeVisible()
})

test.describe('under the Dutch licence', () => {
  test.use({ tenant: 'VelmoraNL' })

  test('a pending withdrawal stays', async ({ page, world, loggedIn: _ }) => {
    world.rest.GetWithdrawalInfoV2 = () => ({ maxPendingWithdrawalsReached: true })
    await page.goto('/en/money/withdrawals')
    await expect(text(page, 'Pending withdrawals')).toBeVisible()
    await expect(text(page, /a new request once one of them has been processed/)).toBeVisible()
    await expect(button(page, /^Cancel/)).toHaveCount(0)
  })
})
