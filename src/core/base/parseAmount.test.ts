import { limitDecimals, parseAmount } from './parseAmount'

test.each([
  ['12,50', 12.5],
  ['12.50', 12.5],
  ['12,', 12],
  ['.5', 0.5],
  [' 40 ', 40],
  ['-1', -1],
  ['', undefined],
  ['1.000,50', NaN],
  ['12 euro', NaN],
  ['1e5', NaN],
  [',', NaN],
])('"%s" is %p', (text, amount) => {
  expect(parseAmount(text)).toBe(amount)
})

test.each([
  { decimals: 2, shown: '25.50', amount: 25.5 },
  { decimals: 0, shown: '25.', amount: 25 },
])('25.505 typed key by key with $decimals decimals is $amount', ({ decimals, shown, amount }) => {
  const text = [...'25.505'].reduce((typed, key) => limitDecimals(typed + key, decimals), '')
  expect(text).toBe(shown)
  expect(parseAmount(text)).toBe(amount)
})
