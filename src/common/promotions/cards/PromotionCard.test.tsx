import { fireEvent, render, screen } from '@testing-library/react-native'
import { useAuthStore } from '@/login/useAuthStore'
import { getGetAuthenticatedStartupQueryKey } from '@/store/api/authentication'
import { createCache, inCache } from '@/store/inCache'
import { PromotionFrozenNote } from '../freeze/PromotionFrozenNote'
import { PromotionCard } from './PromotionCard'

const mockNavigate = jest.fn()
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({ navigate: mockNavigate }),
}))
jest.mock('@/store/useCustomInstance', () => ({ useCustomInstance: () => () => new Promise(() => {}) }))

test('while promotions are frozen, their list says so and covers their pictures, which still open the details', () => {
  const client = createCache()
  client.setQueryData(getGetAuthenticatedStartupQueryKey(), {
    allowedToReceivePromotions: { isAllowed: true, isFrozen: true, reasonsFrozen: ['VoluntaryPlayingBreak'] },
  })
  useAuthStore.getState().setIsLoggedIn(true)
  const open = jest.fn()
  render(
    <>
      <PromotionFrozenNote />
      <PromotionCard.Image onPress={open} accessibilityLabel="Boost" />
      <PromotionCard.Image hideFrozenOverlay />
    </>,
    { wrapper: inCache(client) },
  )
  expect(screen.getAllByText('Promotions paused')).toHaveLength(2)
  fireEvent.press(screen.getByLabelText('Boost'))
  expect(open).toHaveBeenCalledTimes(1)

  fireEvent.press(screen.getByText('See details'))
  expect(mockNavigate).toHaveBeenCalledWith('AlertFormSheet', {
    title: 'Promotions paused',
    description:
      'You cannot claim or use promotions at the moment. Promotions are paused while you take a playing break.',
    cancelButtonText: 'Close',
  })
})
