import { splitNames } from './splitNames'

test.each([
  ['blue-kiln', ['blue-kiln']],
  ['blue', ['blue']],
  ['slots-live', ['slots', 'live']],
  ['live-casino', ['live-casino']],
  ['live-slots-blue-kiln-new', ['live', 'slots', 'blue-kiln', 'new']],
])('%s names %j', (text, names) => {
  expect(splitNames(text, ['live', 'casino', 'live-casino', 'slots', 'blue-kiln'])).toEqual(names)
})
