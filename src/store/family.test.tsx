import { notifyManager } from '@tanstack/react-query'
import { act, renderHook, waitFor } from '@testing-library/react-native'
import * as api from './api'
import { createCache, inCache } from './inCache'

const mockRequest = jest.fn()
jest.mock('./useCustomInstance', () => ({ useCustomInstance: () => mockRequest }))
// Node has real files, as a browser does.
jest.mock('./toFile', () => jest.requireActual('./toFile.web'))

beforeEach(() => mockRequest.mockReset().mockResolvedValue('answer'))

const json = (body: unknown, ...headers: [string, string][]) => ({
  headers: [['Content-Type', 'application/json'], ...headers],
  body: JSON.stringify(body),
})
const keepAlive = { deviceId: 'd', platformType: 'AndroidApp', deviceType: undefined, sid: null } as const
const limits = [{ updateRequestType: 'Update', period: 'Daily', value: 10 }] as any

test.each([
  ['GET', '/configuration/limits', {}, () => api.useGetLimitConfigurationsHook()({ age: undefined })],
  ['GET', '/configuration/limits?age=30', {}, () => api.useGetLimitConfigurationsHook()({ age: 30 })],
  [
    'GET',
    '/general/wins/recent?gametypes=a+b&gametypes=c%26',
    {},
    () => api.useGetRecentWinsHook()({ gametypes: ['a b', 'c&'] }),
  ],
  ['GET', '/v2/games/..%2Faccount%3Fa', {}, () => api.useGetGameV2Hook()('../account?a')],
  ['POST', '/authentication/keepalive', json(keepAlive), () => api.useKeepAliveHook()(keepAlive)],
  ['POST', '/launch/gamelobby/studio/%24%26', json({}), () => api.useLaunchGameLobbyHook()('studio', '$&', {} as any)],
  ['POST', '/authentication/initiateinteraction', {}, () => api.useInitiateInteractionHook()()],
  ['POST', '/depositlimits/requests/batch', json(limits), () => api.useRequestDepositLimitUpdatesHook()(limits)],
  ['PUT', '/payment-credentials/7/main', {}, () => api.useSetMainPaymentCredentialHook()(7)],
  [
    'DELETE',
    '/account/playingbreak',
    json({ reason: '' }),
    () => api.useRequestPlayingBreakCancellationHook()({ reason: '' }),
  ],
  [
    'DELETE',
    '/account/playingbreak',
    json(undefined),
    () => api.useRequestPlayingBreakCancellationHook()(undefined as any),
  ],
  [
    'POST',
    '/authentication/logout',
    json({}, ['a', '1']),
    () => api.useLogoutHook()({} as any, { headers: { a: '1', b: undefined } }),
  ],
])('%s %s', async (method, path, sent, call) => {
  expect(await call()).toBe('answer')
  expect(mockRequest).toHaveBeenCalledWith(path, { ...sent, method })
})

test('a list that comes without a body is empty', async () => {
  mockRequest.mockResolvedValue('')
  expect(await api.useGetBankAccountOverviewHook()()).toEqual([])
})

test.each(['.', '..'])('refuses %s as part of an address', async value => {
  await expect(api.useGetGameV2Hook()(value)).rejects.toThrow('cannot be part')
  expect(mockRequest).not.toHaveBeenCalled()
})

test('sends a scan as a form without the pictures that are missing', async () => {
  const imageFront = { uri: 'data:image/jpeg;base64,AQID', type: 'image/jpeg', name: 'image.jpg' }
  const scan = { imageFront, imageBack: null, imageBarcode: null, captureSessionId: '', countryCode: 'NL' }
  await api.useSubmitMicroblinkVerificationHook()('session', scan)

  const [path, { headers, body }] = mockRequest.mock.calls[0]
  expect([path, headers]).toEqual(['/microblink/sessions/session/submit', undefined])
  const parts = [...body.entries()]
  expect(parts.map(([name]) => name)).toEqual(['imageFront', 'captureSessionId', 'countryCode'])
  expect([parts[0][1].name, parts[0][1].type]).toEqual(['image.jpg', 'image/jpeg'])
  expect([...new Uint8Array(await parts[0][1].arrayBuffer())]).toEqual([1, 2, 3])
})

test.each([
  [api.getGetConfigurationSettingsQueryKey(), ['/configuration/settings']],
  [api.getGetLanguagesQueryKey(), ['/localization/languages']],
  [api.getGetLanguagesQueryKey({}), ['/localization/languages', {}]],
  [api.getGetGameV2QueryKey('a/b'), ['/v2/games/a/b']],
  [api.getKeepAliveQueryKey(keepAlive), ['POST', '/authentication/keepalive', keepAlive]],
  [api.getGetVouchersInfiniteQueryKey({ resultsPerPage: 9 }), ['infinite', '/vouchers', { resultsPerPage: 9 }]],
  [api.getCloseAccountV2MutationKey(), ['closeAccountV2']],
])('key %#', (key, expected) => expect(key).toEqual(expected))

describe('in a screen', () => {
  notifyManager.setScheduler(queueMicrotask)
  const client = createCache()
  const wrapper = inCache(client)
  beforeEach(() => client.clear())

  test('a read waits for its path parameter, unless the caller decides', async () => {
    const read = renderHook((id?: string) => api.useGetGameV2(id), { wrapper, initialProps: undefined })
    renderHook(() => api.useGetGameV2('5', { query: { enabled: false } }), { wrapper })
    expect(mockRequest).not.toHaveBeenCalled()

    read.rerender('0')
    await waitFor(() => expect(read.result.current.data).toBe('answer'))
    expect(read.result.current.queryKey).toEqual(['/v2/games/0'])
  })

  test('a paged read sends its page under the name that its operation fixes', async () => {
    mockRequest.mockImplementation(async path => ({ page: Number(path.at(-1)) }))
    const { result } = renderHook(
      () =>
        api.useGetVouchersInfinite(
          { resultsPerPage: 9 },
          { query: { initialPageParam: 0, getNextPageParam: (_, pages) => pages.length } },
        ),
      { wrapper },
    )
    await waitFor(() => expect(result.current.isSuccess).toBe(true))
    await act(() => result.current.fetchNextPage())
    expect(mockRequest.mock.calls.map(([path]) => path)).toEqual([
      '/vouchers?resultsPerPage=9&currentPageNumber=0',
      '/vouchers?resultsPerPage=9&currentPageNumber=1',
    ])
  })

  test('a write takes its path parameters by name and keeps a key of its caller', async () => {
    const mutation = { mutationKey: ['own'] }
    const { result } = renderHook(() => api.useUploadPaymentCredentialVerificationFile({ mutation }), { wrapper })
    await act(() => result.current.mutateAsync({ credentialId: 3, data: { file: 'x' } as any }))
    expect(mockRequest).toHaveBeenCalledWith(expect.stringMatching(/^\/payment-credentials\/3\//), {
      ...json({ file: 'x' }),
      method: 'POST',
    })
    expect(client.getMutationCache().getAll()[0]!.options.mutationKey).toEqual(['own'])
  })
})
