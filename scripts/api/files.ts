import { readdirSync } from 'node:fs'
import type { Kind, Operation } from '@/store/operation'

const OPERATIONS = 'src/store/operations'
const note = '// Written by `npm run api` from the tables of operations. Change those.\n'

const readMembers = (name: string) => [`get${name}QueryKey`, `use${name}QueryOptions`, `use${name}`]

/** What each operation gives its callers, beside its address and its plain call. */
const members: Record<Kind, (name: string) => string[]> = {
  read: readMembers,
  postRead: readMembers,
  paged: name => [
    ...readMembers(name),
    `get${name}InfiniteQueryKey`,
    `use${name}InfiniteQueryOptions`,
    `use${name}Infinite`,
  ],
  write: name => [`get${name}MutationKey`, `use${name}MutationOptions`, `use${name}`],
}

type Area = { source: string; table: string; operations: Record<string, Operation> }

const lines = <Item>(items: Item[], write: (item: Item) => string) => items.map(item => `${write(item)}\n`).join('')

const list = (folder: string) =>
  readdirSync(folder)
    .map(file => file.replace('.ts', ''))
    .sort()

/** `source` is how other files import it. */
async function readArea(file: string, source = file.replace('src', '@')): Promise<Area> {
  const [[table, operations] = [], ...others] = Object.entries<Record<string, Operation>>(await import(`../../${file}`))
  if (!table || !operations || others.length) throw new Error(`${file}.ts must export one table of operations.`)
  return { source, table, operations }
}

const writeArea = ({ source, table, operations }: Area, request?: string) => `${note}
import { createFamily } from '@/store/family'
import { ${table} } from '${source}'
${request ? `import { ${request} } from './${request}'\n` : ''}
export const {
${lines(
  Object.entries(operations).flatMap(([name, { kind }]) => [`get${name}Url`, `use${name}Hook`, ...members[kind](name)]),
  member => `  ${member},`,
)}} = createFamily(${request ? `${table}, ${request}` : table})
`

/** The text of every file that `npm run api` writes, by its path. */
export async function getApiFiles(): Promise<Record<string, string>> {
  const names = list(OPERATIONS)
  const areas = await Promise.all(names.map(name => readArea(`${OPERATIONS}/${name}`)))
  const service = await readArea('src/store/booster-pack-client/operations', './operations')
  const records = [
    ...names.map(name => `operations/${name}`),
    ...list('src/store/records').map(name => `records/${name}`),
  ]

  return {
    ...Object.fromEntries(areas.map((area, index) => [`src/store/api/${names[index]}.ts`, writeArea(area)])),
    'src/store/api/index.ts': `${note}
${lines(names, name => `export * from './${name}'`)}${lines(records, file => `export type * from '@/store/${file}'`)}`,
    'src/store/api/operations.ts': `${note}
${lines(areas, ({ source, table }) => `import { ${table} } from '${source}'`)}
/** Every operation of the back end by name; the stand-in answers from this table. */
export const operations = {
${lines(areas, ({ table }) => `  ...${table},`)}}
`,
    'src/store/booster-pack-client/api.ts': writeArea(service, 'useCustomInstance'),
  }
}
