import { renderHook } from '@testing-library/react-native'
import { config } from '@/brands/config'
import { useToasts } from '@/design-system/toasts/useToasts'
import { inCache } from '@/store/inCache'
import { useAltenarMessageHandler } from './useAltenarMessageHandler'

const mockAuthorize = jest.fn()
const mockOpenLink = jest.fn()
const mockOpenExternal = jest.fn()
jest.mock('@react-navigation/native', () => ({ useNavigation: () => ({ navigate: jest.fn() }) }))
jest.mock('@/core/session/login-page/useAuth0Authorize', () => ({
  useAuth0Authorize: () => ({ authorize: mockAuthorize }),
}))
jest.mock('@/core/links/useOpenLink', () => ({ useOpenLink: () => mockOpenLink }))
jest.mock('@/common/content/useContentfulLink', () => ({ useContentfulLink: () => jest.fn() }))
jest.mock('@/core/links/openExternal', () => ({ openExternal: (...args: unknown[]) => mockOpenExternal(...args) }))

const ownPage = `https://${config.HOSTNAME}/`

async function receive(message: unknown, sender = ownPage) {
  const { result } = renderHook(
    () => useAltenarMessageHandler({ onBet: jest.fn(), onRouterLoad: jest.fn(), onWidgetMissing: jest.fn() }),
    { wrapper: inCache() },
  )
  await result.current(typeof message === 'string' ? message : JSON.stringify(message), sender)
}

test('the sign-in button opens the login, but only from a page of the brand', async () => {
  await receive({ event: 'qv-signIn' }, 'https://www.brand.example.evil.example/')
  expect(mockAuthorize).not.toHaveBeenCalled()
  await receive({ event: 'qv-signIn' })
  expect(mockAuthorize.mock.calls).toEqual([[{ screenHint: 'login' }]])
})

test('a refused bet shows its reason, where it has one, until a bet is taken', async () => {
  await receive({ event: 'qv-betPlacementError', reason: '' })
  expect(useToasts.getState().toasts).toEqual([])
  await receive({ event: 'qv-betPlacementError', reason: 'The odds have changed' })
  expect(useToasts.getState().toasts).toMatchObject([{ description: 'The odds have changed', type: 'error' }])
  await receive({ event: 'qv-betPlacement' })
  expect(useToasts.getState().toasts).toEqual([])
})

test('what is shared leaves the app by a safe address only; what makes no sense is dropped', async () => {
  await receive({ event: 'qv-share', link: 'http://friend.example/' })
  await receive({ event: 'qv-openLink', link: '' })
  for (const text of ['no json', 'null', '{"event":"constructor"}']) await receive(text)
  expect([mockOpenExternal, mockOpenLink].map(({ mock }) => mock.calls.length)).toEqual([0, 0])
  await receive({ event: 'qv-share', link: 'https://friend.example/' })
  expect(mockOpenExternal.mock.calls).toEqual([['https://friend.example/']])
})
