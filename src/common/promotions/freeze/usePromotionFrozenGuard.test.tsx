import { renderHook } from '@testing-library/react-native'
import { useToasts } from '@/design-system/toasts/useToasts'
import { useAuthStore } from '@/login/useAuthStore'
import { getGetAuthenticatedStartupQueryKey } from '@/store/api/authentication'
import { createCache, inCache } from '@/store/inCache'
import type { AllowedToReceivePromotions } from '@/store/operations/authentication'
import { usePromotionFreeze } from './usePromotionFreeze'
import { usePromotionFrozenGuard } from './usePromotionFrozenGuard'

jest.mock('@/store/useCustomInstance', () => ({ useCustomInstance: () => () => new Promise(() => {}) }))

function renderGuard(allowedToReceivePromotions: AllowedToReceivePromotions | undefined) {
  const client = createCache()
  client.setQueryData(getGetAuthenticatedStartupQueryKey(), { allowedToReceivePromotions })
  useAuthStore.getState().setIsLoggedIn(true)
  useToasts.setState({ toasts: [] })
  return renderHook(() => ({ guard: usePromotionFrozenGuard(), freeze: usePromotionFreeze() }), {
    wrapper: inCache(client),
  }).result.current
}

test('while promotions are frozen no action runs, and one toast says why', () => {
  const { guard, freeze } = renderGuard({
    isAllowed: true,
    isFrozen: true,
    reasonsFrozen: ['VoluntaryPlayingBreak', 'SomethingNew'],
  })
  const claim = jest.fn()
  expect([guard(claim), guard(claim), guard()]).toEqual([false, false, false])
  expect(claim).not.toHaveBeenCalled()
  expect(freeze.canActOnPromotions).toBe(false)
  expect(useToasts.getState().toasts).toMatchObject([
    {
      type: 'error',
      title: 'Promotions paused',
      description:
        'Promotions are paused while you take a playing break. Promotions are paused for your account. Contact support to find out more.',
    },
  ])
})

test.each([
  { case: 'nothing known', allowed: undefined, canActOnPromotions: true },
  { case: 'no promotions allowed', allowed: { isAllowed: false, isFrozen: false }, canActOnPromotions: false },
])('with $case the action runs', ({ allowed, canActOnPromotions }) => {
  const { guard, freeze } = renderGuard(allowed)
  const claim = jest.fn()
  expect(guard(claim)).toBe(true)
  expect(claim).toHaveBeenCalledTimes(1)
  expect(freeze.canActOnPromotions).toBe(canActOnPromotions)
})
