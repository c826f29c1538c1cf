import { onlineManager } from '@tanstack/react-query'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { useAuthStore } from '@/login/useAuthStore'
import { getGetConfigurationSettingsQueryKey } from '@/store/api/configuration'
import { createCache, inCache } from '@/store/inCache'
import { SessionDetails } from './SessionDetails'

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({}),
}))
const mockRequest = jest.fn()
jest.mock('@/store/useCustomInstance', () => ({ useCustomInstance: () => mockRequest }))

test('the figures of the session wait for a connection, can be read again, and tell which are missing', async () => {
  const client = createCache()
  client.setQueryData(getGetConfigurationSettingsQueryKey(), { regulatorSettings: { regulator: 'KSA' } })
  useAuthStore.getState().setIsLoggedIn(true)
  mockRequest.mockRejectedValue({ code: 400, message: 'Refused' })
  onlineManager.setOnline(false)
  render(<SessionDetails />, { wrapper: inCache(client) })
  // The heading, and below it what holds the place of the figures.
  expect(screen.root.children).toHaveLength(2)
  expect(screen.root).toHaveTextContent('Your activities')

  await act(async () => onlineManager.setOnline(true))
  mockRequest.mockImplementation(async (path: string) =>
    path.startsWith('/account/balance') ? { grandTotal: 80 } : { totalBets: 12 },
  )
  await act(async () => fireEvent.press(await screen.findByText('Reload')))
  expect(screen.getAllByText(/^(€.*|–)$/).map(({ props }) => props.children)).toEqual(['€80.00', '–', '€12.00', '–'])
})
