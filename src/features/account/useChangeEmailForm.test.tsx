import { NavigationContext, NavigationRouteContext } from '@react-navigation/native'
import { act, renderHook } from '@testing-library/react-native'
import type { PropsWithChildren } from 'react'
import { useAuthStore } from '@/login/useAuthStore'
import { inCache } from '@/store/inCache'
import { useChangeEmailForm } from './useChangeEmailForm'

const mockRequest = jest.fn().mockResolvedValue(undefined)
jest.mock('@/store/useCustomInstance', () => ({ useCustomInstance: () => mockRequest }))

const Cache = inCache()
const route = { key: 'email', name: 'ChangeEmail' }
const wrapper = ({ children }: PropsWithChildren) => (
  <Cache>
    <NavigationContext.Provider value={{ isFocused: () => true, getState: () => ({ routes: [] }) } as never}>
      <NavigationRouteContext.Provider value={route}>{children}</NavigationRouteContext.Provider>
    </NavigationContext.Provider>
  </Cache>
)

test('the blank that a keyboard adds to a suggested address is not sent', async () => {
  useAuthStore.getState().setIsLoggedIn(true)
  const { result } = renderHook(() => useChangeEmailForm(''), { wrapper })
  act(() => result.current.formState.getFieldProps('email').onChangeText('heron@example.com '))
  await act(async () => result.current.formState.handleSubmit())
  expect(result.current.formState.errors.email).toBeUndefined()
  expect(mockRequest.mock.calls[0]).toMatchObject(['/account/profile/email', { body: '{"email":"heron@example.com"}' }])
})
