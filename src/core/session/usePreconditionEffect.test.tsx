import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { onlineManager } from '@tanstack/react-query'
import { act, render } from '@testing-library/react-native'
import { navigationRef } from '@/core/links/navigationRef'
import { useToasts } from '@/design-system/toasts/useToasts'
import { useAuthStore } from '@/login/useAuthStore'
import { logout } from './useLogout'
import { usePreconditionEffect } from './usePreconditionEffect'

jest.mock('./useLogout', () => ({ logout: jest.fn() }))

const Stack = createNativeStackNavigator()
const Page = () => null
function Effects() {
  usePreconditionEffect()
  return null
}

test.each([
  { open: 'PlayGame', top: 'PlayGame', isOnline: false },
  { open: 'SearchGames', top: 'TooManyRequests', isOnline: true },
])('too many requests above $open leave $top in front', ({ open, top, isOnline }) => {
  jest.useFakeTimers()
  render(
    <>
      <NavigationContainer ref={navigationRef} initialState={{ routes: [{ name: 'Root' }, { name: open }] }}>
        <Stack.Navigator>
          {['Root', open, 'TooManyRequests'].map(name => (
            <Stack.Screen key={name} name={name} component={Page} />
          ))}
        </Stack.Navigator>
      </NavigationContainer>
      <Effects />
    </>,
  )
  act(() => useAuthStore.getState().setPrecondition('TooManyRequests'))
  act(() => jest.advanceTimersByTime(59_000))
  expect(navigationRef.getCurrentRoute()?.name).toBe(top)
  // The screen itself holds the requests.
  expect(onlineManager.isOnline()).toBe(isOnline)

  act(() => jest.advanceTimersByTime(1000))
  expect(navigationRef.getCurrentRoute()?.name).toBe(top)
  expect(onlineManager.isOnline()).toBe(true)
  act(() => useAuthStore.getState().setPrecondition(undefined))
  jest.useRealTimers()
})

test('a login that the own time limit has ended says so', async () => {
  const { setPrecondition } = useAuthStore.getState()
  render(
    <>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator>
          <Stack.Screen name="Root" component={Page} />
        </Stack.Navigator>
      </NavigationContainer>
      <Effects />
    </>,
  )
  await act(async () => setPrecondition('LoginSessionLimitReached'))
  await act(async () => {})
  expect(logout).toHaveBeenCalledTimes(1)
  expect(useAuthStore.getState().auth.precondition).toBeUndefined()
  expect(useToasts.getState().toasts).toMatchObject([
    { description: expect.stringMatching(/^You have reached your time/) },
  ])
})
