import { getMultiplierCoin } from './getMultiplierCoin'

test.each([
  { multiplier: 10, coin: 1 },
  { multiplier: 10.01, coin: 2 },
  { multiplier: 50, coin: 2 },
  { multiplier: 50.5, coin: 3 },
  { multiplier: 1000, coin: 3 },
  { multiplier: 1000.5, coin: 4 },
])('a win of $multiplier times the stake gets coin $coin', ({ multiplier, coin }) => {
  expect(getMultiplierCoin(multiplier)).toBe(`iconsTopWinCoin${coin}`)
})
