// Splits the browser build by when its code is needed: what reads the lobby's content ahead, what draws the first screen,
// and what only screens need that a player opens later. Those are the screens that navigators and their tables name.
// Without this the lobby shows its first game after 700 ms instead of 562, and on a return after 361 instead of 202.
const { createHash } = require('node:crypto')
const { basename, join, sep } = require('node:path')

const READ_AHEAD = join('src', 'navigation', 'root', 'readAhead.ts')
/** Browsers parse files side by side. */
const FIRST_FILES = 3

const isOurs = path => !path.includes(`${sep}node_modules${sep}`)
const isTable = path => /(NavigationStacks?|Navigator|tabScreens)\.tsx?$/.test(path)
const isScreen = path => /^[A-Z].*(Screens?|Modal|Sheet|WithAuthentication)(\.web)?\.tsx$/.test(basename(path))
/** The lobby, and the screens that may replace it when the connection fails and nothing can be fetched any more. */
const firstScreens = [
  'RootScreen',
  'GamesHomeScreen',
  'MissingPageScreen',
  'MaintenanceModal',
  'NoInternetConnectionModal',
  'TooManyRequestsModal',
]

const isLaterScreen = (path, { absolutePath }) =>
  isOurs(path) && isTable(path) && isScreen(absolutePath) && !firstScreens.includes(basename(absolutePath, '.tsx'))

/** A screen with another name would load with the first one, unnoticed. */
function checkNames({ dependencies }) {
  for (const [path, table] of dependencies) {
    if (!isOurs(path) || !/NavigationStacks?\.ts$/.test(path)) continue
    const components = [...table.dependencies.values()].map(({ absolutePath }) => basename(absolutePath ?? ''))
    const misnamed = components.find(name => /^[A-Z].*\.tsx$/.test(name) && !isScreen(name))
    if (misnamed)
      throw new Error(
        `${basename(path)} opens ${misnamed}: let its name end in Screen, Sheet, Modal or WithAuthentication.`,
      )
  }
}

/** A module and all that it can reach before another screen opens. */
function findReachable({ dependencies }, start) {
  const found = new Set([start])
  // This loop also visits the modules that are added to the set while it runs.
  for (const path of found)
    for (const dependency of dependencies.get(path)?.dependencies.values() ?? [])
      if (dependency.absolutePath && !isLaterScreen(path, dependency)) found.add(dependency.absolutePath)
  return found
}

/** Runs in the page: fetches the later file soon after the start, or as soon as a screen of it is opened. */
function loadLater(address) {
  let isThere = false
  let loading
  const load = () =>
    (loading ??= new Promise(resolve => {
      const script = document.createElement('script')
      script.src = address
      script.onload = () => resolve((isThere = true))
      // Without a connection the screen waits for the next try.
      script.onerror = () => setTimeout(() => resolve((loading = undefined)), 1000)
      document.head.append(script)
    }))
  // If a screen throws a promise, React draws the screen once the promise is fulfilled.
  globalThis.__registerSegment(0, () => {
    if (!isThere) throw load()
  })
  addEventListener('load', () => setTimeout(load, 1000))
}

function cut(text) {
  const files = ['']
  for (const line of text.split(/^(?=__d\()/m)) {
    if (files.at(-1).length > text.length / FIRST_FILES) files.push('')
    files[files.length - 1] += line
  }
  return files
}

function split(bundle, { aheadIds, firstIds, aheadId }) {
  // Each module is one call; the last of them is followed by those that start the app.
  const [, runtime, code, start] = /^(.*?)(^__d\(.*)(^__r\(.*)$/ms.exec(bundle.source)
  const parts = { ahead: '', first: '', later: '' }
  let part = 'first'
  for (const text of code.split(/^(?=__d\()/m)) {
    const id = Number(/,(\d+),[^,]*?(?:\[[\d,]*\]|\{.*\})\);\s*$/.exec(text)?.[1] ?? NaN)
    if (id >= 0) part = aheadIds.has(id) ? 'ahead' : firstIds.has(id) ? 'first' : 'later'
    parts[part] += text
  }

  const toFile = source => {
    const hash = createHash('md5').update(source).digest('hex')
    const filename = bundle.filename.replace(/[^-]+(?=\.js$)/, hash)
    return { ...bundle, filename, source, metadata: { ...bundle.metadata, isAsync: true } }
  }
  const later = toFile(parts.later)
  const loader = toFile(runtime)
  const ahead = aheadId === undefined ? [] : [`${parts.ahead}__r(${aheadId});`]
  const first = cut(`${parts.first}(${loadLater})('/${later.filename}');\n${start}`)
  const modules = [...ahead, ...first].map(toFile)
  // On a second visit browsers write a code cache. This delays plain scripts, but modules have already run by then.
  const tags = [
    `<script src="/${loader.filename}" defer></script>`,
    ...modules.map(({ filename }) => `<script src="/${filename}" type="module"></script>`),
  ]
  return [{ type: 'css-external', source: tags.join(''), metadata: {} }, loader, ...modules, later]
}

exports.withLaterScreens = config => {
  const serialize = config.serializer.customSerializer
  config.serializer.customSerializer = Object.assign(async (entry, preModules, graph, options) => {
    const result = await serialize(entry, preModules, graph, options)
    const { platform, dev } = graph.transformOptions
    if (platform !== 'web' || dev || !result.artifacts) return result
    checkNames(graph)
    const getId = path => options.createModuleId(path, { platform, environment: 'client' })
    const getIds = start => new Set(start ? [...findReachable(graph, start)].map(getId) : [])
    const ahead = [...graph.dependencies.keys()].find(path => path.endsWith(READ_AHEAD))
    const plan = { aheadIds: getIds(ahead), firstIds: getIds(entry), aheadId: ahead && getId(ahead) }
    const artifacts = result.artifacts.flatMap(artifact =>
      artifact.type === 'js' && !artifact.metadata.isAsync ? split(artifact, plan) : artifact,
    )
    return { ...result, artifacts }
  }, serialize)
  return config
}
