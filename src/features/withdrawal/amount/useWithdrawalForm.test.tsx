import { NavigationContext, NavigationRouteContext } from '@react-navigation/native'
import { act, render, renderHook, screen } from '@testing-library/react-native'
import type { PropsWithChildren } from 'react'
import { updateAppLanguage } from '@/i18n/language/useAppLanguageStore'
import { tellLoginEnd } from '@/login/loginEnd'
import { useAuthStore } from '@/login/useAuthStore'
import { getGetConfigurationSettingsQueryKey } from '@/store/api/configuration'
import { createCache, inCache } from '@/store/inCache'
import type { PaymentCredentialItem } from '@/store/operations/payment-credentials'
import { PaymentCredentialsWithdrawalForm } from './PaymentCredentialsWithdrawalForm'
import { useWithdrawalForm } from './useWithdrawalForm'
import type { Destinations } from './withdrawalRules'

// Requests of the form never get an answer.
jest.mock('@/store/useCustomInstance', () => ({ useCustomInstance: () => () => new Promise(() => {}) }))
const mockAreTermsAsShown = jest.fn().mockResolvedValue(true)
jest.mock('@/core/reading/useFreshTerms', () => ({ useFreshTerms: () => mockAreTermsAsShown }))

const client = createCache()
const Cache = inCache(client)
const route = { key: 'amount', name: 'WithdrawalAmountSelection', params: { paymentMethodId: 'wallet' } }
const navigate = jest.fn()
const wrapper = ({ children }: PropsWithChildren) => (
  <Cache>
    <NavigationContext.Provider value={{ isFocused: () => true, navigate } as never}>
      <NavigationRouteContext.Provider value={route}>{children}</NavigationRouteContext.Provider>
    </NavigationContext.Provider>
  </Cache>
)
const credential = (id: number, status: string) => ({ id, status }) as PaymentCredentialItem

test.each([
  { canChangeDestination: false, chosen: 2 },
  { canChangeDestination: true, chosen: 1 },
])(
  'once another account is verified, with a choice: $canChangeDestination, $chosen is paid',
  ({ chosen, ...method }) => {
    const toDestinations = (...credentials: PaymentCredentialItem[]) => ({ credentials, accounts: null, casinos: null })
    const { result, rerender } = renderHook((destinations: Destinations) => useWithdrawalForm(method, destinations), {
      wrapper,
      initialProps: toDestinations(credential(1, 'Unverified')),
    })
    expect(result.current.formState.values.paymentCredentialId).toBe(1)
    rerender(toDestinations(credential(1, 'Unverified'), credential(2, 'Verified')))
    expect(result.current.formState.values.paymentCredentialId).toBe(chosen)
  },
)

test('a player without payment details is led to them, as nothing can be sent', async () => {
  await updateAppLanguage('EN')
  function Form() {
    const { formState } = useWithdrawalForm({}, { credentials: [], accounts: null, casinos: null })
    return <PaymentCredentialsWithdrawalForm method={{}} credentials={[]} formState={formState} />
  }
  render(<Form />, { wrapper })
  expect(screen.getByText('Add payment details')).toBeOnTheScreen()
})

test.each([
  { login: 'goes on', end: () => {}, opened: [['WithdrawalCompletion', { amount: 40, paymentMethodId: 'wallet' }]] },
  { login: 'ends', end: tellLoginEnd, opened: [] },
])('if the login $login while the terms are read, the last step opens with $opened', async ({ end, opened }) => {
  const features = { paymentSettings: { cancelPromotionsOnWithdrawalEnabled: true } }
  client.setQueryData(getGetConfigurationSettingsQueryKey(), { regulatorSettings: { regulator: 'BGC' }, features })
  useAuthStore.getState().setIsLoggedIn(true)
  mockAreTermsAsShown.mockImplementationOnce(async () => {
    end()
    return true
  })
  const destinations = { credentials: null, accounts: null, casinos: null }
  const { result } = renderHook(() => useWithdrawalForm({}, destinations), { wrapper })
  act(() => result.current.formState.setFieldValue('amount', 40))
  navigate.mockClear()
  await act(async () => result.current.formState.handleSubmit())
  expect(navigate.mock.calls).toEqual(opened)
})
