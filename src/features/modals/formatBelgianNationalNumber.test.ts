import { formatBelgianNationalNumber } from './formatBelgianNationalNumber'

test.each([
  ['88041700042', '88.04.17-000.42'],
  ['88.04.17-000.42', '88.04.17-000.42'],
  ['8804170004', '8804170004'],
  ['880417000421', '880417000421'],
  ['1 2/3 45', '12345'],
  ['', ''],
])('"%s" is shown as "%s"', (value, shown) => {
  expect(formatBelgianNationalNumber(value)).toBe(shown)
})
