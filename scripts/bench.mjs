// npm run bench: how quick the app starts and scrolls, and how large it is. It prints a table and never fails a build.
import { once } from 'node:events'
import { cpSync, mkdtempSync, readdirSync, readFileSync, rmSync, statSync, symlinkSync, writeFileSync } from 'node:fs'
import { createServer } from 'node:http'
import { tmpdir } from 'node:os'
import { basename, join } from 'node:path'
import { json } from 'node:stream/consumers'
import { gzipSync } from 'node:zlib'
import { register } from 'tsx/esm/api'
import { buildApp, findChromium, getBrowser, root, run, setUp, stop } from './setup.mjs'

const RUNS = 9

console.log('Measuring how the app starts and scrolls, beside an empty one, and how large it is (about five minutes) …')

await setUp()
await getBrowser()
buildApp()
register()
const { chromium } = await import('playwright-core')
const { startStandIn } = await import('../standin/server.ts')
const { createGames } = await import('../standin/games.ts')
const folder = mkdtempSync(join(tmpdir(), 'casino-bench-'))

/** The same project with another entry, so that both apps are built alike. */
function exportEmptyApp() {
  const project = join(folder, 'empty')
  const files = [
    'src',
    'bench',
    'native',
    'scripts',
    'app.config.ts',
    'babel.config.cjs',
    'metro.config.cjs',
    'build-settings.cjs',
    'tsconfig.json',
    'package.json',
  ]
  for (const name of files) cpSync(join(root, name), join(project, name), { recursive: true })
  symlinkSync(join(root, 'node_modules'), join(project, 'node_modules'), 'junction')
  const description = JSON.parse(readFileSync(join(root, 'package.json'), 'utf8'))
  writeFileSync(join(project, 'package.json'), JSON.stringify({ ...description, main: 'bench/index.ts' }))
  return exportApp('web', join(folder, 'empty-dist'), project)
}

function exportApp(platform, target, cwd = root) {
  const env = { CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', GEOLOCATION_SECRET: '' }
  const { isGood, output } = run('npx', ['expo', 'export', '--platform', platform, '--output-dir', target], {
    cwd,
    env,
  })
  if (!isGood) stop(output.split('\n').slice(-20).join('\n'))
  return target
}

const list = path => (statSync(path).isDirectory() ? readdirSync(path).flatMap(name => list(join(path, name))) : [path])
const median = values => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)]
const megabytes = bytes => `${(bytes / 1e6).toFixed(2)} MB`

const browser = await chromium.launch({ executablePath: findChromium() })

/** Runs in the page: measures three visits until `isReady`, reloading the page in between, and reports the times. */
function watch(isReady, address) {
  if (!isReady()) return void requestAnimationFrame(() => watch(isReady, address))
  const times = [...JSON.parse(sessionStorage.getItem('times') ?? '[]'), performance.now()]
  sessionStorage.setItem('times', JSON.stringify(times))
  // Long enough for the copy on the device to be written.
  if (times.length < 3) setTimeout(() => location.assign('/'), 2500)
  else navigator.sendBeacon(address, JSON.stringify(times))
}

/**
 * Milliseconds from opening the address until `isReady`, for three visits: the first one, a second one during which the
 * browser writes its code cache, and one after that. No debugger is attached, as it would slow the page down.
 */
async function measureStart(build, isReady) {
  const home = createServer().listen(0, '127.0.0.1')
  await once(home, 'listening')
  const app = mkdtempSync(join(folder, 'watched-'))
  cpSync(build, app, { recursive: true })
  const page = readFileSync(join(app, 'index.html'), 'utf8')
  const script = `<script>${watch};watch(${isReady},'http://127.0.0.1:${home.address().port}')</script>`
  writeFileSync(join(app, 'index.html'), page.replace('<head>', `<head>${script}`))
  const { url, close } = await startStandIn({ app })

  const session = await browser.newBrowserCDPSession()
  const runs = []
  while (runs.length < RUNS) {
    const { browserContextId } = await session.send('Target.createBrowserContext')
    const answer = once(home, 'request')
    await session.send('Target.createTarget', { url, browserContextId, width: 390, height: 844, newWindow: true })
    const [request, response] = await answer
    runs.push(await json(request))
    response.end()
    await session.send('Target.disposeBrowserContext', { browserContextId })
  }
  await close()
  home.close()
  return [0, 1, 2].map(visit => median(runs.map(times => times[visit])))
}

/** Runs in the page: whether a game's picture is to be seen. */
const showsGame = () =>
  [...document.images].some(
    ({ src, complete, naturalWidth }) => complete && naturalWidth > 0 && decodeURIComponent(src).includes('/game/'),
  )
const showsRows = () => !!document.querySelector('[data-testid=ready]')?.textContent

/**
 * Counts frames longer than 50 ms while the page's longest list scrolls from top to bottom. With a `slowdown`, the
 * processor is that many times slower, and the list scrolls by a window's height at a time, a hundred times at most.
 */
async function countLongFrames(url, slowdown = 1) {
  const page = await browser.newPage({ viewport: { width: 390, height: 844 } })
  await page.goto(url)
  await page.waitForTimeout(4000)
  const session = await page.context().newCDPSession(page)
  await session.send('Emulation.setCPUThrottlingRate', { rate: slowdown })
  const result = await page.evaluate(async isPaged => {
    const [longest] = [...document.querySelectorAll('div')].sort(
      (a, b) => b.scrollHeight - b.clientHeight - (a.scrollHeight - a.clientHeight),
    )
    const limit = isPaged ? 100 * longest.clientHeight : Infinity
    let longFrames = 0
    let frames = 0
    let last = performance.now()
    while (longest.scrollTop + longest.clientHeight < Math.min(longest.scrollHeight - 2, limit) && frames < 8000) {
      // A player's flick covers a window in some 20 frames, and another 20 pass before the next.
      if (!isPaged) longest.scrollTop += longest.scrollHeight / 5000
      else if (frames % 40 < 20) longest.scrollTop += longest.clientHeight / 20
      const now = await new Promise(requestAnimationFrame)
      if (now - last > 50) longFrames++
      last = now
      frames++
    }
    return `${longFrames} of ${frames}`
  }, slowdown > 1)
  await page.close()
  return result
}

const emptyApp = exportEmptyApp()
const start = await measureStart('dist', showsGame)
const bare = await measureStart(emptyApp, showsRows)

const app = await startStandIn()
const empty = await startStandIn({ app: emptyApp })

const world = app.reset()
world.games = createGames(5000)
const answer = world.rest.GetGamesV2
// One page of all games, so that the whole list can be scrolled.
world.rest.GetGamesV2 = call =>
  answer({ ...call, query: { ...call.query, resultsPerPage: '5000', currentPageNumber: '0' } })
const scroll = await countLongFrames(`${app.url}/s?sorting=Alphabetical`)
const bareScroll = await countLongFrames(empty.url)
const slowScroll = await countLongFrames(`${app.url}/s?sorting=Alphabetical`, 4)
const bareSlowScroll = await countLongFrames(empty.url, 4)
await Promise.all([browser.close(), app.close(), empty.close()])

const page = readFileSync('dist/index.html', 'utf8')
const download = [
  'dist/index.html',
  ...list('dist').filter(file => file.endsWith('.js') && page.includes(basename(file))),
]
const bytecode = list(exportApp('android', join(folder, 'android'))).filter(file => file.endsWith('.hbc'))
const sum = (files, size) => files.reduce((total, file) => total + size(file), 0)

const ratio = visit =>
  `${Math.round(start[visit])} ms, ${(start[visit] / bare[visit]).toFixed(1)} times an empty app (${Math.round(bare[visit])} ms)`
console.log(`
first visit until a game shows     ${ratio(0)}
return until a game shows          ${ratio(1)}
third visit until a game shows     ${ratio(2)}
long frames over 5,000 games       ${scroll} (empty list: ${bareScroll})
by the window, at a quarter speed  ${slowScroll} (empty list: ${bareSlowScroll})
first download, compressed         ${megabytes(sum(download, file => gzipSync(readFileSync(file)).length))}
Android bytecode                   ${megabytes(sum(bytecode, file => statSync(file).size))}`)
rmSync(folder, { recursive: true, force: true })
