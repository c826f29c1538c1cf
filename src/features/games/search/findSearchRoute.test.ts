import { findSearchRoute } from './findSearchRoute'

const routes = ['Root', 'SearchGames', 'FilterFormSheet', 'Root', 'SearchGames', 'FilterFormSheet'].map(
  (name, index) => ({ name, key: String(index) }),
)

test.each([
  { where: 'the lower search', key: '1', found: '1' },
  { where: 'its sheet', key: '2', found: '1' },
  { where: 'the upper search', key: '4', found: '4' },
  { where: 'its sheet', key: '5', found: '4' },
  { where: 'a place below both', key: '0', found: undefined },
])('$where ($key) changes the filters of $found', ({ key, found }) => {
  expect(findSearchRoute(routes, key)?.key).toBe(found)
})
