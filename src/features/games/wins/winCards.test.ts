import { formatWinCardAmount, formatWinCardStake } from './winCards'

test.each([
  [formatWinCardAmount, 123_456.78, '€123,457'],
  [formatWinCardAmount, 100_000, '€100,000'],
  [formatWinCardAmount, 99_999.5, '€99,999.50'],
  [formatWinCardStake, 2, '€2'],
  [formatWinCardStake, 0.2, '€0.20'],
])('%p shows %d as %s', (formatMoney, value, text) => {
  expect(formatMoney(value, 'EN')).toBe(text)
})
