import { readdirSync, readFileSync } from 'node:fs'
import { join, posix } from 'node:path'

/** Lowest first: each imports only from those before it. What isn't named here, such as App.tsx, stands above them all. */
const layers = [
  'brands',
  'base',
  'platform',
  'theme',
  'i18n',
  'design-system',
  'login',
  'store',
  'core',
  'common',
  'features',
  'navigation',
  // They only list what is below, for code built on this app.
  'core/index.ts',
  'common/index.ts',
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
      return `src/${file} imports ${imported}, which lies above it. Only "import type" may go up.`
    }),
  )
  expect(faults).toEqual([])
})
