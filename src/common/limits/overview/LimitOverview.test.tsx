import { act, render, screen } from '@testing-library/react-native'
import { updateAppLanguage } from '@/i18n/language/useAppLanguageStore'
import { getGetUserLimitOverviewQueryKey } from '@/store/api/account'
import { getGetLimitConfigurationsQueryKey } from '@/store/api/configuration'
import { createCache, inCache } from '@/store/inCache'
import { LimitOverview } from './LimitOverview'

jest.mock('@/store/useCustomInstance', () => ({ useCustomInstance: () => () => new Promise(() => {}) }))

beforeAll(() => updateAppLanguage('EN'))

test('the strictest limit of each kind shows, and nobody reads that there is none while the limits load', async () => {
  const client = createCache()
  client.setQueryData(getGetLimitConfigurationsQueryKey({}), { enabledLimitTypes: ['BalanceLimit', 'DepositLimit'] })
  render(<LimitOverview />, { wrapper: inCache(client) })
  expect(screen.getByText('Balance limit')).toBeOnTheScreen()
  expect(screen.queryByText('No active limit')).toBeNull()

  await act(async () => {
    client.setQueryData(getGetUserLimitOverviewQueryKey(), {
      currentDailyDepositLimit: { limitValue: 100, currentValue: 80 },
      currentWeeklyDepositLimit: { limitValue: 500, currentValue: 100 },
      currentBalanceLimit: null,
    })
  })
  expect(screen.root).toHaveTextContent('Daily deposit limit€80.00 / €100.00Balance limitNo active limit')
})
