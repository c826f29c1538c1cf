import { CommonActions, NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { navigationRef } from '@/core/links/navigationRef'
import { DepositStatusModal } from '@/features/deposit/status/DepositStatusModal'
import { useAuthStore } from '@/login/useAuthStore'
import { analytics } from '@/platform/analytics'
import { getGetDepositMoneyQueryKey } from '@/store/api/deposits'
import { createCache, inCache } from '@/store/inCache'
import { GameMenuDepositAmountFormSheet } from './GameMenuDepositAmountFormSheet'
import { GameMenuDepositMethodFormSheet } from './GameMenuDepositMethodFormSheet'

const card = { id: 'card', method: 'CreditCard', allowed: true }
const reads: Record<string, unknown> = {
  '/deposits': { paymentMethods: [card] },
  '/deposits/d1/status': { status: 'Done', amount: 50, isFirstDeposit: true },
  '/transactions/transactionshistory': { data: [] },
  '/configuration/settings': { regulatorSettings: { regulator: 'BGC' } },
}
const mockRequest = jest.fn((path: string, options?: { method?: string }) =>
  options?.method === 'POST'
    ? Promise.resolve({ onlineDepositId: 'd1' })
    : Promise.resolve(reads[path.split('?')[0]!] ?? new Promise(() => {})),
)
// What is on offer stays the same here.
jest.mock('@/core/reading/useFreshTerms', () => ({ useFreshTerms: () => async () => true }))
jest.mock('@/store/useCustomInstance', () => ({ useCustomInstance: () => mockRequest }))

const Stack = createNativeStackNavigator()
const Nothing = () => null
const press = (name: string | RegExp) => act(async () => void fireEvent.press(screen.getByRole('button', { name })))

test('a deposit over a running game ends in the game, and is reported once', async () => {
  const logEvent = jest.fn()
  Object.assign(analytics, { logEvent })
  useAuthStore.getState().setIsLoggedIn(true)
  const client = createCache()
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="Root" component={Nothing} />
        <Stack.Screen name="PlayGame" component={Nothing} />
        <Stack.Screen name="GameMenuOverviewFormSheet" component={Nothing} />
        <Stack.Screen name="GameMenuDepositMethodFormSheet" component={GameMenuDepositMethodFormSheet} />
        <Stack.Screen name="GameMenuDepositAmountFormSheet" component={GameMenuDepositAmountFormSheet} />
        <Stack.Screen name="DepositStatus" component={DepositStatusModal} />
      </Stack.Navigator>
    </NavigationContainer>,
    { wrapper: inCache(client) },
  )
  const open = ['Root', 'PlayGame', 'GameMenuOverviewFormSheet', 'GameMenuDepositMethodFormSheet']
  await act(async () => navigationRef.dispatch(CommonActions.reset({ index: 3, routes: open.map(name => ({ name })) })))
  await press('Credit card')
  // Withdrawn meanwhile, the method leads back to those on offer.
  await act(async () => void client.setQueryData(getGetDepositMoneyQueryKey(), { paymentMethods: [] }))
  expect(navigationRef.getCurrentRoute()?.name).toBe('GameMenuDepositMethodFormSheet')
  await act(async () => void client.setQueryData(getGetDepositMoneyQueryKey(), { paymentMethods: [card] }))
  await press('Credit card')
  await press('€50')
  await press('Deposit')
  expect(navigationRef.getCurrentRoute()?.name).toBe('DepositStatus')

  await press('Continue playing')
  expect(navigationRef.getRootState()?.routes.map(({ name }) => name)).toEqual(['Root', 'PlayGame'])
  expect(logEvent.mock.calls.map(([name]) => name)).toEqual(['purchase', 'depositOk', 'firstDeposit'])
})
