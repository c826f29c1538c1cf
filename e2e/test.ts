import { type Page, test as base } from '@playwright/test'
import { startStandIn } from '../standin/server'
import type { World } from '../standin/world'

type StandIn = Awaited<ReturnType<typeof startStandIn>>

/** Each worker has a stand-in of its own, each test a fresh world in it. */
export const test = base.extend<{ world: World; loggedIn: void }, { standIn: StandIn }>({
  standIn: [
    async ({}, use) => {
      // APP names a bundler to test the app while it is being written.
      const standIn = await startStandIn({ app: process.env.APP })
      await use(standIn)
      await standIn.close()
    },
    { scope: 'worker' },
  ],
  baseURL: ({ standIn }, use) => use(standIn.url),
  world: [({ standIn }, use) => use(standIn.reset()), { auto: true }],
  /** Starts the app with the stored login of the world's player. */
  loggedIn: async ({ page, world }, use) => {
    world.sessions.set('token', world.player)
    const credentials = { accessToken: 'token', idToken: '', refreshToken: '', expiresAt: 9e9 }
    await page.addInitScript(text => localStorage.setItem('credentials', text), JSON.stringify(credentials))
    await use()
  },
})
export { expect } from '@playwright/test'

/** On the identity provider's page, goes on as the player of that name. */
export const logInAs = (page: Page, firstName: string) =>
  page.frameLocator('[data-testid="login-page"]').getByRole('button', { name: firstName }).click()
