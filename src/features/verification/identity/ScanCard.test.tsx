import { render, screen } from '@testing-library/react-native'
import { getGetConfigurationSettingsQueryKey } from '@/store/api/configuration'
import { createCache, inCache } from '@/store/inCache'
import { ScanCard } from './ScanCard'

jest.mock('@/store/useCustomInstance', () => ({ useCustomInstance: () => () => new Promise(() => {}) }))
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({}),
}))

test.each([
  { expirationDate: 9e9, isDone: true },
  { expirationDate: 1e9, isDone: false },
])('a verified document that ends at $expirationDate asks for nothing more: $isDone', ({ expirationDate, isDone }) => {
  const client = createCache({ staleTime: Infinity })
  client.setQueryData(getGetConfigurationSettingsQueryKey(), { regulatorSettings: { regulator: 'BGC' } })
  const identity = { bgcUserIdentity: { expirationDate } }
  render(
    <ScanCard
      provider="checkin"
      identityVerification={{ status: 'Verified', identity }}
      body=""
      buttons={['Verify now', 'Verify again']}
      onStart={() => {}}
    />,
    { wrapper: inCache(client) },
  )
  expect(screen.getByText('Verify again')).toBeOnTheScreen()
  expect(screen.queryAllByText(/No further action is needed/)).toHaveLength(isDone ? 1 : 0)
})
