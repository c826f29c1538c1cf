// npm run check: formatting, lint, types, unused code and the order of the layers. All checks run, even if an earlier one fails.
import { spawnSync } from 'node:child_process'
import { setUp } from './setup.mjs'

await setUp()
const checks = [
  'oxfmt --check .',
  'oxlint',
  'tsc --noEmit',
  'tsc --noEmit -p tsconfig.web.json',
  'knip',
  'jest src/layers',
]
for (const check of checks) {
  const { status } = spawnSync('npx', check.split(' '), { stdio: 'inherit', shell: process.platform === 'win32' })
  if (status) process.exitCode = 1
}
