import { readAmount, typeAmount } from './readAmount'

const refused = 'refused'

test.each([
  // The text, what a field of whole euros makes of it, and one with cents.
  ['', undefined, undefined],
  ['abc', undefined, undefined],
  ['40', 40, 40],
  ['€ 40 euro', 40, 40],
  ['12,', 12, 12],
  ['12.5', 12, 12.5],
  ['12,50', 12, 12.5],
  ['.50', 0, 0.5],
  ['12.5.', 12, 12.5],
  ['1.000', 1000, refused],
  ['1,000', 1000, refused],
  ['1.000,50', 1000, refused],
  ['1.000.000', 1_000_000, refused],
  ['1 000', 1000, refused],
  ['1\u00A0000', 1000, refused],
  ['1\u202F000\u202F000 €', 1_000_000, refused],
  ['1 000,50', 1000, refused],
  ["1'000", 1000, refused],
  ['12 50', refused, refused],
  ['0.500', refused, refused],
  ['0.1234', refused, refused],
])('"%s" is %p in whole euros, and %p with cents', (text, whole, withCents) => {
  for (const [isWhole, expected] of [
    [true, whole],
    [false, withCents],
  ] as const) {
    const pasted = readAmount(text, isWhole)
    const typed = [...text].reduce(
      (before, key) => typeAmount(before, before.shown + key, isWhole),
      readAmount('', isWhole),
    )
    for (const { amount, isRefused, shown } of [pasted, typed]) {
      const seen = shown ? Number.parseFloat(shown.replace(',', '.')) : undefined
      expect(isRefused ? [refused, refused] : [amount, seen]).toEqual([expected, expected])
    }
  }
})

test('keys that come before the field is drawn anew count once', () => {
  const before = typeAmount(readAmount('25.', true), '25.5', true)
  expect(before.shown).toBe('25.')
  expect(typeAmount(before, '25.50', true)).toMatchObject({ shown: '25.', amount: 25 })
  expect(typeAmount(before, '25', true)).toMatchObject({ shown: '25', amount: 25 })
})
