// Splits the browser build into what the first screen can reach, in files that browsers parse side by side, and what only
// screens need that a player opens later. Our code asks for those with `require`, for all else with `import`.
const { createHash } = require('node:crypto')
const { sep } = require('node:path')

const FIRST_FILES = 4

const isOurs = path => !path.includes(`${sep}node_modules${sep}`)

/** Pictures are asked for with `require` too. */
const isLaterScreen = (path, { absolutePath, data }) =>
  data.data.isESMImport === false && isOurs(path) && isOurs(absolutePath) && absolutePath.endsWith('.tsx')

/** The ids of all modules that the first screen can reach. */
function findFirst({ dependencies }, entry, getId) {
  const found = new Set([entry])
  // A set also goes through what is added to it on the way.
  for (const path of found)
    for (const dependency of dependencies.get(path)?.dependencies.values() ?? [])
      if (dependency.absolutePath && !isLaterScreen(path, dependency)) found.add(dependency.absolutePath)
  return new Set([...found].map(getId))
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
  // React draws a screen that throws a promise once that is kept.
  globalThis.__registerSegment(0, () => {
    if (!isThere) throw load()
  })
  addEventListener('load', () => setTimeout(load, 1000))
}

function split(bundle, firstIds) {
  // Each module is one call; the last of them is followed by those that start the app.
  const [, runtime, modules, start] = /^(.*?)(^__d\(.*)(^__r\(.*)$/ms.exec(bundle.source)
  const first = []
  const later = []
  let part = first
  for (const text of modules.split(/^(?=__d\()/m)) {
    const id = /,(\d+),[^,]*?(?:\[[\d,]*\]|\{.*\})\);\s*$/.exec(text)?.[1]
    if (id) part = firstIds.has(Number(id)) ? first : later
    part.push(text)
  }

  const toFile = (source, isAsync) => {
    const hash = createHash('md5').update(source).digest('hex')
    const filename = bundle.filename.replace(/[^-]+(?=\.js$)/, hash)
    return { ...bundle, filename, source, metadata: { ...bundle.metadata, isAsync } }
  }
  const laterFile = toFile(later.join(''), true)
  const text = `${runtime}${first.join('')}(${loadLater})('/${laterFile.filename}');\n${start}`
  const files = ['']
  for (const line of text.split(/^(?=__d\()/m)) {
    if (files.at(-1).length > text.length / FIRST_FILES) files.push('')
    files[files.length - 1] += line
  }
  return [...files.map(source => toFile(source, false)), laterFile]
}

exports.withLaterScreens = config => {
  const serialize = config.serializer.customSerializer
  config.serializer.customSerializer = Object.assign(async (entry, preModules, graph, options) => {
    const result = await serialize(entry, preModules, graph, options)
    const { platform, dev } = graph.transformOptions
    if (platform !== 'web' || dev || !result.artifacts) return result
    const getId = path => options.createModuleId(path, { platform, environment: 'client' })
    const first = findFirst(graph, entry, getId)
    const artifacts = result.artifacts.flatMap(artifact =>
      artifact.type === 'js' && !artifact.metadata.isAsync ? split(artifact, first) : artifact,
    )
    return { ...result, artifacts }
  }, serialize)
  return config
}
