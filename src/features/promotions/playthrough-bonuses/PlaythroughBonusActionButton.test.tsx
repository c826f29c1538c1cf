import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { useAuthStore } from '@/login/useAuthStore'
import { getGetAuthenticatedStartupQueryKey } from '@/store/api/authentication'
import { createCache, inCache } from '@/store/inCache'
import type { PlaythroughBonusEntry } from '@/store/operations/bonuses'
import { PlaythroughBonusActionButton } from './PlaythroughBonusActionButton'

const mockRequest = jest.fn()
const mockNavigate = jest.fn()
jest.mock('@/store/useCustomInstance', () => ({ useCustomInstance: () => mockRequest }))
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({ navigate: mockNavigate }),
}))

function show(bonus: Partial<PlaythroughBonusEntry>, isFrozen = false) {
  const client = createCache({ staleTime: Infinity })
  client.setQueryData(getGetAuthenticatedStartupQueryKey(), { allowedToReceivePromotions: { isFrozen } })
  const amounts = {
    amount: 20,
    balance: 20,
    playthrough: 35,
    currentPlaythroughAmount: 0,
    targetPlaythroughAmount: 700,
  }
  render(<PlaythroughBonusActionButton bonus={{ id: 7, status: 'Available', ...amounts, ...bonus }} />, {
    wrapper: inCache(client),
  })
}

beforeEach(() => {
  mockNavigate.mockReset()
  mockRequest.mockReset().mockReturnValue(new Promise(() => {}))
  useAuthStore.getState().setIsLoggedIn(true)
})

const useFirst = 'Use or cancel your earlier bonuses first.'
const unknown = 'This bonus cannot be activated. Try again later or contact support.'

test.each<{ bonus: Partial<PlaythroughBonusEntry>; isFrozen?: boolean; text?: string }>([
  { bonus: { canBeActivated: true }, text: 'Activate now' },
  { bonus: { canBeActivated: false, notActivatableReason: 'BonusIsNotTheFirstAvailable' }, text: useFirst },
  { bonus: { canBeActivated: false, notActivatableReason: 'somethingNew' }, text: unknown },
  { bonus: { canBeActivated: false, notActivatableReason: 'anotherPlaythroughBonusAlreadyActive' }, text: useFirst },
  { bonus: { canBeActivated: false, notActivatableReason: 'none' }, isFrozen: true, text: 'Activate now' },
  { bonus: {} },
  { bonus: { status: 'Queued' } },
  { bonus: { status: 'Activated' } },
  { bonus: { status: 'Activated', scalingFactor: { id: 4 } }, text: 'Play now' },
  { bonus: { status: 'Activated', scalingFactor: { id: 4 }, expiryDate: 1 }, text: 'Expired' },
])('%j', ({ bonus, isFrozen, text }) => {
  show(bonus, isFrozen)
  expect(screen.queryAllByText(/./).map(({ props }) => props.children)).toEqual(text ? [text] : [])
})

test('a second press activates nothing more', async () => {
  show({ canBeActivated: true })
  const button = screen.getByTestId('PlaythroughBonusActivateNowButton')
  await act(async () => {
    fireEvent.press(button)
    fireEvent.press(button)
  })
  expect(mockRequest.mock.calls.map(([path]) => path)).toEqual(['/bonuses/playthrough/7/activate'])
})

test('playing opens the games that count for the bonus', () => {
  show({ status: 'Activated', scalingFactor: { id: 4 }, cashContentFilter: { id: 0 } })
  fireEvent.press(screen.getByText('Play now'))
  expect(mockNavigate).toHaveBeenCalledWith('EligibleGamesFormSheet', { scalingFactorId: 4 })
})
