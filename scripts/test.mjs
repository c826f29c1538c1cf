// Everything that must hold, from a bare checkout: npm test. It ends with one line over all tests.
import { spawn } from 'node:child_process'
import { existsSync, mkdirSync, mkdtempSync, readdirSync, readFileSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { buildApp, getBrowser, getBytecodeCompiler, root, setUp, typeScript } from './setup.mjs'

await setUp()
await getBrowser()

const folder = mkdtempSync(join(tmpdir(), 'casino-'))
const counts = { passed: 0, failed: 0 }

/** Runs one program beside others; its output is shown when it fails. */
function start(title, command, { report, env } = {}) {
  const started = Date.now()
  const [program, ...args] = command.split(' ')
  return new Promise(resolve => {
    let output = ''
    const child = spawn(program, args, {
      cwd: root,
      shell: process.platform === 'win32',
      env: { ...process.env, CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', ...env },
    })
    const listen = data => (output += data)
    child.stdout.on('data', listen)
    child.stderr.on('data', listen)
    child.on('error', listen)
    child.on('close', code => {
      const isGood = code === 0
      const { passed, failed } =
        report && existsSync(report) ? readReport(report) : { passed: +isGood, failed: +!isGood }
      // A run that breaks off without a failed test has failed all the same.
      counts.passed += passed
      counts.failed += isGood ? failed : Math.max(failed, 1)
      const seconds = Math.round((Date.now() - started) / 1000)
      console.log(`${isGood ? '✓' : '✗'} ${title} (${report ? `${passed} tests, ` : ''}${seconds} s)`)
      if (!isGood) console.log(output.split('\n').slice(-200).join('\n'))
      resolve(isGood)
    })
  })
}

/** Test counts of a report by Jest or Playwright. */
function readReport(file) {
  const { numPassedTests, numFailedTests, stats } = JSON.parse(readFileSync(file, 'utf8'))
  return stats
    ? { passed: stats.expected, failed: stats.unexpected + stats.flaky }
    : { passed: numPassedTests, failed: numFailedTests }
}

const units = join(folder, 'units.json')
const journeys = join(folder, 'journeys.json')
mkdirSync('dist', { recursive: true })

await Promise.all([
  start('formatting', 'npx oxfmt --check .'),
  start('lint, hooks and import circles', 'npx oxlint'),
  start('types', 'npx tsc --noEmit'),
  start('types as the browser sees them', 'npx tsc --noEmit -p tsconfig.web.json'),
  start('files and exports that nobody uses', 'npx knip'),
  start('unit tests', `npx jest --json --outputFile=${units}`, { report: units }),
])
buildApp()
await start('journeys in the browser', 'npx playwright test', {
  report: journeys,
  env: { REPORT: journeys, ...typeScript },
})
// Phones run this bundle as bytecode. Here it stays text, so that Node can run it too.
await start(
  'Android bundle',
  `npx expo export --platform android --no-bytecode --no-minify --output-dir ${join(folder, 'android')}`,
)
const scripts = join(folder, 'android/_expo/static/js/android')
const bundle = existsSync(scripts) && join(scripts, readdirSync(scripts)[0])
const onPhone = player => {
  const report = join(folder, `${player}.json`)
  const env = { REPORT: report, ...typeScript }
  return start(`every screen on a phone: ${player}`, `node e2e/phone/main.ts ${bundle} ${player}`, { report, env })
}
await Promise.all([
  start('Android project', 'node scripts/check-android-project.mjs'),
  bundle && start('Android bytecode', `${getBytecodeCompiler()} -w -emit-binary -out ${bundle}.hbc ${bundle}`),
  ...(bundle ? ['visitor', 'BGC', 'KSA', 'DGOJ'].map(onPhone) : []),
])

rmSync(folder, { recursive: true, force: true })
console.log(`\n${counts.passed} passed, ${counts.failed} failed`)
process.exitCode = counts.failed ? 1 : 0
