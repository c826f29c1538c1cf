import { act, renderHook } from '@testing-library/react-native'
import { getNow, setClock } from './clock'
import { useNow } from './useNow'

test.each([
  { answered: 'Thu, 01 Jan 2026 12:00:10 GMT', time: '12:00:10' },
  // A difference of one second is too small to count, as the header has only whole seconds.
  { answered: 'Thu, 01 Jan 2026 12:00:11 GMT', time: '12:00:10' },
  { answered: 'Thu, 01 Jan 2026 11:20:00 GMT', time: '11:20:00' },
  { answered: 'Thu, 01 Jan 2026 10:30:00 GMT', askedAt: '2026-01-01T11:00:00Z', time: '11:20:00' },
  { answered: null, time: '11:20:00' },
  { answered: 'soon', time: '11:20:00' },
])('after an answer of $answered it is $time', ({ answered, askedAt, time }) => {
  jest.useFakeTimers({ now: Date.parse('2026-01-01T12:00:10.500Z') })
  setClock(answered, askedAt ? Date.parse(askedAt) : undefined)
  expect(new Date(getNow()).toISOString()).toContain(time)
})

test.each([
  { phone: 'ahead', answered: 'Thu, 01 Jan 2026 10:00:10 GMT' },
  { phone: 'behind', answered: 'Thu, 01 Jan 2026 14:00:10 GMT' },
])('what waits for a moment hears that the phone is two hours $phone', ({ answered }) => {
  jest.useFakeTimers({ now: Date.parse('2026-01-01T12:00:10Z') })
  setClock('Thu, 01 Jan 2026 12:00:10 GMT')
  const end = Date.parse(answered) + 5000
  const { result } = renderHook(() => ({ ticking: useNow(1000), ending: useNow(undefined, end) }))
  act(() => jest.advanceTimersByTime(1000))
  act(() => setClock(answered))
  for (let second = 0; second < 6; second++) act(() => jest.advanceTimersByTime(1000))
  expect(result.current.ticking).toBe(end + 1000)
  expect(result.current.ending).toBe(end)
})
