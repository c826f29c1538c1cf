import { expect, type Page } from '@playwright/test'
import type { OperationName } from '../standin/rest/call'
import type { World } from '../standin/world'

/** The page, or a part of it such as its sheet. */
type Place = Pick<Page, 'getByRole' | 'getByText'>

// A string is the whole name or text, a regular expression a part of it. By their role, only shown elements are found.
export const button = (place: Place, name: string | RegExp) => place.getByRole('button', { name, exact: true })
export const link = (place: Place, name: string | RegExp) => place.getByRole('link', { name, exact: true })
export const tab = (place: Place, name: string | RegExp) => place.getByRole('tab', { name, exact: true })
export const heading = (place: Place, name: string | RegExp) => place.getByRole('heading', { name, exact: true })
export const text = (place: Place, words: string | RegExp) =>
  place.getByText(words, { exact: true }).filter({ visible: true })

export const toast = (page: Page) => page.getByRole('alert')
/** The topmost one. */
export const sheet = (page: Page) => page.getByRole('dialog').last()

export const menuButton = (page: Page) => button(page, 'Open the menu')
/** The one in the header. */
export const logInButton = (page: Page) => button(page, 'Log in').first()
export const loginPage = (page: Page) => page.getByTestId('login-page')

/** On the identity provider's page, goes on as the player of that name. */
export const logInAs = (page: Page, firstName: string) =>
  loginPage(page).contentFrame().getByRole('button', { name: firstName }).click()

export async function logIn(page: Page, firstName: string) {
  await logInButton(page).click()
  await logInAs(page, firstName)
  await expect(menuButton(page)).toBeVisible()
}

/** The tile of a game in the lobby. What stands on a picture follows its name. */
export const gameCard = (page: Page, name: string) =>
  button(page, new RegExp(`^${name}`))
    .and(page.getByTestId('GameCard'))
    .first()
export const game = (page: Page) => page.getByTestId('game')
export const inGame = (page: Page) => game(page).contentFrame()
/** Leaves the game by the menu that floats above it. */
export async function closeGame(page: Page) {
  await page.getByTestId('GameMenuWidget').click()
  await page.getByTestId('CloseGameListItem').click()
  await expect(game(page)).toHaveCount(0)
}
export const inSportsbook = (page: Page) => page.getByTestId('sportsbook').contentFrame()

/** Dutch players see their limits first. For a moment after these have closed, nothing below can be pressed. */
export async function passLimits(page: Page) {
  await button(page, /^I understand/).click()
  await expect(page.getByTestId('press-shield')).toHaveCount(0)
}

/** Answers the sheet that asks for a document. */
export async function chooseFile(page: Page, name: string) {
  const chooser = page.waitForEvent('filechooser')
  await button(page, 'Choose a file').click()
  const mimeType = name.endsWith('.pdf') ? 'application/pdf' : 'image/png'
  await (await chooser).setFiles({ name, mimeType, buffer: Buffer.from('proof') })
  await expect(button(page, 'Choose a file')).toBeHidden()
}

export async function pickPhotos(page: Page) {
  for (const field of ['ID card (front)', 'ID card (back)']) {
    await button(page, field).click()
    await chooseFile(page, 'card.png')
  }
}

export async function pickDate(page: Page, date: string) {
  await page.getByRole('textbox', { name: 'Expiry date' }).click()
  await page.locator('input[type=date]').fill(date)
  await page.keyboard.press('Enter')
}

/** On the form for an identity card. */
export async function fillIdentityForm(page: Page) {
  await pickPhotos(page)
  await pickDate(page, '2035-05-01')
}

/** Follows a link to a path of the app that stands in an e-mail, for example, while the app runs. */
export const openLink = (page: Page, { buildSettings }: World, path: string) =>
  page.evaluate(
    detail => void dispatchEvent(new CustomEvent('link', { detail })),
    `https://${buildSettings.HOSTNAME}${path}`,
  )

export const receivePushMessage = (page: Page, notification: { title: string; body?: string }, url?: string) =>
  page.evaluate(detail => void dispatchEvent(new CustomEvent('push', { detail })), { notification, data: { url } })

/** A push message arrives that leads to a path of the app, and the player presses it. */
export async function openPushMessage(page: Page, { buildSettings }: World, path: string) {
  const url = `https://${buildSettings.HOSTNAME}${path}`
  await receivePushMessage(page, { title: 'New', body: 'Read all about it' }, url)
  await text(page, /Read all about it/).click()
}

/** Puts the app in the background, or in front again. */
export const show = (page: Page, visibility: DocumentVisibilityState) =>
  page.evaluate(value => {
    Object.defineProperty(document, 'visibilityState', { value, configurable: true })
    document.dispatchEvent(new Event('visibilitychange', { bubbles: true }))
  }, visibility)

/** Lets time pass for the page and the back end alike: the app goes by the clock of its answers. */
export async function passTime(page: Page, world: World, milliseconds: number) {
  world.aheadMs += milliseconds
  world.passing = page.clock.fastForward(milliseconds)
  await world.passing
}

const getRequests = ({ requests }: World, name: OperationName) => requests.filter(({ operation }) => operation === name)
/** The bodies of all requests for an operation, oldest first; one stopped by `hold` is added when it goes on. */
export const getSent = (world: World, name: OperationName) => getRequests(world, name).map(({ body }) => body)
/** The query parameters of all requests for an operation, oldest first. */
export const getQueries = (world: World, name: OperationName) => getRequests(world, name).map(({ query }) => query)

/**
 * The next request waits until the test lets it go on, to its usual answer or another one. Before a test leaves a form
 * it awaits `arrived`: many forms look once more before they send, and send nothing for who has gone by then.
 */
export function hold(world: World, name: OperationName, answer = world.rest[name] as (call: never) => unknown) {
  let release = () => {}
  const isReleased = new Promise<void>(resolve => (release = resolve))
  const arrived = new Promise<void>(arrive => {
    const waitForRelease = (call: never) => {
      arrive()
      return isReleased.then(() => answer(call))
    }
    Object.assign(world.once, { [name]: waitForRelease })
  })
  return Object.assign(() => release(), { arrived })
}
