// Starts the app as phones get it, without a phone: in Node, less what the phone's script engine lacks, with a native
// side that answers little (native*.js). Opens every screen once; a screen fails when anything writes or throws an error.
//   node --import tsx e2e/phone/main.ts <bundle> [BGC|KSA|DGOJ]
// The bundle is that of `expo export --platform android --no-bytecode --no-minify`; without a regulator a visitor comes.
// SHOW=1 also writes what each screen shows.
import { readFileSync, writeFileSync } from 'node:fs'
import { setTimeout as wait } from 'node:timers/promises'
import vm from 'node:vm'
import { version as nitroVersion } from 'react-native-nitro-modules/package.json'
import type { TenantName } from '../../src/platform/config.types'
import { startStandIn } from '../../standin/server'
import { buyEntry } from '../../standin/tournamentEntries'
import { getScreenParams } from './screenParams'

const tenants: Record<string, TenantName> = { BGC: 'VelmoraBE', KSA: 'VelmoraNL', DGOJ: 'DravenaES' }
const [file = '', player = 'visitor'] = process.argv.slice(2)
const isPlayer = player in tenants

const standIn = await startStandIn()
const world = standIn.reset({ tenant: tenants[player] })
world.sessions.set('token', world.player)
// All that a release has, and a player who has already used what some screens are about.
Object.assign(world.buildSettings, {
  SENTRY_DSN: 'https://key@reports.example/1',
  POSTHOG_HOST: 'https://reports.example',
  POSTHOG_PROJECT_TOKEN: 'token',
})
world.player.startup.isTestUser = true
buyEntry(world.player, world.tournaments.fenrook[0]!)
world.player.gamingSession.previous = {
  currentState: { amountBet: 5, amountWon: 3 },
  endBalance: -2,
  endDate: Date.now() / 1000 - 60,
  restrictions: { timeLimit: 3600, notificationPeriod: 900, lossLimit: 50 },
}

// --- What the engine of phones lacks, as the linter knows it

const { overrides } = JSON.parse(readFileSync('.oxlintrc.json', 'utf8'))
const { rules } = overrides.find(({ rules }: any) => rules['no-restricted-properties'])
const lacks: string[] = [
  ...rules['no-restricted-properties']
    .slice(1)
    .map(({ object = 'Array.prototype', property }: any) => `${object}.${property}`),
  ...rules['no-restricted-globals'].slice(1).map(({ name }: any) => `globalThis.${name}`),
]

// --- The bundle, with the build settings of this world

const settings = /\{\s*"?TENANT_NAME"?: "[^}]*\}/
const changes: [found: RegExp, replacement: string][] = [
  [settings, JSON.stringify(world.buildSettings)],
  // Animated values live in this realm, since there is no other.
  [/function makeMutableNative\(initial\) \{/, '$& return makeMutableWeb(initial);'],
  [/function detectCyclicObject\(value, depth\) \{/, '$& return;'],
  [/var navigationRef = /, '$&globalThis.navigation = '],
]
let bundle = readFileSync(file, 'utf8')
for (const [found, replacement] of changes) {
  if (bundle.search(found) < 0) throw new Error(`The bundle has changed, it lacks: ${found}`)
  bundle = bundle.replace(found, text => replacement.replace('$&', text))
}

// --- The phone

let place = 'Start'
let lastStir = 0
let openRequests = 0
const faults = new Map<string, Set<string>>()

/** Libraries write these on every phone. */
const isKnown = (text: string) => text.includes("getViewManagerConfig('getConstants')")

function report(problem: any) {
  const text = String(problem?.stack ?? problem)
  if (isKnown(text)) return
  const lines = text.split('\n').filter(line => !/reactConsoleErrorHandler|at Object\.error/.test(line))
  const found = faults.get(place) ?? new Set()
  faults.set(place, found.add(lines.slice(0, 5).join('\n').slice(0, 1000)))
}
process.on('unhandledRejection', report)
process.on('uncaughtException', report)

async function request(method: string, url: string, headers: [string, string][], body?: string) {
  if (url.startsWith('https://reports.example')) return { status: 200, url, headers: [], text: '{}' }
  openRequests++
  try {
    const local = url.startsWith(standIn.url) ? url : url.replace(/^https?:\/\//, `${standIn.url}/outside/`)
    const own = /^(host|content-length|connection|accept-encoding)$/i
    const passed = headers.filter(([name]) => !own.test(name))
    const answer = await fetch(local, { method, headers: passed, body: body ?? undefined, redirect: 'manual' })
    return { status: answer.status, url, headers: [...answer.headers], text: await answer.text() }
  } finally {
    openRequests--
    lastStir = Date.now()
  }
}

const login = { accessToken: 'token', idToken: '', refreshToken: '', tokenType: 'Bearer', scope: '', expiresAt: 9e9 }
const phone: any = vm.createContext({
  setTimeout: (task: () => void, ms?: number, ...rest: []) => Number(setTimeout(task, ms, ...rest)),
  setInterval: (task: () => void, ms?: number) => Number(setInterval(task, ms)),
  clearTimeout: (id: number) => clearTimeout(id),
  clearInterval: (id: number) => clearInterval(id),
  TextEncoder,
  btoa,
  atob,
  nitroVersion,
  credentials: isPlayer && login,
  request,
  report,
  stir: () => void (lastStir = Date.now()),
})
const run = (code: string, filename: string) => vm.runInContext(code, phone, { filename })

/** Until all answers have come and nothing is drawn any more; screens with a countdown never rest. */
async function settle(quietMs: number, atMostMs: number) {
  const end = Date.now() + atMostMs
  lastStir = Date.now()
  while (Date.now() < end && (openRequests || Date.now() - lastStir < quietMs)) await wait(10)
}

let rootTag = 1
async function launch() {
  rootTag += 10
  phone.callable.AppRegistry().runApplication('main', { rootTag, initialProps: {} })
  await settle(500, 15_000)
}

const getTexts = (node: any): string[] => (node.props.text ? [node.props.text] : node.children.flatMap(getTexts))
const getShown = () => new Set<string>(phone.roots[rootTag].flatMap(getTexts))

// --- The visit

/** Closing these ends the login, so they come last. */
const lastPlaces = ['GamingSessionLogoutFormSheet']
let visited = 1

async function visit(name: string, open: () => void) {
  place = name
  visited++
  const before = getShown()
  open()
  await settle(60, 1500)
  const shown = [...getShown()].filter(text => !before.has(text))
  if (process.env.SHOW) console.log(`${name}: ${shown.join(' | ')}`)
  const isBroken = shown.some(text => /went wrong|Failed to load/.test(text))
  if (isPlayer && isBroken) report(`It shows: ${shown.join(' | ')}`)
}

/** Opens a page of the CMS, then the screens that exist only in its stack. */
async function visitPage(urlIdentifier: string, params: Record<string, unknown>) {
  const { navigation } = phone
  await visit(`Page ${urlIdentifier}`, () => navigation.navigate('Root', { urlIdentifier }))
  const root = navigation.getRootState()
  let stack = root
  while (stack.routes[stack.index].state) stack = stack.routes[stack.index].state
  const known = [...root.routeNames, stack.routes[0].name]
  for (const name of stack.routeNames.filter((name: string) => !known.includes(name))) {
    const payload = { name, params: params[name] }
    await visit(name, () => navigation.dispatch({ type: 'NAVIGATE', payload, target: stack.key }))
  }
}

try {
  run(lacks.map(name => `delete ${name}`).join('\n'), 'engine')
  for (const name of ['native.js', 'nativeLibraries.js'])
    run(readFileSync(new URL(name, import.meta.url), 'utf8'), name)
  run(bundle, 'app')
  await launch()
  const { navigation } = phone
  if (!navigation.isReady()) throw new Error('The app does not get past its start.')
  const params: Record<string, unknown> = getScreenParams(world)
  const { routeNames } = navigation.getRootState()
  const pages = new Map(world.content.pages.map(page => [page.pageType, page.urlIdentifier]))
  for (const page of pages.values()) await visitPage(String(page), params)
  const names: string[] = routeNames.filter((name: string) => !lastPlaces.includes(name))
  for (const name of [...names, ...lastPlaces]) {
    await visit(name, () => navigation.navigate(name, params[name]))
    if (!navigation.isReady()) await launch()
    else if (navigation.canGoBack()) navigation.dispatch({ type: 'POP_TO_TOP' })
    // This one is there only during a login.
    const isLoggedIn = navigation.getRootState().routeNames.includes('DepositStatus')
    if (isPlayer && !isLoggedIn && !lastPlaces.includes(name)) {
      report('The login has ended. If that is right, the screen belongs among the last ones of e2e/phone/main.ts.')
      break
    }
  }
} catch (error) {
  report(error)
}

for (const [name, texts] of faults) console.log(`✗ ${name}\n  ${[...texts].join('\n  ')}`)
const { REPORT } = process.env
if (REPORT)
  writeFileSync(REPORT, JSON.stringify({ numPassedTests: visited - faults.size, numFailedTests: faults.size }))
process.exit(faults.size ? 1 : 0)
