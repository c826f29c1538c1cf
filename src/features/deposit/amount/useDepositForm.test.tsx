import { focusManager } from '@tanstack/react-query'
import { act, render, renderHook, screen } from '@testing-library/react-native'
import { config } from '@/brands/config'
import { navigationRef } from '@/core/links/navigationRef'
import { useOneClickDepositStore } from '@/core/preferences/useOneClickDepositStore'
import { tellLoginEnd } from '@/login/loginEnd'
import { useAuthStore } from '@/login/useAuthStore'
import { getGetUserLimitOverviewQueryKey } from '@/store/api/account'
import { getGetAuthenticatedStartupQueryKey } from '@/store/api/authentication'
import { getGetConfigurationSettingsQueryKey } from '@/store/api/configuration'
import { getGetDepositMoneyQueryKey } from '@/store/api/deposits'
import { createCache, inCache } from '@/store/inCache'
import { BANK_TRANSFER_ES } from '../methods/depositMethods'
import { DepositAmountSelection } from './DepositAmountSelection'
import { useDepositForm } from './useDepositForm'

const mockRequest = jest.fn()
// What is on offer stays the same here.
jest.mock('@/core/reading/useFreshTerms', () => ({ useFreshTerms: () => async () => true }))
jest.mock('@/store/useCustomInstance', () => ({ useCustomInstance: () => mockRequest }))
jest.mock('@/common/support/useZendeskMessaging', () => ({ useZendeskMessaging: () => ({ isInitialized: false }) }))
jest.mock('@/core/links/openExternal', () => ({ openExternal: async () => true }))

const client = createCache({ staleTime: Infinity })
const wrapper = inCache(client)
const getSent = () =>
  mockRequest.mock.calls.flatMap(([, options]) => (options?.method === 'POST' ? [JSON.parse(options.body)] : []))

beforeEach(() => {
  client.setQueryData(getGetDepositMoneyQueryKey(), {
    paymentMethods: [{ id: 'wallet', requiredFields: ['WalletId'] }],
  })
  jest.spyOn(navigationRef, 'getRootState').mockReturnValue({ routes: [] } as never)
  tellLoginEnd()
  useAuthStore.getState().setIsLoggedIn(true)
  useOneClickDepositStore.getState().setIsEnabled(false)
  mockRequest.mockReset().mockImplementation((path: string, options) => {
    if (options?.method === 'POST') return Promise.resolve({ forwardUrl: 'https://pay.example' })
    return path.startsWith('/transactions') ? Promise.resolve({ data: [] }) : new Promise(() => {})
  })
})

const base = { amount: 30, paymentMethodId: 'wallet', deviceChannel: 'App', depositBonusId: 3, walletId: ' w1 ' }
test.each([
  { mode: 'deposit', sent: { ...base, iban: 'BE1', oneClick: false, saveCardDetails: false }, isEnabled: false },
  { mode: 'oneClickDeposit', sent: { ...base, iban: 'BE1', oneClick: true, usePreviousCard: false }, isEnabled: false },
  { mode: 'activateOneClick', sent: { ...base, saveCardDetails: true, usePreviousCard: false }, isEnabled: true },
] as const)('$mode sends $sent', async ({ mode, sent, isEnabled }) => {
  const initial = { amount: 30, iban: 'BE1', walletId: ' w1 ' }
  const { result } = renderHook(() => useDepositForm('wallet', initial), { wrapper })
  await act(async () => {
    result.current.submit(mode, { depositBonusId: 3 })
    result.current.submit(mode)
  })
  expect(getSent()).toEqual([sent])
  expect(useOneClickDepositStore.getState().isEnabled).toBe(isEnabled)
})

test('a form with faults names them all and sends nothing', async () => {
  const { result } = renderHook(() => useDepositForm('wallet'), { wrapper })
  expect(result.current.formState.errors).toEqual({})
  await act(async () => result.current.submit('deposit'))

  const { errors, touched, submitCount } = result.current.formState
  expect(errors).toEqual({ walletId: 'Enter your wallet ID', amount: expect.anything() })
  expect(touched).toMatchObject({ walletId: true, amount: true })
  expect(submitCount).toBe(1)
  expect(getSent()).toEqual([])
})

test('a limit that has freed up while the player was away stops no deposit', async () => {
  const [path] = getGetUserLimitOverviewQueryKey()
  client.setQueryDefaults([path], { staleTime: 0 })
  const limit = { limitValue: 100, currentValue: 100 }
  mockRequest.mockImplementation(async asked => (asked === path ? { currentDailyDepositLimit: { ...limit } } : {}))
  const { result } = renderHook(() => useDepositForm('wallet'), { wrapper })
  await act(async () => {})
  expect(result.current.isDepositLimitReached).toBe(true)

  limit.currentValue = 0
  await act(async () => {
    focusManager.setFocused(false)
    focusManager.setFocused(true)
  })
  expect(result.current.isDepositLimitReached).toBe(false)
})

test.each([true, false])('the account for a transfer shows only if the player may use it: %s', allowed => {
  const transfer = { id: 'transfer', method: 'BankAccount', isManualDepositMethod: true, targetDestination: 'ES91' }
  const refusal = { allowed, notAllowedReasons: allowed ? [] : ['MainAccountNotVerified'] }
  client.setQueryData(getGetDepositMoneyQueryKey(), { paymentMethods: [{ ...transfer, ...refusal }] })
  render(<DepositAmountSelection depositMethodId="transfer" />, { wrapper })
  expect(screen.queryAllByText('ES91')).toHaveLength(allowed ? 1 : 0)
})

test.each([
  { who: 'a Spanish player', isShown: true },
  { who: 'one whom the regulator allows no deposits', overview: { depositsAllowedByRegulator: false }, isShown: false },
  { who: 'one on a break from play', reasons: ['PlayingBreak'], isShown: false },
  { who: 'one who is excluded', reasons: ['Locked', 'SelfExcluded'], isShown: false },
  { who: 'one who may not play for another reason', reasons: ['IdentityNotVerified'], isShown: true },
  { who: 'a Belgian player', regulator: 'BGC', isShown: false },
])("the operator's own account for transfers shows to $who: $isShown", ({ overview, reasons, regulator, isShown }) => {
  jest.replaceProperty(config, 'TRANSFER_ACCOUNT_IBAN', 'ES92')
  client.setQueryData(getGetConfigurationSettingsQueryKey(), { regulatorSettings: { regulator: regulator ?? 'DGOJ' } })
  client.setQueryData(getGetAuthenticatedStartupQueryKey(), { allowedGames: { reasonsNotAllowedToPlay: reasons } })
  client.setQueryData(getGetDepositMoneyQueryKey(), { paymentMethods: [], ...overview })
  render(<DepositAmountSelection depositMethodId={BANK_TRANSFER_ES} />, { wrapper })
  expect(!!screen.queryByText('ES92')).toBe(isShown)
})
