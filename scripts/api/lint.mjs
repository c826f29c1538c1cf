// A rule for oxlint: each write also has a bare hook, which may have the name of the app's own one and guards nothing.
import { readdirSync, readFileSync } from 'node:fs'

const store = new URL('../../src/store/', import.meta.url)
const files = [...readdirSync(new URL('api', store)).map(file => `api/${file}`), 'booster-pack-client/api.ts']
const bareWrites = files.flatMap(file =>
  [...readFileSync(new URL(file, store), 'utf8').matchAll(/get(\w+)MutationKey/g)].map(([, name]) => `use${name}`),
)

export default {
  meta: { name: 'house' },
  rules: {
    'guarded-writes': {
      create: context => ({
        ImportSpecifier(node) {
          const { name } = node.imported
          if (bareWrites.includes(name) && node.parent.source.value.startsWith('@/store'))
            context.report({ node, message: `Nothing guards this write. Send it by useWrite, with ${name}Hook.` })
        },
      }),
    },
  },
}
