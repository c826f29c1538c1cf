import { renderHook, waitFor } from '@testing-library/react-native'
import { useAuthStore } from '@/login/useAuthStore'
import { inCache } from '@/store/inCache'
import { authentication } from '@/store/operations/authentication'
import { notifications } from '@/store/operations/notifications'
import { useGetPopupAndToastNotifications } from './useGetPopupAndToastNotifications'

const mockRequest = jest.fn()
jest.mock('@/store/useCustomInstance', () => ({ useCustomInstance: () => mockRequest }))

test.each([
  { status: 'NeedsVerification', shown: ['UserIdentityVerificationNeeded', 'BalanceLimitReached'] },
  { status: 'WaitingForApproval', shown: ['BalanceLimitReached'] },
  { status: 'Verified', shown: ['BalanceLimitReached'] },
])('a player whose identity is $status sees $shown', async ({ status, shown }) => {
  mockRequest.mockImplementation(async (path: string) => {
    if (path.startsWith(notifications.GetNotificationsV3.path))
      return {
        notifications: [{ templateName: 'UserIdentityVerificationNeeded' }, { templateName: 'BalanceLimitReached' }],
      }
    return path.startsWith(authentication.GetAuthenticatedStartup.path) ? {} : { status }
  })
  useAuthStore.getState().setIsLoggedIn(true)
  const { result } = renderHook(useGetPopupAndToastNotifications, { wrapper: inCache() })
  await waitFor(() => expect(result.current?.map(({ templateName }) => templateName)).toEqual(shown))
})
