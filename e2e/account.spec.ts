import type { Page } from '@playwright/test'
import { refuse } from '../standin/rest/call'
import type { World } from '../standin/world'
import { button, getSent, hold, link, logInButton, openPushMessage, sheet, text } from './hands'
import { expect, test } from './test'

/** Starts the app with a login by these services; "auth0" is the one with a password. */
async function start(page: Page, world: World, path: string, providers = ['auth0', 'oidc']) {
  const identities = providers.map(provider => ({
    provider,
    connection: provider === 'auth0' ? 'players' : 'Itsme',
    user_id: provider,
  }))
  const claims = Buffer.from(JSON.stringify({ sub: '1', email: world.player.email, identities })).toString('base64url')
  const credentials = { accessToken: 'token', idToken: `.${claims}.`, refreshToken: '', expiresAt: 9e9 }
  world.sessions.set('token', world.player)
  await page.addInitScript(text => localStorage.setItem('credentials', text), JSON.stringify(credentials))
  await page.goto(path)
}

test.describe('in Belgium', () => {
  test.use({ tenant: 'VelmoraBE' })

  test('an address keeps what was typed when it is refused, and shows everywhere once it is taken', async ({
    page,
    world,
  }) => {
    await start(page, world, '/en/account/personal-info')
    await link(page, 'Address Meir 12 3, 2000 Antwerpen').click()
    await expect(button(page, 'Update with itsme®')).toBeVisible()
    await page.getByLabel('Postal code').fill('90')
    await page.getByLabel('City').fill('Gent')
    await button(page, 'Update address').click()
    await expect(text(page, 'Enter a valid postal code')).toBeVisible()
    expect(getSent(world, 'ChangeAddress')).toEqual([])

    await page.getByLabel('Postal code').fill('9000')
    world.once.ChangeAddress = refuse(400, { type: 'SomethingNew' })
    await button(page, 'Update address').click()
    await expect(page.getByRole('alert')).toContainText('Something went wrong')
    await expect(page.getByLabel('City')).toHaveValue('Gent')

    await button(page, 'Update address').click()
    await expect(text(page, 'Your address has been updated.')).toBeVisible()
    await expect(link(page, 'Address Meir 12 3, 9000 Gent')).toBeVisible()
  })
})

test('a player without a password sets one up, and can then change the e-mail address', async ({ page, world }) => {
  await start(page, world, '/en/account/personal-info', ['oidc'])
  await link(page, /^E-mail address/).click()
  await expect(page.getByRole('textbox', { name: 'E-mail address' })).not.toBeEditable()
  await button(page, 'Add a password').click()
  await page.getByLabel('New password', { exact: true }).fill('Heron-2026')
  await page.getByLabel('Confirm new password').fill('Heron-2026')
  await button(page, 'Add password').click()
  await expect(text(page, 'A password was added to your account.')).toBeVisible()

  await page.getByRole('textbox', { name: 'E-mail address' }).fill('lotte@example.com')
  await button(page, 'Change e-mail address').click()
  await expect(text(page, 'This e-mail address is already in use.')).toBeVisible()
  await page.getByRole('textbox', { name: 'E-mail address' }).fill('heron@example.com')
  await button(page, 'Change e-mail address').click()
  await expect(text(page, 'Your e-mail address has been changed to heron@example.com.')).toBeVisible()
  const unconfirmed = link(page, 'E-mail address ! heron@example.com')
  await expect(unconfirmed).toBeVisible()

  // The link in the e-mail opens outside of the app.
  world.player.profile.emailIsVerified = true
  await unconfirmed.click()
  await expect(page.getByRole('textbox', { name: 'E-mail address' })).toHaveValue('heron@example.com')
  await expect(button(page, 'Resend verification e-mail')).toHaveCount(0)
})

test('a phone number is checked, and taken as the player writes it every day', async ({ page, world }) => {
  await start(page, world, '/en/account/personal-info')
  await link(page, /^Phone number/).click()
  await page.getByRole('textbox', { name: 'Phone number' }).fill('061234567')
  await button(page, 'Change phone number').click()
  await expect(text(page, 'Enter a valid phone number')).toBeVisible()
  await page.getByRole('textbox', { name: 'Phone number' }).fill(' +32 470 00 00 00 ')
  await button(page, 'Change phone number').click()
  await expect(text(page, 'This phone number is already in use')).toBeVisible()
  await page.getByRole('textbox', { name: 'Phone number' }).fill('06 12 34 56 78')
  await expect(text(page, 'This phone number is already in use')).toBeHidden()
  await button(page, 'Change phone number').click()
  await expect(link(page, 'Phone number +31612345678')).toBeVisible()
  expect(getSent(world, 'UpdatePhoneNumber')).toEqual([
    { phoneNumber: '+32470000000' },
    { phoneNumber: '+31612345678' },
  ])
})

test('the theme outlives a reload, and Auto follows the device; a preference that is refused moves back', async ({
  page,
  world,
}) => {
  await start(page, world, '/en/account/settings/overview')
  await link(page, 'Theme').click()
  await page.getByRole('radio', { name: 'Dark' }).click()
  await page.goto('/en/account/settings/change-theme')
  await expect(page.getByRole('radio', { name: 'Dark' })).toBeChecked()
  const words = text(page, 'Auto')
  const colour = await words.evaluate(element => getComputedStyle(element).color)
  await words.click()
  await expect(words).not.toHaveCSS('color', colour)
  await page.emulateMedia({ colorScheme: 'dark' })
  await expect(words).toHaveCSS('color', colour)

  await page.goto('/en/account/settings/notifications')
  const newsletters = button(page, 'Newsletters')
  await newsletters.click()
  await expect.poll(() => getSent(world, 'UpdatePreferences')).toEqual([{ settings: [{ id: 2, accepted: true }] }])
  await expect(newsletters).toHaveAttribute('aria-pressed', 'true')
  world.once.UpdatePreferences = refuse(400)
  await newsletters.click()
  await expect.poll(() => getSent(world, 'UpdatePreferences')).toHaveLength(2)
  await expect(newsletters).toHaveAttribute('aria-pressed', 'true')

  world.once.ChangeLanguage = refuse(400)
  const language = page.getByRole('spinbutton', { name: 'Change your language' })
  await language.click()
  await text(sheet(page), 'French').click()
  await expect(text(page, /^Something went wrong while updating your language/)).toBeVisible()
  await expect(language).toHaveText('EN')

  await openPushMessage(page, world, '/en/unsubscribe/email?code=abc')
  await page.getByRole('textbox', { name: 'E-mail address' }).fill(world.player.email)
  await button(page, 'Unsubscribe').click()
  await expect(newsletters).toHaveAttribute('aria-pressed', 'false')
})

test.describe('for a brand with one look', () => {
  test.use({ tenant: 'Pellizo' })

  test('the address of the themes leads to the settings', async ({ page, world }) => {
    await start(page, world, '/en/account/settings/change-theme')
    await expect(link(page, 'Change password')).toBeVisible()
    await expect(link(page, 'Theme')).toHaveCount(0)
  })
})

test('a password is checked here, then by the back end, and each fault stands under its field', async ({
  page,
  world,
}) => {
  await start(page, world, '/en/account/settings/overview')
  await link(page, 'Change password').click()
  const password = page.getByLabel('New password', { exact: true })
  const confirmation = page.getByLabel('Confirm new password')
  await password.fill('heron2026')
  await confirmation.fill('Robin-2026')
  await button(page, 'Change password').click()
  await expect(text(page, 'Use upper-case and lower-case letters, a number and a symbol')).toBeVisible()
  await expect(text(page, 'The passwords must match')).toBeVisible()
  expect(getSent(world, 'ChangePassword')).toEqual([])

  await password.fill('Robin-2026')
  await button(page, 'Change password').click()
  await expect(text(page, 'Your password is not strong enough.')).toBeVisible()
  await expect(page.getByRole('alert')).toHaveCount(0)
  await password.fill('Heron-2026')
  await confirmation.fill('Heron-2026')
  await button(page, 'Change password').click()
  await expect(text(page, 'Your password was changed.')).toBeVisible()
  await expect(link(page, 'Change password')).toBeVisible()
})

test('an account closes only after the exact sentence, and leaves a visitor behind', async ({ page, world }) => {
  await start(page, world, '/en/account/settings/overview')
  await link(page, 'Close my account').click()
  await button(page, 'Close my account').click()
  await expect(text(page, 'You will lose your loyalty status.')).toBeVisible()
  await button(page, 'Close my account').click()
  const sentence = page.getByLabel('Confirmation')
  await sentence.fill('I want to keep my account')
  await button(page, 'Close my account').click()
  await expect(text(page, 'Your confirmation must match "I want to close my account"')).toBeVisible()
  expect(getSent(world, 'CloseAccountV2')).toEqual([])

  await sentence.fill(' i want to close my Account ')
  world.once.CloseAccountV2 = refuse(400)
  await button(page, 'Close my account').click()
  await expect(page.getByRole('alert')).toContainText('Something went wrong')
  const close = hold(world, 'CloseAccountV2')
  await button(page, 'Close my account').click()
  await expect(button(page, 'Keep my account open')).toBeDisabled()
  close()
  await expect(text(page, 'Your account was closed.')).toBeVisible()
  await expect(logInButton(page)).toBeVisible()
  await page.goBack()
  await expect(sentence).toBeHidden()
})

test('an account that stays open for too many requests says so above the screen that closes the form', async ({
  page,
  world,
}) => {
  await start(page, world, '/en/account/settings/close-account')
  await button(page, 'Close my account').click()
  await expect(text(page, 'You will lose your loyalty status.')).toBeVisible()
  await button(page, 'Close my account').click()
  await page.getByLabel('Confirmation').fill('I want to close my account')
  world.once.CloseAccountV2 = refuse(429)
  await button(page, 'Close my account').click()
  await expect(text(page, 'Too many requests')).toBeVisible()
  await expect(page.getByRole('alert')).toContainText('Something went wrong')
})
