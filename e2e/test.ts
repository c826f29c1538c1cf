import { test as base } from '@playwright/test'
import type { TenantName } from '../src/brands/config.types'
import { startStandIn } from '../standin/server'
import type { World } from '../standin/world'

type StandIn = Awaited<ReturnType<typeof startStandIn>>

/** Each worker has a stand-in of its own, each test a fresh world in it. */
export const test = base.extend<{ tenant?: TenantName; world: World; loggedIn: void }, { standIn: StandIn }>({
  standIn: [
    // oxlint-disable-next-line no-empty-pattern -- The names of the fixtures it needs are read from the pattern.
    async ({}, provide) => {
      // APP names a bundler to test the app while it is being written.
      const standIn = await startStandIn({ app: process.env.APP })
      await provide(standIn)
      await standIn.close()
    },
    { scope: 'worker' },
  ],
  baseURL: ({ standIn }, provide) => provide(standIn.url),
  tenant: [undefined, { option: true }],
  world: [({ standIn, tenant }, provide) => provide(standIn.reset({ tenant })), { auto: true }],
  /**
   * Playwright sees what covers a web page within the app only if nothing around that page has a transform. The drawer's
   * content has one that moves it nowhere, and it would take a while to lose it.
   */
  page: async ({ page }, provide) => {
    await page.addInitScript(() => {
      const sheet = new CSSStyleSheet()
      sheet.replaceSync(
        '[style*="transform: translateX(0px)"]:has(iframe) { transform: none !important; transition: none !important }',
      )
      document.adoptedStyleSheets = [sheet]
    })
    await provide(page)
  },
  /** Starts the app with the stored login of the world's player. */
  loggedIn: async ({ page, world }, provide) => {
    world.sessions.set('token', world.player)
    const credentials = { accessToken: 'token', idToken: '', refreshToken: '', expiresAt: 9e9 }
    await page.addInitScript(text => localStorage.setItem('credentials', text), JSON.stringify(credentials))
    await provide()
  },
})
export { expect } from '@playwright/test'
