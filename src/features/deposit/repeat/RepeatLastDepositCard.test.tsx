import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { AppState, Linking } from 'react-native'
import { setClock } from '@/base/time/clock'
import { navigationRef } from '@/core/links/navigationRef'
import { useBonusStore } from '@/core/preferences/useBonusStore'
import { tellLoginEnd } from '@/login/loginEnd'
import { useAuthStore } from '@/login/useAuthStore'
import { inCache } from '@/store/inCache'
import type { DepositPaymentMethod, LastDepositInfo } from '@/store/operations/deposits'
import { forgetPayment, listPayments } from '../status/payments'
import { useTellPaymentsEffect } from '../status/useTellPayments'
import { RepeatLastDepositCard } from './RepeatLastDepositCard'

const mockRequest = jest.fn()
// What is on offer stays the same here.
jest.mock('@/core/reading/useFreshTerms', () => ({ useFreshTerms: () => async () => true }))
jest.mock('@/store/useCustomInstance', () => ({ useCustomInstance: () => mockRequest }))

const card: DepositPaymentMethod = {
  id: 'card',
  method: 'CreditCard',
  allowed: true,
  testUsersOnly: false,
  closedLoopMethod: false,
  isManualDepositMethod: false,
  limits: { minimumDepositAmount: 10 },
}
const oneClick: DepositPaymentMethod = { ...card, id: 'one-click', method: 'BCMC-WIP' }
const iban = 'BE68539007547034'
const formParameters = { token: 'abc' }

const settings = { regulatorSettings: { regulator: 'BGC' }, features: { bonusesEnabled: true } }
const Stack = createNativeStackNavigator()
const Nothing = () => null
function Follower() {
  useTellPaymentsEffect()
  return null
}
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }))
const getSent = () =>
  mockRequest.mock.calls.flatMap(([, options]) => (options?.method === 'POST' ? [JSON.parse(options.body)] : []))
const getRoute = () => {
  const { name, params } = navigationRef.getCurrentRoute()!
  return { name, params }
}

/** The card of a last deposit of 20 euro; the start of a deposit is answered by `start`. */
async function open(
  method: DepositPaymentMethod,
  start: () => Promise<unknown>,
  more?: Partial<LastDepositInfo>,
  Neighbour = Nothing,
) {
  const reads: Record<string, unknown> = {
    '/deposits/d1/status': { status: 'Done' },
    '/deposits': { paymentMethods: [card, oneClick] },
    '/configuration/settings': settings,
    '/authentication/startup': {},
    '/bonuses/deposit/claimable': { items: [{ id: 3, expiryDate: Infinity }] },
    '/deposits/credentials': [{ iban, verificationStatus: 'Verified' }],
    '/transactions/transactionshistory': { data: [] },
  }
  mockRequest
    .mockReset()
    .mockImplementation((path: string, options) =>
      options?.method === 'POST' ? start() : Promise.resolve(reads[path.split('?')[0]!] ?? new Promise(() => {})),
    )
  tellLoginEnd()
  useAuthStore.getState().setIsLoggedIn(true)
  const data = { id: method.id, method: method.method, amount: 20, ...more }
  const Home = () => (
    <>
      <RepeatLastDepositCard data={data} method={method} />
      <Neighbour />
    </>
  )
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="Root" component={Home} />
        <Stack.Screen name="DepositStatus" component={Nothing} />
        <Stack.Screen name="DepositFormRedirect" component={Nothing} />
        <Stack.Screen name="AlertFormSheet" component={Nothing} />
      </Stack.Navigator>
    </NavigationContainer>,
    { wrapper: inCache() },
  )
  await act(async () => {})
}

// Sheets get their actions as parameters, which the library remarks on.
beforeAll(() => jest.spyOn(console, 'warn').mockImplementation(() => {}))
beforeEach(() => listPayments().forEach(payment => forgetPayment(payment)))

test('a deposit on its way is never sent twice, nor changed', async () => {
  let answer = (_: object) => {}
  await open(card, () => new Promise(resolve => (answer = resolve)))
  const button = screen.getByRole('button', { name: 'Quick deposit' })
  await act(async () => {
    fireEvent.press(button)
    fireEvent.press(button)
  })
  press('Edit the deposit amount')
  press('Quick deposit')
  expect(getSent()).toEqual([{ oneClick: false, amount: 20, paymentMethodId: 'card', deviceChannel: 'App' }])

  await act(async () => answer({ onlineDepositId: 'd1' }))
  expect(getRoute()).toEqual({ name: 'DepositStatus', params: { depositId: 'd1' } })
})

const forwardUrl = 'https://pay.example/checkout'
const root = { name: 'Root', params: undefined }
const failed = { name: 'DepositStatus', params: { depositId: '' } }
test.each([
  {
    answer: { redirectionType: 'FormRedirect', forwardUrl, formParameters, onlineDepositId: 'd1' },
    route: { name: 'DepositFormRedirect', params: { forwardUrl, formParameters, depositId: 'd1' } },
  },
  { answer: { redirectionType: 'FormRedirect', forwardUrl: 'javascript:alert(1)' }, route: failed },
  { answer: { forwardUrl: 'bank-app://pay' }, route: root, opened: ['bank-app://pay'] },
  { answer: { forwardUrl: 'javascript:alert(1)' }, route: root },
  {
    answer: { redirectionType: 'FormRedirect', onlineDepositId: 'd1' },
    route: { name: 'DepositStatus', params: { depositId: 'd1' } },
  },
  {
    answer: { redirectionType: 'FormRedirect' },
    route: { name: 'DepositStatus', params: { depositId: '', depositSuccess: false, amount: 20 } },
  },
  { answer: '', route: { name: 'DepositStatus', params: { depositId: '', depositSuccess: true, amount: 20 } } },
])('an answer of $answer leads to $route.name', async ({ answer, route, opened = [] }) => {
  const openURL = jest.spyOn(Linking, 'openURL').mockReset().mockResolvedValue(true)
  useBonusStore.getState().setSelectedDepositBonusId(3)
  await open(card, () => Promise.resolve(answer))
  await act(async () => press('Quick deposit'))

  expect(getRoute()).toEqual(route)
  expect(openURL.mock.calls.flat()).toEqual(opened)
  // It waits for a deposit that carries it.
  expect(useBonusStore.getState().selectedDepositBonusId).toBe(3)
})

test('a player who comes back from the bank by hand sees that the deposit was made', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener')
  await open(card, () => Promise.resolve({ forwardUrl: 'bank-app://pay', onlineDepositId: 'd1' }), {}, Follower)
  await act(async () => press('Quick deposit'))
  expect(getRoute()).toEqual(root)

  const [, comeBack] = listen.mock.calls.at(-1)!
  await act(async () => comeBack('active'))
  await waitFor(() => expect(getRoute()).toEqual({ name: 'DepositStatus', params: { depositId: 'd1' } }))
})

test('the one-click method pays from the account of the last deposit', async () => {
  // The back end may name a field without a value.
  const requiredFields: LastDepositInfo['requiredFields'] = { iban, oneClick: undefined }
  await open(oneClick, () => Promise.resolve({}), { requiredFields })
  await act(async () => press('Quick deposit'))
  expect(getSent()).toMatchObject([{ oneClick: true, iban, amount: 20 }])
})

test('who leaves while the app still reads is not charged, not even once back', async () => {
  await open(oneClick, () => Promise.resolve({}), { requiredFields: { iban } })
  const answer = mockRequest.getMockImplementation()!
  let release = () => {}
  const held = new Promise<void>(resolve => (release = resolve))
  mockRequest.mockImplementation((path: string, options) =>
    path.startsWith('/transactions') ? held.then(() => answer(path, options)) : answer(path, options),
  )
  await act(async () => press('Quick deposit'))
  act(() => navigationRef.navigate('DepositStatus'))
  act(() => navigationRef.goBack())
  await act(async () => release())
  expect(getSent()).toEqual([])

  await act(async () => press('Quick deposit'))
  expect(getSent()).toHaveLength(1)
})

test('a deposit whose answer may get lost is looked for by the clock of the back end', async () => {
  const now = Date.now() + 2 * 86_400_000
  act(() => setClock(new Date(now).toUTCString()))
  await open(oneClick, () => Promise.resolve({}), { requiredFields: { iban } })
  await act(async () => press('Quick deposit'))
  act(() => setClock(new Date().toUTCString()))

  const paths: string[] = mockRequest.mock.calls.map(([path]) => path)
  const [, query] = paths.find(path => path.startsWith('/transactions/transactionshistory'))!.split('?')
  expect(Number(new URLSearchParams(query).get('enddate')) * 1000).toBeGreaterThan(now)
})

test.each([
  { error: { errorReason: 'MaxAmount' }, text: /above the maximum amount/ },
  { error: { errorReason: 'AmlLimit' }, text: /anti-money-laundering/ },
  { error: { errorReason: 'AmlLimit' }, regulator: 'DGOJ', text: /verify your identity here/ },
  { error: { errorReason: 'ClosedLoopCheck' }, text: /balance comes from Bancontact one-click.*Keep depositing/ },
  { error: { errorReason: 'MainAccountNotConfigured' }, text: /is not set/, wayOut: 'Check my bank account' },
  { error: { errorReason: 'UnverifiedAccountLimitExceeded' }, text: /unverified/, wayOut: 'Verify your identity' },
  { error: { errorReason: 'BrandNewReason' }, text: /^Something went wrong/ },
  { error: 'Bad gateway', text: /^Something went wrong/ },
])('a refusal by $error says $text, and the player may try again', async ({ error, regulator, text, wayOut }) => {
  settings.regulatorSettings.regulator = regulator ?? 'BGC'
  await open({ ...card, lastPaymentMethod: 'BCMCWip' }, () => Promise.reject(error))
  await act(async () => press('Quick deposit'))
  expect(screen.getByRole('alert')).toHaveTextContent(text)
  expect(screen.queryAllByText(/^(Check my|Verify your)/).map(({ props }) => props.children)).toEqual(
    wayOut ? [wayOut] : [],
  )

  await act(async () => press('Quick deposit'))
  expect(getSent()).toHaveLength(2)
})

test.each([
  { reason: 'MainAccountNotVerified', text: /not verified/, wayOut: 'Verify my bank account' },
  { reason: 'MainAccountNotConfigured', text: /not set/, wayOut: 'Check my bank account' },
  { reason: 'ClosedLoopCheck', text: /closed-loop/, wayOut: undefined },
] as const)(
  'a method refused for $reason starts no deposit, but leads to $wayOut',
  async ({ reason, text, wayOut }) => {
    await open({ ...card, allowed: false, notAllowedReasons: [reason] }, () => Promise.resolve({}))
    await act(async () => press('Quick deposit'))
    const { name, params } = getRoute()
    expect([name, params]).toMatchObject(['AlertFormSheet', { description: text }])
    expect(Object(params).confirmButtonText).toBe(wayOut)
    expect(getSent()).toEqual([])
  },
)

test('another amount is checked, and sent without the bonus for the next deposit', async () => {
  useBonusStore.getState().setSelectedDepositBonusId(3)
  await open(card, () => Promise.resolve({}))
  press('Edit the deposit amount')
  await act(async () => {})
  const input = screen.getByLabelText('Deposit amount')

  fireEvent.changeText(input, '5')
  await act(async () => press('Quick deposit'))
  expect(screen.getByText('The minimum deposit is €10.00')).toBeOnTheScreen()
  expect(getSent()).toEqual([])

  for (const text of ['2', '25', '25,', '25,5']) fireEvent.changeText(input, text)
  await act(async () => press('Quick deposit'))
  expect(getSent()).toEqual([
    { amount: 25, paymentMethodId: 'card', deviceChannel: 'App', oneClick: false, saveCardDetails: false },
  ])
})
