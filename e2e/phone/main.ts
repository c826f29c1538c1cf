// Starts the app as phones get it, without a phone: in Node, less what the phone's script engine lacks, with a native
// side that answers little (native*.js). Opens every screen; a screen fails when anything writes or throws an error. Then
// opens them again with members missing in the back end's answers: a screen may show less, but must not fail.
//   node --import tsx e2e/phone/main.ts <bundle> [BGC|KSA|DGOJ]
// The bundle is that of `expo export --platform android --no-bytecode --no-minify`; without a regulator a visitor comes.
// SHOW=1 also writes what each screen shows; SEED=5,6 chooses what is missing, and opens the screens only that way.
import { readFileSync, writeFileSync } from 'node:fs'
import { setTimeout as wait } from 'node:timers/promises'
import vm from 'node:vm'
import { version as nitroVersion } from 'react-native-nitro-modules/package.json'
import type { TenantName } from '../../src/brands/config.types'
import type { AppParamList } from '../../src/core/screens/AppStack'
import { toNothing } from '../../src/store/helpers/nothing'
import { startStandIn } from '../../standin/server'
import { buyEntry } from '../../standin/tournamentEntries'
import { leaveOut } from './leaveOut'
import { getScreenParams } from './screenParams'

const tenants: Record<string, TenantName> = { BGC: 'VelmoraBE', KSA: 'VelmoraNL', DGOJ: 'DravenaES' }
const [file = '', player = 'visitor'] = process.argv.slice(2)
const isPlayer = player in tenants
/** What is missing in the answers of the later rounds. */
const SEEDS = [`${player}1`, `${player}2`]
const { SEED } = process.env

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
  [/var client = (?=new )/, '$&globalThis.client = '],
]
let bundle = readFileSync(file, 'utf8')
for (const [found, replacement] of changes) {
  if (bundle.search(found) < 0) throw new Error(`The bundle has changed, it lacks: ${found}`)
  bundle = bundle.replace(found, text => replacement.replace('$&', text))
}

// --- The phone

let place = 'Start'
/** Chooses which members the answers lack; none at first. */
let seed: string | undefined
let lastStir = 0
let openRequests = 0
const faults = new Map<string, Set<string>>()

/** Libraries write these on every phone. */
const isKnown = (text: string) => text.includes("getViewManagerConfig('getConstants')")

function report(problem: any) {
  const text = String(problem?.stack ?? problem)
  if (isKnown(text)) return
  const lines = text.split('\n').filter(line => !/reactConsoleErrorHandler|at Object\.error/.test(line))
  const title = seed ? `${place} with SEED=${seed}` : place
  const found = faults.get(title) ?? new Set()
  faults.set(title, found.add(lines.slice(0, 5).join('\n').slice(0, 1000)))
}
process.on('unhandledRejection', report)
process.on('uncaughtException', report)

/** The one call whose answer breaks off, by its method and path. */
let cut: string | undefined

/** The services whose records may lack members. Those of the CMS name theirs in their schema. */
const backEnds = /\/(portalapi|boosterpack-api)\/|^https:\/\/crm\./

async function request(method: string, url: string, headers: [string, string][], body?: string) {
  if (url.startsWith('https://reports.example')) return { status: 200, url, headers: [], text: '{}' }
  openRequests++
  try {
    const local = url.startsWith(standIn.url) ? url : url.replace(/^https?:\/\//, `${standIn.url}/outside/`)
    const own = /^(host|content-length|connection|accept-encoding)$/i
    const passed = headers.filter(([name]) => !own.test(name))
    const answer = await fetch(local, { method, headers: passed, body: body ?? undefined, redirect: 'manual' })
    const text = await answer.text()
    const { pathname } = new URL(url)
    const isRecord = backEnds.test(url) && answer.headers.get('content-type')?.includes('json')
    return {
      status: answer.status,
      url,
      headers: [...answer.headers],
      isCut: cut === `${method} ${pathname}`,
      text: seed && answer.ok && isRecord && text ? JSON.stringify(leaveOut(JSON.parse(text), seed, pathname)) : text,
    }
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

/** Waits until all answers have come and nothing is drawn any more, or `atMostMs` if a countdown never stops. */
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
  if (!phone.navigation.isReady()) throw new Error('The app does not get past its start.')
}

/** Starts the app again, with nothing read yet. */
async function restart() {
  phone.RN$stopSurface(rootTag)
  phone.client.clear()
  await launch()
}

const getTexts = (node: any): string[] => (node.props.text ? [node.props.text] : node.children.flatMap(getTexts))
const getShown = () => new Set<string>(phone.roots[rootTag].flatMap(getTexts))

// --- The visit

/** Closing these ends the login, so they come last. */
const lastPlaces = ['GamingSessionLogoutFormSheet']
/** These show values as they are. */
const forDevelopers = ['Debug', 'AppStorage', 'QueryClient', 'AuthenticatedStartup', 'ConfigurationSettings']
let visited = 1

async function visit(name: string, open: () => void) {
  place = name
  visited++
  const before = getShown()
  phone.announced.length = 0
  open()
  await settle(60, seed ? 500 : 1500)
  const shown = [...getShown()].filter(text => !before.has(text))
  const isOpen = !seed && phone.navigation.getCurrentRoute()?.name === name
  const hasName = name.endsWith('FormSheet') || !!phone.navigation.getCurrentOptions()?.title
  if (isOpen && hasName && !phone.announced.length) report('A screen reader says nothing when it opens.')
  if (process.env.SHOW) console.log(`${name}: ${shown.join(' | ')}; read out: ${phone.announced.join(' | ')}`)
  // Where something is missing a screen may say so.
  const isBroken = !seed && isPlayer && shown.some(text => /went wrong|Failed to load/.test(text))
  const hasSlip = !forDevelopers.includes(name) && shown.some(text => /NaN|Invalid|undefined|null|\[object/.test(text))
  if (isBroken || hasSlip) report(`It shows: ${shown.join(' | ')}`)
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

async function visitPages(params: Record<string, unknown>) {
  // One page of each kind.
  const pages = new Map(world.content.pages.map(page => [page.pageType, page.urlIdentifier]))
  for (const page of pages.values()) await visitPage(String(page), params)
}

type Cut = { call: string; screen: keyof AppParamList; presses?: string[]; never?: RegExp }
/** Answers that break off, and what they must not be taken for. None may take the app away. */
const cuts: Cut[] = [
  {
    call: 'POST /portalapi/deposits',
    screen: 'DepositAmountSelection',
    presses: ['€20', 'ProcessPaymentButton'],
    never: /successful/,
  },
  { call: 'GET /portalapi/loginsessionlimits/active', screen: 'SessionLimits', never: /no active limit/ },
  { call: 'GET /portalapi/configuration/settings', screen: 'SettingsOverview' },
]

/** Presses a control by its text or its test id. */
function press(name: string) {
  const find = (node: any, control?: any): any[] =>
    [node.props.text, node.props.testID].includes(name)
      ? [node.props.focusable ? node : control]
      : node.children.flatMap((child: any) => find(child, node.props.focusable ? node : control))
  const [found] = phone.roots[rootTag].flatMap((node: any) => find(node))
  if (found) phone.fire(found.handle, 'topClick', {})
  else report(`Nothing to press: ${name}`)
}

/** Opens a screen, and presses what it takes, while one answer breaks off. */
async function visitCut({ call, screen, presses = [], never }: Cut, params: unknown) {
  place = `${screen} when ${call} breaks off`
  cut = call
  visited++
  await restart()
  const before = getShown()
  phone.navigation.navigate(screen, params)
  await settle(500, 5000)
  for (const text of presses) {
    press(text)
    await settle(500, 5000)
  }
  // Reads are repeated before they count as failed.
  if (call.startsWith('GET')) await wait(4000)
  const shown = [...getShown()].filter(text => !before.has(text))
  if (process.env.SHOW) console.log(`${place}: ${shown.join(' | ')}`)
  if (shown.some(text => never?.test(text))) report(`It shows: ${shown.join(' | ')}`)
  cut = undefined
}

/** Opens these screens, one after the other. */
async function visitAll(names: string[], params: Record<string, any>) {
  const { navigation } = phone
  for (const name of names) {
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
}

/** Opens everything once more, with answers that lack what this seed chooses. */
async function openAllWithout(someSeed: string, names: string[], params: Record<string, unknown>) {
  seed = someSeed
  place = 'Start'
  try {
    await restart()
    const given = toNothing(leaveOut(params, seed, '', 2)) as typeof params
    await visitPages(given)
    // The list of missions fills in what is missing.
    await visitAll(names, { ...given, MissionDetailsFormSheet: params.MissionDetailsFormSheet })
  } catch (error) {
    report(error)
  }
  seed = undefined
}

try {
  run(lacks.map(name => `delete ${name}`).join('\n'), 'engine')
  for (const name of ['native.js', 'nativeLibraries.js'])
    run(readFileSync(new URL(name, import.meta.url), 'utf8'), name)
  run(bundle, 'app')
  await launch()
  const params: Record<string, unknown> = getScreenParams(world)
  const { routeNames } = phone.navigation.getRootState()
  const names = routeNames.filter((name: string) => !lastPlaces.includes(name))
  if (!SEED) {
    await visitPages(params)
    await visitAll(names, params)
  }
  for (const next of SEED?.split(',') ?? SEEDS) await openAllWithout(next, names, params)
  // The same for all players, so once is enough.
  if (player === 'BGC' && !SEED) for (const one of cuts) await visitCut(one, params[one.screen])
  if (!SEED) await visitAll(lastPlaces, params)
} catch (error) {
  report(error)
}

for (const [name, texts] of faults) console.log(`✗ ${name}\n  ${[...texts].join('\n  ')}`)
const { REPORT } = process.env
if (REPORT)
  writeFileSync(REPORT, JSON.stringify({ numPassedTests: visited - faults.size, numFailedTests: faults.size }))
process.exit(faults.size ? 1 : 0)
