import { getRolloverState } from './getRolloverState'

test.each([
  [1.2, 'success'],
  [1, 'success'],
  [0.99, 'warning'],
  [0.01, 'warning'],
  [0, 'error'],
])('a game that counts for %s is shown as %s', (scalingFactor, state) => {
  expect(getRolloverState(scalingFactor)).toBe(state)
})
