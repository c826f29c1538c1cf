import { NavigationContext } from '@react-navigation/native'
import { act, renderHook } from '@testing-library/react-native'
import type { PropsWithChildren } from 'react'
import { useToasts } from '@/design-system/toasts/useToasts'
import { useAuthStore } from '@/login/useAuthStore'
import { inCache } from '@/store/inCache'
import { usePlayingBreakWrite } from './usePlayingBreakWrite'

const unknownText = 'Something went wrong. Try again later or contact support if the problem persists.'
const stricterText = 'You already have a stricter playing break.'

test.each([
  { refusal: { type: 'StricterPlayingBreakAlreadyPresent' }, isInFront: true, line: stricterText, toasts: [] },
  { refusal: { type: 'StricterPlayingBreakAlreadyPresent' }, isInFront: false, toasts: [stricterText] },
  { refusal: { type: 'SomethingNew' }, isInFront: true, line: unknownText, toasts: [] },
])('refused with $refusal, the sheet still open: $isInFront', async ({ refusal, isInFront, line, toasts }) => {
  useToasts.setState({ toasts: [] })
  useAuthStore.getState().setIsLoggedIn(true)
  const onSuccess = jest.fn()
  const Cache = inCache()
  const { result } = renderHook(
    () =>
      usePlayingBreakWrite({
        send: () => Promise.reject(refusal),
        isDone: () => false,
        success: 'Started',
        onSuccess,
      }),
    {
      wrapper: ({ children }: PropsWithChildren) => (
        <Cache>
          <NavigationContext.Provider value={{ isFocused: () => isInFront } as never}>
            {children}
          </NavigationContext.Provider>
        </Cache>
      ),
    },
  )
  await act(() => result.current.run({}))
  expect(result.current.errorMessage).toBe(line)
  expect(useToasts.getState().toasts.map(({ description }) => description)).toEqual(toasts)
  expect(onSuccess).not.toHaveBeenCalled()
})
