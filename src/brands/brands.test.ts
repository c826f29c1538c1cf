import { existsSync } from 'node:fs'
import { brands } from './brands'

test.each(Object.keys(brands))('%s has icons, which `npm run assets` draws', brand => {
  for (const name of ['icon', 'adaptive-icon'])
    expect([name, existsSync(`native/icons/${brand}/${name}.png`)]).toEqual([name, true])
})
