import { getContentFilterIds } from './getContentFilterIds'

test.each([
  [false, false, 1, 2, [1, 2]],
  [true, true, 1, 2, [1, 2]],
  [true, false, 1, 2, [1]],
  [false, true, 1, 2, [2]],
  [false, true, 0, undefined, [0]],
] as const)('bonus %s, cash %s with filters %s and %s', (isBonus, isCash, bonus, cash, expected) => {
  expect(getContentFilterIds(isBonus, isCash, bonus, cash)).toEqual(expected)
})
