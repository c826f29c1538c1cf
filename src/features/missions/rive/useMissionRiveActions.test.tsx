import { act, renderHook } from '@testing-library/react-native'
import { useToasts } from '@/design-system/toasts/useToasts'
import { useBoosterPackToken } from '@/features/booster-packs/useBoosterPackToken'
import { tellLoginEnd } from '@/login/loginEnd'
import { useAuthStore } from '@/login/useAuthStore'
import { inCache } from '@/store/inCache'
import { useMissionRiveActions } from './useMissionRiveActions'

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({ isFocused: () => false }),
}))
jest.mock('@/core/links/useOpenLink', () => ({ useOpenLink: () => () => {} }))
jest.mock('@/store/useCustomInstance', () => ({
  useCustomInstance: () => async (path: string) => (path === '/boosterpack/token' ? { token: 'token' } : {}),
}))

test('a prize whose pack has no animation is opened although the player has left meanwhile', async () => {
  jest.useFakeTimers()
  tellLoginEnd()
  useAuthStore.getState().setIsLoggedIn(true)
  let answerClaim = () => {}
  const server = jest.spyOn(globalThis, 'fetch').mockImplementation(async (_, request) => {
    if (request?.body === '{"boosterPackMissionUserStateId":8}')
      await new Promise<void>(resolve => (answerClaim = resolve))
    return Response.json({ id: 99 })
  })
  const mission = { id: 5, userStateId: 8, tierCompletionRatio: [], missionCriteria: [] }
  const useScreen = () => ({ token: useBoosterPackToken(), ...useMissionRiveActions(mission, {}) })

  const { result, unmount } = renderHook(useScreen, { wrapper: inCache() })
  await act(() => jest.advanceTimersByTimeAsync(100))
  await act(async () => void result.current.claimMission())
  unmount()
  await jest.advanceTimersByTimeAsync(6000)
  answerClaim()
  await jest.advanceTimersByTimeAsync(6000)
  expect(server.mock.calls.map(([, request]) => request?.body)).toContain('{"boosterPackId":99}')
  expect(useToasts.getState().toasts.map(({ type }) => type)).toEqual(['success'])
  jest.useRealTimers()
})
