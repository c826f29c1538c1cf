import { act, renderHook } from '@testing-library/react-native'
import { isSameDay } from 'date-fns/isSameDay'
import { setClock } from '@/base/time/clock'
import { useHistoryRange } from './useHistoryRange'

const today = Date.now()
const tomorrow = today + 86_400_000

test('a range moves on over night, but not once one of its days has been chosen', () => {
  const { result } = renderHook(() => useHistoryRange())
  act(() => setClock(new Date(tomorrow).toUTCString()))
  expect(isSameDay(result.current.endDate, tomorrow)).toBe(true)

  act(() => result.current.setStartDate(new Date(tomorrow)))
  act(() => setClock(new Date(tomorrow + 86_400_000).toUTCString()))
  expect(isSameDay(result.current.endDate, tomorrow)).toBe(true)
})
