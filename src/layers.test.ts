import { readdirSync, readFileSync } from 'node:fs'
import { join, posix } from 'node:path'

/** Lowest first: each imports only from those before it. What isn't named here, such as App.tsx, stands above them all. */
const layers = [
  // Constants alone.
  'store/enums',
  'platform/config',
  'brands',
  'platform',
  'theme',
  'i18n',
  'core/base',
  'design-system',
  'store',
  'core',
  'common',
  'features',
  'navigation',
]

/** What may be imported from below all the same. */
const exceptions = [
  { to: /^core\/base\//, because: 'helpers for text, numbers, time and storage are open to all' },
  {
    from: /^store\//,
    to: /^core\/(session\/(identity|login|useAuthStore)|device\/appearance)$/,
    because: 'requests carry the login and the look, and a refused one ends the login',
  },
  {
    from: /^(common|core)\/index\.ts$/,
    to: /^(common|features)\//,
    because: 'they list what many screens use, and nothing in their own layer imports them',
  },
]

const IMPORT = /^(?:import|export) (?!type\b)(?:[^'"]*?\bfrom )?'([^']+)'|\b(?:import|require)\('([^']+)'\)/gm

/** The place of a file or folder in the list. */
function getHeight(path: string) {
  const names = layers.filter(layer => `${path}/`.startsWith(`${layer}/`))
  // The longest name is the closest.
  const [name] = names.sort((a, b) => b.length - a.length)
  return name ? layers.indexOf(name) : layers.length
}

test('layers import downwards', () => {
  const files = readdirSync(__dirname, { recursive: true, encoding: 'utf8' })
    .filter(file => /\.tsx?$/.test(file))
    .map(file => file.replaceAll('\\', '/'))
  const faults = files.flatMap(file =>
    [...readFileSync(join(__dirname, file), 'utf8').matchAll(IMPORT)].flatMap(([, name, lateName]) => {
      const imported = (name ?? lateName)!
      const path = imported.startsWith('.') ? posix.join(file, '..', imported) : imported.replace(/^@\//, '')
      const isOurs = /^(\.|@\/)/.test(imported) && !path.startsWith('..')
      if (!isOurs || getHeight(path) <= getHeight(file)) return []
      if (exceptions.some(({ from = /^/, to }) => from.test(file) && to.test(path))) return []
      return `src/${file} imports ${imported}, which lies above it. Only "import type" may go up.`
    }),
  )
  expect(faults).toEqual([])
})
