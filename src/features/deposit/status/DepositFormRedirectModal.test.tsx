import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, render, screen } from '@testing-library/react-native'
import { Linking } from 'react-native'
import { navigationRef } from '@/core/links/navigationRef'
import { DepositFormRedirectModal } from './DepositFormRedirectModal'
import { listPayments, notePayment } from './payments'

jest.mock('@/common/web-pages/WebView', () => jest.requireMock('@/platform/WebView'))
let mockIsOnBreak = false
jest.mock('@/core/account/useAuthenticatedStartup', () => ({ useIsOnBreak: () => mockIsOnBreak }))
jest.mock('./useTellPayments', () => ({ useTellPayments: () => async () => {} }))

const Stack = createNativeStackNavigator()
const Nothing = () => null

const page = (depositId?: string) => ({ forwardUrl: 'https://pay.example', formParameters: {}, depositId })
const App = () => (
  <NavigationContainer ref={navigationRef}>
    <Stack.Navigator>
      <Stack.Screen name="Root" component={Nothing} />
      <Stack.Screen name="DepositStatus" component={Nothing} />
      <Stack.Screen name="DepositFormRedirect" component={DepositFormRedirectModal} />
    </Stack.Navigator>
  </NavigationContainer>
)

const host = 'https://www.brand.example/en/transactions/deposits'
const elsewhere = 'https://bank.example/pay?depositId=d1'
test.each([
  { url: `${host}?depositSuccess=true`, depositId: 'd1', outcome: { depositId: 'd1', depositSuccess: true } },
  { url: `${host}?depositId=`, depositId: 'd1', outcome: { depositId: 'd1' } },
  { url: `${host}?depositSuccess=true`, outcome: { depositId: '', depositSuccess: true } },
  { url: elsewhere, depositId: 'd1', opened: [elsewhere] },
  { url: 'bank://pay', depositId: 'd1', opened: ['bank://pay'], place: 'DepositFormRedirect' },
])('the page of payment $depositId asks for $url', async ({ url, depositId, outcome, opened = [], place = 'Root' }) => {
  const openURL = jest.spyOn(Linking, 'openURL').mockReset().mockResolvedValue(true)
  notePayment({ startedAt: Date.now(), amount: 20, past: { at: 0 }, depositId: 'd1', state: 'open' })
  render(<App />)
  act(() => navigationRef.navigate('DepositFormRedirect', page(depositId)))
  await act(async () => screen.getByTestId('payment').props.onShouldStartLoad({ url, isTopFrame: true }))

  expect(navigationRef.getCurrentRoute()).toMatchObject(
    outcome ? { name: 'DepositStatus', params: outcome } : { name: place },
  )
  expect(openURL.mock.calls.flat()).toEqual(opened)
  // Who comes back from there by hand hears how it ended.
  expect(listPayments().some(({ isOutside }) => isOutside)).toBe(!outcome)
})

test.each([
  { begins: 'unpaid', start: () => {}, isOpen: false },
  { begins: 'touched', start: () => screen.getByTestId('payment').props.onActivity(), isOpen: true },
  {
    begins: 'left for the app of the bank',
    start: () => screen.getByTestId('payment').props.onShouldStartLoad({ url: 'bank://pay', isTopFrame: true }),
    isOpen: true,
  },
])('a page that is $begins when a break begins stays open: $isOpen', ({ start, isOpen }) => {
  jest.spyOn(Linking, 'openURL').mockResolvedValue(true)
  const { rerender } = render(<App />)
  act(() => navigationRef.navigate('DepositFormRedirect', page('d1')))
  act(start)
  mockIsOnBreak = true
  rerender(<App />)
  act(() => navigationRef.setParams({}))
  expect(navigationRef.getCurrentRoute()?.name).toBe(isOpen ? 'DepositFormRedirect' : 'Root')
  mockIsOnBreak = false
})
