import { act, renderHook } from '@testing-library/react-native'
import { useState } from 'react'
import { useRefreshAtEnd } from './useRefreshAtEnd'

test.each([
  { case: 'has gone by the first answer', moments: [10], answers: [[]], refreshedAt: [13] },
  { case: 'goes late', moments: [10], answers: [[10], []], refreshedAt: [13, 40] },
  { case: 'stays for ever', moments: [10], answers: [], refreshedAt: [13, 40, 310] },
  { case: 'makes way for the next', moments: [10, 100], answers: [[100], []], refreshedAt: [13, 103] },
  { case: 'was over before', moments: [-400], answers: [], refreshedAt: [] },
  { case: 'has no end', moments: [Number.NaN], answers: [], refreshedAt: [] },
])('what $case is read anew at $refreshedAt', ({ moments, answers, refreshedAt }) => {
  jest.useFakeTimers({ now: 0 })
  const toMilliseconds = (seconds: readonly number[]) => seconds.map(second => second * 1000)
  const times: number[] = []
  const left = [...answers]
  renderHook(() => {
    const [shown, setShown] = useState<readonly number[]>(moments)
    useRefreshAtEnd(toMilliseconds(shown), () => {
      times.push(Date.now() / 1000)
      setShown(left.shift() ?? shown)
    })
  })
  for (let second = 0; second < 1000; second++) act(() => jest.advanceTimersByTime(1000))
  expect(times).toEqual(refreshedAt)
})
