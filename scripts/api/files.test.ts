import { readFileSync } from 'node:fs'
import { getApiFiles } from './files'

test('src/store/api is what `npm run api` writes from the tables of operations', async () => {
  for (const [path, text] of Object.entries(await getApiFiles())) expect(readFileSync(path, 'utf8')).toBe(text)
})
