import { getRegionNames } from './regionNames'

test.each([
  ['en-GB', 'BE', 'Belgium'],
  ['nl-BE', 'de', 'Duitsland'],
  ['zh-CN', 'AD', '安道尔'],
  ['uk', 'ZW', 'Зімбабве'],
  ['nl', 'XX', undefined],
  ['xx', 'BE', undefined],
])('in %s, %s is called %s', (locale, code, name) => {
  expect(getRegionNames(locale)(code)).toBe(name)
})
