import { act, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { inCache } from '@/store/inCache'
import { PromotionTimer } from './PromotionTimer'
import { UntilEnd } from './UntilEnd'

test('what has ended before the eyes of the player is no longer offered, and its clock is gone', () => {
  jest.useFakeTimers({ now: 1_000_000 })
  render(
    <>
      <UntilEnd endsAt={1002}>
        <Text>Play now</Text>
      </UntilEnd>
      <PromotionTimer endsAt={1002} label="Expires in" />
    </>,
    { wrapper: inCache() },
  )
  expect(screen.getByText('Play now')).toBeOnTheScreen()
  expect(screen.getByText('00:00:02')).toBeOnTheScreen()
  act(() => jest.advanceTimersByTime(2000))
  expect(screen.getByText('Expired')).toBeOnTheScreen()
  expect(screen.queryByText(/Play now|Expires in|00:00:00/)).toBeNull()
})
