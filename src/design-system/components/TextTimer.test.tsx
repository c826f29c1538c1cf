import { act, render, screen } from '@testing-library/react-native'
import { AppState, type AppStateStatus } from 'react-native'
import { useTimerColor } from '@/design-system/hooks/useTimerColor'
import { TextTimer } from './TextTimer'

const SECOND = 1000
const HOUR = 3600 * SECOND
const start = new Date(2026, 5, 10, 12).getTime()

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds))

beforeEach(() => jest.useFakeTimers({ now: start }))

test.each([
  { left: -HOUR, text: '00:00:00' },
  { left: 24 * HOUR - SECOND, text: '23:59:59' },
  { left: 24 * HOUR, text: '1 day 00:00' },
  { left: 40 * 24 * HOUR + 3 * HOUR, text: '40 days 03:00' },
])('$left ms read $text', ({ left, text }) => {
  render(<TextTimer date={start + left} />)
  expect(screen.getByText(text)).toBeVisible()
})

// The nights in which the clocks go forward and back.
test.each([new Date(2026, 2, 29), new Date(2026, 9, 25)])('an hour has 60 minutes also on %s', night => {
  jest.setSystemTime(night.getTime() + 1.5 * HOUR)
  render(<TextTimer date={night.getTime() + 2 * HOUR + 20 * 60 * SECOND} />)
  expect(screen.getByText('00:50:00')).toBeVisible()
  screen.rerender(<TextTimer date={night.getTime() + 25.5 * HOUR} />)
  expect(screen.getByText('1 day 00:00')).toBeVisible()
})

test('counts down to zero, and from now when the end moves', () => {
  render(<TextTimer date={start + 2 * SECOND} />)
  pass(SECOND)
  expect(screen.getByText('00:00:01')).toBeVisible()
  pass(60 * SECOND)
  expect(screen.getByText('00:00:00')).toBeVisible()

  screen.rerender(<TextTimer date={start + 71 * SECOND} />)
  pass(0)
  expect(screen.getByText('00:00:10')).toBeVisible()
})

test('reads zero on return when the end passed in the background', () => {
  const listen = jest.spyOn(AppState, 'addEventListener')
  render(<TextTimer date={start + 250 * SECOND} />)
  pass(0)
  expect(screen.getByText('00:04:10')).toBeVisible()

  // Timers stand still in the background; the clock does not.
  jest.setSystemTime(start + HOUR)
  const comeBack = listen.mock.calls.at(-1)![1] as (state: AppStateStatus) => void
  act(() => comeBack('active'))
  expect(screen.getByText('00:00:00')).toBeVisible()
})

test.each([
  { left: { hours: 6, seconds: 1 }, color: 'success', inverted: 'error' },
  { left: { hours: 6 }, color: 'warning', inverted: 'warning' },
  { left: { hours: 1, seconds: 1 }, color: 'warning', inverted: 'warning' },
  { left: { hours: 1 }, color: 'error', inverted: 'success' },
])('$left is $color, or $inverted where the end is awaited', ({ left, color, inverted }) => {
  expect(useTimerColor(left)).toBe(color)
  expect(useTimerColor(left, { inverted: true })).toBe(inverted)
})
