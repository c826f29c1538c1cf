import { renderHook } from '@testing-library/react-native'
import { inCache } from '@/store/inCache'
import type { FenrookTournamentV2 } from '@/store/operations/fenrook-tournaments'
import { getTicketAvailability } from './fenrookEntry'
import { useFenrookQuestion } from './useFenrookQuestion'

jest.mock('@/store/useCustomInstance', () => ({ useCustomInstance: () => () => new Promise(() => {}) }))

test.each([
  [5, "You'll pay €5.00 to join this tournament."],
  [0, undefined],
])('the question before an entry for €%s says: %s', (buyInPrice, description) => {
  const tournament = { buyInPrice } as FenrookTournamentV2
  const entry = { question: 'confirmCash', availability: getTicketAvailability(tournament) } as const
  const { result } = renderHook(() => useFenrookQuestion(tournament, entry, () => {}), { wrapper: inCache() })
  expect(result.current).toMatchObject({ title: 'Confirm your entry', description })
})
