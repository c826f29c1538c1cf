// npm run e2e [-- name]: the journeys in a real browser, against the app as it is now.
import { spawnSync } from 'node:child_process'
import { buildApp, getBrowser, setUp, typeScript } from './setup.mjs'

await setUp()
await getBrowser()
buildApp()
const { status } = spawnSync('npx', ['playwright', 'test', ...process.argv.slice(2)], {
  stdio: 'inherit',
  shell: process.platform === 'win32',
  env: { ...process.env, ...typeScript },
})
process.exitCode = status ?? 1
