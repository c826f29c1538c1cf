import { writeFileSync } from 'node:fs'
import { getApiFiles } from './files'

for (const [path, text] of Object.entries(await getApiFiles())) writeFileSync(path, text)
