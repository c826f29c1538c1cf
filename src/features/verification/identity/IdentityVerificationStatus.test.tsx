import { render, screen } from '@testing-library/react-native'
import { getGetAuthenticatedStartupQueryKey } from '@/store/api/authentication'
import { getGetConfigurationSettingsQueryKey } from '@/store/api/configuration'
import { createCache, inCache } from '@/store/inCache'
import { IdentityVerificationStatus } from './IdentityVerificationStatus'

jest.mock('@/store/useCustomInstance', () => ({ useCustomInstance: () => () => new Promise(() => {}) }))

const open = { isAllowedToPlay: true }
const closed = { isAllowedToPlay: false }

test.each([
  { startup: { allowedGames: open }, isActive: true },
  { startup: { allowedGames: closed }, isActive: false },
  { startup: { allowedGames: open, allowedSports: closed }, isActive: false },
  { startup: undefined, isActive: false },
])('a verified player with $startup has an active account: $isActive', ({ startup, isActive }) => {
  const client = createCache({ staleTime: Infinity })
  client.setQueryData(getGetConfigurationSettingsQueryKey(), { regulatorSettings: { regulator: 'BGC' } })
  client.setQueryData(getGetAuthenticatedStartupQueryKey(), startup)
  render(<IdentityVerificationStatus identityVerification={{ status: 'Verified' }} />, { wrapper: inCache(client) })
  expect(screen.getByText('Identity verified')).toBeOnTheScreen()
  expect(screen.queryAllByText(/fully active/)).toHaveLength(isActive ? 1 : 0)
})
