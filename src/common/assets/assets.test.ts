import { readdirSync, statSync } from 'node:fs'
import { join } from 'node:path'
import * as assets from './index'

test('every file has its export, named after folder and file', () => {
  const files = readdirSync(__dirname, { withFileTypes: true })
    .filter(entry => entry.isDirectory())
    .flatMap(({ name: folder }) => readdirSync(join(__dirname, folder)).map(file => join(folder, file)))
  const names = files.map(file =>
    file.replace(/\.\w+$/, '').replace(/[/\\-](\w)/g, (_, letter: string) => letter.toUpperCase()),
  )
  expect(Object.keys(assets).toSorted()).toEqual(names.toSorted())
  expect(files.filter(file => statSync(join(__dirname, file)).size < 400)).toEqual([])
})
