// npm run check: formatting, lint, types and what nobody uses. All of them are told, also after the first fault.
import { spawnSync } from 'node:child_process'
import { setUp } from './setup.mjs'

await setUp()
const checks = ['oxfmt --check .', 'oxlint', 'tsc --noEmit', 'tsc --noEmit -p tsconfig.web.json', 'knip']
for (const check of checks) {
  const { status } = spawnSync('npx', check.split(' '), { stdio: 'inherit', shell: process.platform === 'win32' })
  if (status) process.exitCode = 1
}
