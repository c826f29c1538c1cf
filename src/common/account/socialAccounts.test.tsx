import { NavigationContext } from '@react-navigation/native'
import { act, renderHook } from '@testing-library/react-native'
import type { ComponentProps } from 'react'
import { useToasts } from '@/design-system/toasts/useToasts'
import { identity, useIdentityStore } from '@/login/identity'
import { useAuthStore } from '@/login/useAuthStore'
import { inCache } from '@/store/inCache'
import { Outage } from '@/store/outage'
import { useAuth0LinkSocialAccount } from './useAuth0LinkSocialAccount'
import { useAuth0UnlinkSocialAccount } from './useAuth0UnlinkSocialAccount'

const mockAuthorize = jest.fn()
const mockRequest = jest.fn()
jest.mock('@/core/session/login-page/useAuth0Authorize', () => ({
  useAuth0Authorize: () => ({ authorize: mockAuthorize }),
}))
jest.mock('@/store/useCustomInstance', () => ({ useCustomInstance: () => mockRequest }))

const wrapper = inCache()
const credentials = { accessToken: 'secret', idToken: '', expiresAt: 0 }
const getToasts = () => useToasts.getState().toasts.map(({ type, description }) => `${type}: ${description}`)
const logged = jest.spyOn(console, 'error').mockImplementation(() => {})

beforeEach(() => {
  jest.clearAllMocks()
  useToasts.setState({ toasts: [] })
  useIdentityStore.setState({ user: undefined })
  useAuthStore.getState().setIsLoggedIn(true)
})

test.each([
  { connection: 'Itsme', linked: [], screenHint: 'link' },
  { connection: 'Itsme', linked: ['Itsme'], screenHint: 'sync-address' },
  { connection: 'apple', linked: ['apple'], screenHint: 'link' },
])('linking $connection with $linked linked opens $screenHint', async ({ connection, linked, screenHint }) => {
  const identities = linked.map(name => ({ provider: 'oauth2', connection: name, user_id: '1' }))
  useIdentityStore.setState({ user: { sub: '1', identities } })
  jest.spyOn(identity, 'getCredentials').mockResolvedValue(credentials)
  mockAuthorize.mockImplementation(async (_, { onSuccess }) => onSuccess())

  const { result } = renderHook(() => useAuth0LinkSocialAccount(), { wrapper })
  await act(() => result.current.linkSocialAccount(connection))
  expect(mockAuthorize.mock.calls[0][0]).toEqual({
    screenHint,
    connectionName: connection,
    primaryAccessToken: 'secret',
  })
  expect(getToasts()).toEqual([expect.stringMatching('success: Your profile is now linked')])
})

test('a player who has gone on meanwhile is not sent to the login page', async () => {
  jest.spyOn(identity, 'getCredentials').mockResolvedValue(credentials)
  const navigation = { isFocused: () => false } as ComponentProps<typeof NavigationContext>['value']
  const { result } = renderHook(() => useAuth0LinkSocialAccount(), {
    wrapper: props => <NavigationContext value={navigation}>{wrapper(props)}</NavigationContext>,
  })
  await act(() => result.current.linkSocialAccount('apple'))
  expect(mockAuthorize).not.toHaveBeenCalled()
  expect(getToasts()).toEqual([])
})

test.each([
  { case: 'no credentials', answer: () => Promise.resolve(undefined) },
  { case: 'a failure', answer: () => Promise.reject(new Error('token=secret')) },
])('linking with $case tells the player, and the log no secret', async ({ answer }) => {
  jest.spyOn(identity, 'getCredentials').mockImplementation(answer)
  const { result } = renderHook(() => useAuth0LinkSocialAccount(), { wrapper })
  await act(() => result.current.linkSocialAccount('apple'))
  expect(mockAuthorize).not.toHaveBeenCalled()
  expect(getToasts()).toEqual([expect.stringMatching('error: ')])
  expect(JSON.stringify(logged.mock.calls)).not.toContain('secret')
})

test.each([
  { case: 'accepted', answer: () => Promise.resolve(''), toast: 'success: Your Apple account was disconnected.' },
  { case: 'refused', answer: () => Promise.reject({}), toast: 'error: Your account could not be disconnected.' },
  {
    case: 'answered by nobody, beside claims without it,',
    answer: () => Promise.reject(new Outage('')),
    identities: [],
    toast: 'success: Your Apple account was disconnected.',
  },
])('an unlinking that is $case is told so, even when the claims cannot be refreshed', async step => {
  const { answer, identities, toast } = step
  jest.spyOn(identity, 'getCredentials').mockImplementation(async () => {
    if (!identities) throw new Error('offline')
    useIdentityStore.setState({ user: { sub: '1', identities } })
    return credentials
  })
  mockRequest.mockImplementation(answer)
  const { result } = renderHook(() => useAuth0UnlinkSocialAccount(), { wrapper })
  await act(() => result.current.unlinkSocialConnection('Apple', '7'))
  expect(getToasts()).toEqual([toast])
})

test('an identity that the back end could not find is not asked for, and the player is told', async () => {
  jest.spyOn(identity, 'getCredentials').mockResolvedValue(credentials)
  const { result } = renderHook(() => useAuth0UnlinkSocialAccount(), { wrapper })
  await act(() => result.current.unlinkSocialConnection('Apple'))
  expect(mockRequest).not.toHaveBeenCalled()
  expect(getToasts()).toEqual(['error: Your account could not be disconnected.'])
})
