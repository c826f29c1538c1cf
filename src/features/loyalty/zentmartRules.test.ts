import { getZentmartSuggestions } from './zentmartRules'

const items = [
  ['Free spins', 45],
  ['Spin boost', 60],
  ['Dinner', 900],
  ['Cinema', 500],
  ['Vault key', 30],
  ['Spin of yesterday', 40, 1],
].map(([title, price, expiryDate]) => ({
  shopItemId: `${title}`,
  title: `${title}`,
  price: Number(price),
  expiryDate: Number(expiryDate ?? 0),
}))

test.each([
  { case: 'the dearest of what is affordable', pattern: '', zentils: 60, titles: ['Spin boost', 'Free spins'] },
  { case: 'then the cheapest of the rest', pattern: '', zentils: 44, titles: ['Vault key', 'Free spins'] },
  { case: 'the cheapest for an empty purse', pattern: 'i', zentils: 0, titles: ['Free spins', 'Spin boost'] },
  {
    case: 'only what the pattern finds, letter for letter',
    pattern: 'Spin|Cin',
    zentils: 0,
    titles: ['Spin boost', 'Cinema'],
  },
  { case: 'anything for a broken pattern', pattern: '(', zentils: 900, titles: ['Dinner', 'Cinema'] },
  {
    case: 'anything for a pattern that might never end',
    pattern: '(D+)+x',
    zentils: 900,
    titles: ['Dinner', 'Cinema'],
  },
])('suggests $case', ({ pattern, zentils, titles }) => {
  expect(getZentmartSuggestions(items, pattern, zentils, 1000).map(item => item?.title)).toEqual(titles)
})

test('items on their way come last, also where a pattern will choose', () => {
  expect(getZentmartSuggestions([undefined, items[0]], '', 0, 0)).toEqual([items[0], undefined])
  expect(getZentmartSuggestions([undefined, undefined], 'spin', 0, 0)).toStrictEqual([undefined, undefined])
})
