import type { Page } from '@playwright/test'
import { refuse } from '../standin/rest/call'
import { expect, test } from './test'

const precondition = (message: string) => refuse(412, { code: 412, message })
const lobby = (page: Page) => page.getByRole('tab').first()

test('maintenance covers the app and ends by itself', async ({ page, world }) => {
  await page.clock.install()
  world.isInMaintenance = true
  world.once.GetConfigurationSettings = refuse(555)
  await page.goto('/')
  await expect(page.getByText('We will be right back')).toBeVisible()

  world.isInMaintenance = false
  await page.clock.runFor(10_000)
  await expect(page.getByText('We will be right back')).toBeHidden()
  await page.screenshot({ path: '/tmp/cond-maint.png' })
})
