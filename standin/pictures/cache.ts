import { createHash } from 'node:crypto'
import { mkdirSync, readdirSync, readFileSync } from 'node:fs'
import { readFile, rename, writeFile } from 'node:fs/promises'
import { join } from 'node:path'
import { fileURLToPath } from 'node:url'

const own = fileURLToPath(new URL('.', import.meta.url))
/** Changes with every file that pictures are made of. */
const version = createHash('sha1')
for (const entry of readdirSync(own, { recursive: true, withFileTypes: true }))
  if (entry.isFile()) version.update(readFileSync(join(entry.parentPath, entry.name)))

const folder = new URL(`../../node_modules/.cache/pictures-${version.digest('hex').slice(0, 12)}/`, import.meta.url)
mkdirSync(folder, { recursive: true })

const pictures = new Map<string, Promise<Uint8Array<ArrayBuffer>>>()

/** Makes a picture once and keeps it, also for later runs and for those beside this one. */
export function keepPicture(address: string, paint: () => Promise<Uint8Array<ArrayBuffer>>) {
  const file = new URL(createHash('sha1').update(address).digest('hex'), folder)
  async function make() {
    const picture = await paint()
    const draft = new URL(`${file.href}.${process.pid}`)
    // Nobody ever reads half a picture; without room on the disk it is only made again next time.
    await writeFile(draft, picture)
      .then(() => rename(draft, file))
      .catch(() => undefined)
    return picture
  }
  const picture = pictures.get(address) ?? readFile(file).then(content => new Uint8Array(content), make)
  pictures.set(address, picture)
  return picture
}
