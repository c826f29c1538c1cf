import { appendContentLoaders, getNextPageParam, getPromotionNames, getTranslation, toQueryString } from '.'

test.each([
  [undefined, ''],
  [{ state: 'All', pageSize: 20, ids: [3, 5], search: undefined }, 'state=All&pageSize=20&ids=3&ids=5'],
  [{ a: null, b: undefined, ids: [] }, ''],
  [{ flag: false, enddate: 1.5 }, 'flag=false&enddate=1.5'],
  [{ q: 'a b&c' }, 'q=a+b%26c'],
])('query text of %j', (record, text) => expect(toQueryString(record)).toBe(text))

test.each([
  [{ currentPage: 0, pageSize: 20, totalItems: 45 }, 1],
  [{ currentPage: 2, pageSize: 20, totalItems: 45 }, undefined],
  [{ currentPage: 0, pageSize: 20, totalItems: 20 }, undefined],
  [{ pageSize: 0, totalItems: 20 }, undefined],
  [undefined, undefined],
])('page after %j', (paging, next) => expect(getNextPageParam(paging)).toBe(next))

test.each([
  { loaded: 0, paging: undefined, isPending: true, length: 20 },
  { loaded: 40, paging: { totalItems: 45 }, isPending: true, length: 45 },
  { loaded: 20, paging: { totalItems: 90 }, isPending: true, length: 40 },
  { loaded: 45, paging: { totalItems: 45 }, isPending: true, length: 45 },
  { loaded: 40, paging: { totalItems: 45 }, isPending: false, length: 40 },
])('$loaded entries become $length', ({ loaded, length, ...progress }) => {
  const items = Array<string>(loaded).fill('item')
  expect(appendContentLoaders(items, { pageSize: 20, ...progress })).toHaveLength(length)
})

// The tests run as a Dutch tenant.
test.each([
  ['FR', ['DE', 'NL', 'FR'], 'FR'],
  ['FR', ['DE', 'NL'], 'NL'],
  ['FR', ['DE', 'EN'], 'DE'],
  ['FR', [], ''],
] as const)('text in %s out of %j', (language, languages, content) => {
  const translations = languages.map(code => ({ language: code, content: code }))
  expect(getTranslation(translations, language)).toBe(content)
})

test('promotion names come in the order of their keys', () => {
  const named = (content: string) => [{ translations: [{ language: 'EN', content } as const] }]
  const configurations = { cashbackConfigurations: { cashback: named('one'), cashbacks: named('many') } }
  expect(getPromotionNames(['CashbacksName', 'BoostName', 'CashbackName'], configurations, 'EN')).toEqual([
    'many',
    '',
    'one',
  ])
  expect(getPromotionNames(['CashbackName'], undefined, 'EN')).toEqual([''])
})
