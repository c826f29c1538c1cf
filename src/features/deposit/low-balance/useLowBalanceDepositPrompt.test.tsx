import { act, renderHook } from '@testing-library/react-native'
import { navigationRef } from '@/core/links/navigationRef'
import { useLimitOverviewStore } from '@/core/preferences/useLimitOverviewStore'
import { useLowBalancePromptStore } from '@/core/preferences/useLowBalancePromptStore'
import { useAuthStore } from '@/core/session/useAuthStore'
import { getLowBalanceStep } from './getLowBalanceStep'
import { useLowBalanceDepositPrompt } from './useLowBalanceDepositPrompt'

test.each([
  { threshold: undefined, balance: 0, step: undefined },
  { threshold: 0, balance: 0, step: undefined },
  { threshold: 10, balance: undefined, step: undefined },
  { threshold: 10, balance: 10.01, step: 'markAbove' },
  { threshold: 10, balance: 10, step: 'prompt' },
  { threshold: 10, balance: 10, hasBeenAbove: false, step: undefined },
  { threshold: 10, balance: 10, hasSeen: true, step: undefined },
])('%j', ({ step, ...situation }) => {
  expect(getLowBalanceStep({ hasBeenAbove: true, hasSeen: false, ...situation })).toBe(step)
})

const mockWorld = {
  userId: 1,
  balance: 0,
  reasons: [] as string[],
  isStale: false,
  left: 50,
  withdrawnAt: 0,
  mayDeposit: true,
}
jest.mock('@/core/account/useAuthenticatedStartup', () => ({
  useAuthenticatedStartup: () => ({ userId: mockWorld.userId }),
  useAuthenticatedStartupRead: () => ({
    data: { allowedGames: { isAllowedToPlay: !mockWorld.reasons.length, reasonsNotAllowedToPlay: mockWorld.reasons } },
    isStale: mockWorld.isStale,
  }),
}))
jest.mock('@/core/settings/useConfigurationSettings', () => ({
  useConfigurationSettings: () => ({ lowBalanceNotificationThreshold: 10 }),
}))
jest.mock('@/store/api/account', () => ({
  useGetUserBalance: () => ({ data: { grandTotal: mockWorld.balance } }),
  useGetUserLimitOverviewHook: () => async () => ({
    currentWeeklyNetDepositLimit: { limitValue: 50, currentValue: 50 - mockWorld.left },
  }),
}))
jest.mock('@/store/api/deposits', () => ({
  useGetDepositMoneyHook: () => async () => ({ depositsAllowedByRegulator: mockWorld.mayDeposit }),
}))
jest.mock('@/store/api/withdrawals', () => ({
  useGetPendingWithdrawalsHook: () => async () => ({ data: [{ timestamp: mockWorld.withdrawnAt }] }),
}))
jest.mock('@/core/prompts/getObstacles', () => ({ getObstacles: () => [] }))

test('the prompt opens once for each fall, for each player, and only to who may and would deposit', async () => {
  jest.useFakeTimers()
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true)
  const navigate = jest.spyOn(navigationRef, 'navigate').mockImplementation(() => {})
  useAuthStore.getState().setIsLoggedIn(true)
  const { rerender } = renderHook(() => useLowBalanceDepositPrompt())
  const countPrompts = async (change: Partial<typeof mockWorld>) => {
    // What the player may do is read anew now and then.
    for (const isStale of [true, change.isStale ?? false]) {
      Object.assign(mockWorld, change, { isStale })
      rerender({})
    }
    await act(() => jest.advanceTimersByTimeAsync(5000))
    return navigate.mock.calls.length
  }

  expect(await countPrompts({ balance: 0 })).toBe(0)
  expect(await countPrompts({ balance: 25 })).toBe(0)
  expect(await countPrompts({ balance: 10 })).toBe(0)
  // The limits come first, wherever the login has led.
  act(() => useLimitOverviewStore.getState().setLastShownContext('casino'))
  expect(await countPrompts({})).toBe(1)
  expect(await countPrompts({ balance: 8 })).toBe(1)
  expect(await countPrompts({ balance: 11 })).toBe(1)
  expect(await countPrompts({ balance: 9 })).toBe(2)
  expect(await countPrompts({ userId: 2 })).toBe(2)
  expect(await countPrompts({ userId: 1, balance: 20 })).toBe(2)
  expect(await countPrompts({ balance: 0, isStale: true })).toBe(2)
  expect(await countPrompts({ reasons: ['PlayingBreak'] })).toBe(2)
  expect(await countPrompts({ reasons: ['InRegulatorBlockedList'] })).toBe(2)
  expect(await countPrompts({ reasons: [], left: 0 })).toBe(2)
  expect(await countPrompts({ balance: 20, left: 1 })).toBe(2)
  expect(await countPrompts({ balance: 0, mayDeposit: false })).toBe(2)
  expect(await countPrompts({ balance: 20, mayDeposit: true })).toBe(2)
  expect(await countPrompts({ balance: 0 })).toBe(3)

  // The money has just been withdrawn, and is paid out later.
  expect(await countPrompts({ balance: 20 })).toBe(3)
  expect(await countPrompts({ balance: 0, withdrawnAt: Date.now() / 1000 - 60 })).toBe(3)
  expect(await countPrompts({ withdrawnAt: 0 })).toBe(3)

  act(() => useLowBalancePromptStore.getState().clearAllSeen())
  expect(await countPrompts({})).toBe(4)
})
