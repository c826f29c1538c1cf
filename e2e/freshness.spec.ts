import type { Page, Request } from '@playwright/test'
import type { World } from '../standin/world'
import { expect, passTime, show, test } from './test'

test.use({ tenant: 'VelmoraBE' })

/** What an app that nobody touches may ask in two minutes: each has an interval of its own. */
const polled = {
  '/portalapi/account/balance': 3,
  '/portalapi/authentication/keepalive': 3,
  '/portalapi/notifications/v3': 4,
  '/portalapi/operator-jackpots/config-ids/available/': 2,
}

/** Collects what is asked for, without pictures and the check of the connection. */
function listen(page: Page) {
  const requests: Request[] = []
  page.on('request', request => {
    if (request.resourceType() === 'fetch' && request.method() !== 'HEAD') requests.push(request)
  })
  return requests
}

function count(names: string[]) {
  const counts: Record<string, number> = {}
  for (const name of names) counts[name] = (counts[name] ?? 0) + 1
  return Object.entries(counts)
}

/** Lets time pass in steps, so that each interval comes in its turn. */
async function pass(page: Page, world: World, seconds: number) {
  for (let second = 0; second < seconds; second += 5) await passTime(page, world, 5000)
}

test('an untouched lobby rests, and a return to it reads once what is on screen', async ({
  page,
  world,
  loggedIn: _,
}) => {
  await page.clock.install()
  await page.goto('/')
  await expect(page.getByRole('button', { name: 'Dragon Lantern' }).first()).toBeVisible()
  await pass(page, world, 20)
  await page.waitForLoadState('networkidle')

  const requests = listen(page)
  await pass(page, world, 120)
  const paths = requests.map(request => new URL(request.url()).pathname)
  for (const [path, times] of count(paths))
    expect(times, path).toBeLessThanOrEqual(polled[path as keyof typeof polled] ?? 0)

  requests.length = 0
  await show(page, 'hidden')
  await pass(page, world, 120)
  await show(page, 'visible')
  await pass(page, world, 5)
  const isStartup = (request: Request) => request.url().endsWith('/authentication/startup')
  await expect.poll(() => requests.filter(isStartup)).toHaveLength(1)
  await page.waitForLoadState('networkidle')
  const repeated = requests.filter(request => !(new URL(request.url()).pathname in polled))
  for (const [name, times] of count(repeated.map(request => `${request.url()} ${request.postData() ?? ''}`)))
    expect(times, name).toBe(1)
})
