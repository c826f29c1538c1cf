import { act, renderHook } from '@testing-library/react-native'
import { useWithdrawalConsent } from './useWithdrawalConsent'

let mockIsInFront: boolean
jest.mock('@/core/screens/useIsInFront', () => ({ useIsInFront: () => mockIsInFront }))

type Read = Parameters<typeof useWithdrawalConsent>[0]
const list = { items: [] }
const toRead = (totalPotentialLoss?: number, { isError = false, isStale = false } = {}) =>
  ({
    data: totalPotentialLoss === undefined ? undefined : { totalPotentialLoss, boosts: list },
    isError,
    isStale: isStale || totalPotentialLoss === undefined,
  }) as Read

const reading = toRead()
/** The player is on another screen, or in another app. */
const away = toRead()
const free = toRead(0)
const costly = toRead(5)
const failed = toRead(undefined, { isError: true })

test.each([
  { title: 'nothing is lost', reads: [reading, free], isAsking: false, starts: 1 },
  {
    title: 'the list is read again while it starts',
    reads: [free, toRead(0, { isStale: true }), free],
    isAsking: false,
    starts: 1,
  },
  { title: 'an old answer knew of nothing', reads: [toRead(0, { isStale: true }), costly], isAsking: true, starts: 0 },
  { title: 'promotions are lost', reads: [reading, costly], isAsking: true, starts: 0 },
  { title: 'they ended while the player reads the question', reads: [costly, free], isAsking: true, starts: 0 },
  { title: 'the player comes back later', reads: [reading, away, free], isAsking: true, starts: 0 },
  { title: 'nobody can tell', reads: [reading, failed, free], isAsking: true, starts: 0 },
])('$title: asks $isAsking, starts by itself $starts times', async ({ reads, isAsking, starts }) => {
  let settle = () => {}
  const start = jest.fn(() => new Promise<void>(resolve => (settle = resolve)))
  const useConsent = (read: Read) => {
    mockIsInFront = read !== away
    return useWithdrawalConsent(read, start)
  }
  const { result, rerender } = renderHook(useConsent, { initialProps: reads[0]! })
  for (const read of reads.slice(1)) rerender(read)
  expect(result.current).toBe(isAsking)
  expect(start).toHaveBeenCalledTimes(starts)
  // If the withdrawal was refused or its answer got lost, the player must start the next attempt.
  await act(async () => settle())
  expect(result.current).toBe(true)
  expect(start).toHaveBeenCalledTimes(starts)
})
