import { getNearestStep, isUndimmed } from './sheetSteps'

test.each([
  [0.29, undefined],
  [0.31, 0],
  [0.76, 0],
  [0.79, 1],
])('a sheet of 60 and 95 percent let go at %d rests at step %s', (height, step) => {
  expect(getNearestStep(height, [0.6, 0.95])).toBe(step)
})

test.each([
  [undefined, 0, false],
  ['last', 1, true],
  [0, 0, true],
  [0, 1, false],
] as const)('undimmed up to %s, step %d: %s', (sheetLargestUndimmedDetentIndex, step, expected) => {
  expect(isUndimmed({ sheetLargestUndimmedDetentIndex }, step)).toBe(expected)
})
