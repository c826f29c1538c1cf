// npm start [-- --tenant VelmoraBE --regulator BGC --port 4100], npm run dev for hot reload.
import { spawn } from 'node:child_process'
import { buildApp, setUp, stop } from './setup.mjs'

const REGULATORS = ['BGC', 'KSA', 'DGOJ']
const { TENANTS } = await import('../build-settings.cjs').then(module => module.default)

/** Options as --name value or --name=value. */
function readOptions(known) {
  const words = process.argv.slice(2).flatMap(word => (word.startsWith('--') ? word.split('=') : [word]))
  const options = {}
  for (let index = 0; index < words.length; index++) {
    const name = words[index].replace(/^--/, '')
    if (!known.includes(name))
      stop(`Unknown option ${words[index]}. There are --tenant, --regulator and --port: npm start -- --port 4200`)
    options[name] = name === 'dev' ? true : (words[++index] ?? '')
  }
  return options
}

function check(kind, value, names) {
  if (value !== undefined && !names.includes(value))
    stop(`There is no ${kind} "${value}". Choose one of ${names.join(', ')}.`)
}

const options = readOptions(['tenant', 'regulator', 'port', 'dev'])
check('tenant', options.tenant, TENANTS)
check('regulator', options.regulator, REGULATORS)
const MAX_PORT = 65_535
if (options.port !== undefined && !(/^\d+$/.test(options.port) && options.port > 0 && options.port <= MAX_PORT))
  stop(`"${options.port}" is not a port: choose a number up to ${MAX_PORT}.`)

await setUp()
if (!options.dev) buildApp()

const children = []
const launch = (...command) => {
  const child = spawn(process.execPath, command, {
    stdio: 'inherit',
    env: { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', BROWSER: 'none' },
  })
  children.push(child)
  child.on('exit', code => {
    children.forEach(other => other.kill())
    process.exitCode ??= code ?? 0
  })
}
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => children.forEach(child => child.kill()))

if (options.dev) {
  const isTaken = await fetch('http://localhost:8081').then(Boolean, () => false)
  if (isTaken) stop('Port 8081, which the bundler needs, is taken. Is `npm run dev` running already?')
  launch('node_modules/expo/bin/cli', 'start', '--localhost', '--port', '8081')
}
// While the app is being written, changes of the stand-in take effect too: it starts anew.
const watching = options.dev ? ['--watch', '--watch-preserve-output'] : []
launch(...watching, '--import', 'tsx', 'standin/main.ts', JSON.stringify(options))
