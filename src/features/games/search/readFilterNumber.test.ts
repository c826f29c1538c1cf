import { readBetAmount, readMaxMultiplier } from './readFilterNumber'

test.each([
  ['', {}, {}],
  [' 10 ', { value: 10 }, { value: 10 }],
  ['5,50', { value: 5.5 }, { value: 5.5, fault: 'integersOnly' }],
  ['10,0', { value: 10 }, { value: 10, fault: 'integersOnly' }],
  ['5.555', { value: 5.555 }, { value: 5.555, fault: 'integersOnly' }],
  ['5 euro', { value: 5 }, { fault: 'valid' }],
  ['euro 5', { fault: 'valid' }, { fault: 'valid' }],
  ['0', { value: 0, fault: 'positive' }, { value: 0, fault: 'positive' }],
  ['-0,5', { value: -0.5, fault: 'positive' }, { value: -0.5, fault: 'positive' }],
])('"%s" is the bet %j and the multiplier %j', (text, bet, multiplier) => {
  expect(readBetAmount(text)).toEqual(bet)
  expect(readMaxMultiplier(text)).toEqual(multiplier)
})
