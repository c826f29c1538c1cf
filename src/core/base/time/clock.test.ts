import { getNow, setClock } from './clock'

test.each([
  { answered: 'Thu, 01 Jan 2026 12:00:10 GMT', time: '12:00:10' },
  // Whole seconds say nothing of less.
  { answered: 'Thu, 01 Jan 2026 12:00:11 GMT', time: '12:00:10' },
  { answered: 'Thu, 01 Jan 2026 11:20:00 GMT', time: '11:20:00' },
  { answered: null, time: '11:20:00' },
  { answered: 'soon', time: '11:20:00' },
])('after an answer of $answered it is $time', ({ answered, time }) => {
  jest.useFakeTimers({ now: Date.parse('2026-01-01T12:00:10.500Z') })
  setClock(answered)
  expect(new Date(getNow()).toISOString()).toContain(time)
})
