import { handlers } from '../standin/rest'
import { refuse } from '../standin/rest/call'
import { test } from './test'
test('maint', async ({ page, world }) => {
  page.on('console', m => ['error', 'warning'].includes(m.type()) && console.log('M', m.text().slice(0, 400)))
  page.on('pageerror', e => console.log('PAGEERR', String(e.stack).slice(0, 900)))
  world.isInMaintenance = true
  for (const name of Object.keys(world.rest)) (world.rest as any)[name] = refuse(555)
  await page.goto('/')
  await page.waitForTimeout(4000)
  await page.screenshot({ path: '/tmp/cond-m1.png' })
  world.isInMaintenance = false
  Object.assign(world.rest, handlers)
  await page.waitForTimeout(12000)
  await page.screenshot({ path: '/tmp/cond-m2.png' })
  console.log(world.requests.map(r => r.operation + r.status).join(' '))
})
