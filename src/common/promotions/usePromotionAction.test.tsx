import { QueryClient, QueryClientProvider } from '@tanstack/react-query'
import { act, renderHook } from '@testing-library/react-native'
import type { PropsWithChildren } from 'react'
import { useAuthStore } from '@/core/session/useAuthStore'
import { useToasts } from '@/design-system/toasts/useToasts'
import { getGetAuthenticatedStartupQueryKey } from '@/store/api/authentication'
import { usePromotionAction } from './usePromotionAction'

jest.mock('@/store/useCustomInstance', () => ({ useCustomInstance: () => () => new Promise(() => {}) }))

const run = jest.fn<Promise<void>, []>()
const refresh = jest.fn()
const onSuccess = jest.fn()

let client: QueryClient

function renderAction({ isFreezable = false, isFrozen = false } = {}) {
  client.setQueryData(getGetAuthenticatedStartupQueryKey(), {
    allowedToReceivePromotions: { isFrozen, reasonsFrozen: ['VoluntaryPlayingBreak'] },
  })
  const refusal = {
    group: 'profile.promotions.cashback.cashbackBadRequestType',
    general: 'profile.promotions.cashback.activateErrorMessage',
    values: { cashbackFeatureName: 'Cashback' },
  } as const
  return renderHook(
    () =>
      usePromotionAction<void, void | number>({
        run,
        isFreezable,
        toastId: 'Claim',
        success: 'Claimed',
        refusal,
        refresh,
        onSuccess,
      }),
    {
      wrapper: ({ children }: PropsWithChildren) => (
        <QueryClientProvider client={client}>{children}</QueryClientProvider>
      ),
    },
  ).result
}

beforeEach(() => {
  jest.resetAllMocks()
  client = new QueryClient({ defaultOptions: { queries: { gcTime: Infinity }, mutations: { gcTime: Infinity } } })
  useAuthStore.getState().setIsLoggedIn(true)
  useToasts.setState({ toasts: [] })
})

const taken = () => Promise.resolve()
const refuse = (error?: unknown) => () => Promise.reject(error)
const paused = 'Promotions are paused while you take a playing break.'
const failed = 'Activation failed. Try again later or contact support if the problem persists.'

test.each([
  { case: 'is taken', answer: taken, toast: 'Claimed' },
  {
    case: 'is refused for a known reason',
    answer: refuse({ type: 'CashbackExpired' }),
    toast: 'This Cashback has expired.',
  },
  { case: 'is refused for a new reason', answer: refuse({ type: 'SomethingNew' }), toast: failed },
  { case: 'finds no connection', answer: refuse(new Error('Network request failed')), toast: failed },
  { case: 'uses a frozen promotion', isFreezable: true, isFrozen: true, answer: taken, toast: paused, isSent: false },
  { case: 'gives up a frozen promotion', isFrozen: true, answer: taken, toast: 'Claimed' },
])('an action that $case', async ({ answer, toast, isSent = true, ...options }) => {
  run.mockImplementation(answer)
  const action = renderAction(options)
  await act(() => action.current.run())
  expect(useToasts.getState().toasts.map(({ description }) => description)).toEqual([toast])
  expect(run).toHaveBeenCalledTimes(isSent ? 1 : 0)
  expect(refresh).toHaveBeenCalledTimes(isSent ? 1 : 0)
  expect(onSuccess).toHaveBeenCalledTimes(toast === 'Claimed' ? 1 : 0)
})

test('it stays busy until the lists no longer offer what was taken', async () => {
  let answerLists = () => {}
  run.mockResolvedValue(undefined)
  refresh.mockReturnValue(new Promise<void>(resolve => (answerLists = resolve)))
  const action = renderAction()
  const card = renderAction()
  await act(async () => void action.current.run(7))
  expect(onSuccess).toHaveBeenCalledTimes(1)
  expect(action.current.isRunning).toBe(true)

  await act(async () => void action.current.run(7))
  await act(async () => void card.current.run(7))
  expect(run).toHaveBeenCalledTimes(1)
  await act(async () => answerLists())
  expect(action.current.isRunning).toBe(false)
})
