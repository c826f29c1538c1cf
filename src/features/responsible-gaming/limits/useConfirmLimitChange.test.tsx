import { NavigationContext } from '@react-navigation/native'
import { act, renderHook } from '@testing-library/react-native'
import type { PropsWithChildren } from 'react'
import { useAuthStore } from '@/login/useAuthStore'
import { getGetAuthenticatedStartupQueryKey } from '@/store/api/authentication'
import { createCache, inCache } from '@/store/inCache'
import { useConfirmLimitChange } from './useConfirmLimitChange'

const client = createCache()
const Cache = inCache(client)
const startupKey = getGetAuthenticatedStartupQueryKey()

test('a question that was closed too early holds back the next one until its change is answered', async () => {
  const navigate = jest.fn()
  let answer = () => {}
  const approved = { depositLimitUpdateRequest: { detailedRequestState: 'Approved' } }
  const send = () => new Promise<object>(resolve => (answer = () => resolve(approved)))
  const readLimit = async () => undefined
  const { result } = renderHook(
    () => useConfirmLimitChange({ kind: 'balanceLimits', toastId: 'ChangeBalanceLimitToast', send, readLimit }),
    {
      wrapper: ({ children }: PropsWithChildren) => (
        <Cache>
          <NavigationContext.Provider value={{ navigate, isFocused: () => true } as never}>
            {children}
          </NavigationContext.Provider>
        </Cache>
      ),
    },
  )
  const ask = (value: number) =>
    result.current.confirm({ updateRequestType: 'Update', value }, { title: '', description: '' })

  useAuthStore.getState().setIsLoggedIn(true)
  client.setQueryData(startupKey, {})
  ask(500)
  await act(async () => void navigate.mock.lastCall[1].onPressConfirm())
  ask(100)
  expect(navigate).toHaveBeenCalledTimes(1)
  await act(async () => answer())
  // A limit that was reached may let the player play by now.
  expect(client.getQueryState(startupKey)?.isInvalidated).toBe(true)
  ask(100)
  expect(navigate).toHaveBeenCalledTimes(2)
})
