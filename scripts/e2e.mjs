// npm run e2e [-- name]: the journeys in a real browser, against the app as it is now.
import { spawnSync } from 'node:child_process'
import { buildApp, setUp } from './setup.mjs'

setUp()
buildApp()
process.exitCode = spawnSync('npx', ['playwright', 'test', ...process.argv.slice(2)], { stdio: 'inherit' }).status ?? 1
