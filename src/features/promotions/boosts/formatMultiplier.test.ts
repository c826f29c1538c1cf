import { formatMultiplier } from './formatMultiplier'

test.each([
  [0.5, 'x1.5'],
  [0.57, 'x1.57'],
  [1, 'x2'],
  [undefined, 'x1'],
])('a factor of %s multiplies by %s', (factor, text) => {
  expect(formatMultiplier(factor)).toBe(text)
})
