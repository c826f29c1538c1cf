import type { ELanguage } from '@/base/enums'
import { formatMultiplier } from './formatMultiplier'

test.each<[number | undefined, string, ELanguage?]>([
  [0.5, 'x1.5'],
  [0.5, 'x1,5', 'NL'],
  [0.57, 'x1.57'],
  [1, 'x2'],
  [undefined, 'x1'],
])('a factor of %s multiplies by %s', (factor, text, language = 'EN') => {
  expect(formatMultiplier(factor, language)).toBe(text)
})
