import { act, renderHook, waitFor } from '@testing-library/react-native'
import { useAuthStore } from '@/login/useAuthStore'
import { createCache, inCache } from '@/store/inCache'
import { usePageQuery } from './client/reads'
import { useContentfulBanners } from './useContentfulBanners'
import { usePage } from './usePage'
import { usePromoPage } from './usePromoPage'

const send = jest.spyOn(globalThis, 'fetch')
const sentVariables = () => send.mock.calls.map(([, request]) => JSON.parse(request!.body as string).variables)

const client = createCache()
const wrapper = inCache(client)
beforeEach(() => {
  client.clear()
  send.mockReset()
})

const answerPage = (pageType: string) =>
  send.mockImplementation(async () => Response.json({ data: { pageCollection: { items: [{ pageType }] } } }))

test('a prefetched page is there at once', async () => {
  answerPage('tabs')
  const variables = { urlIdentifier: 'casino', locale: 'en-US' }
  await client.prefetchQuery({ queryKey: usePageQuery.getKey(variables), queryFn: usePageQuery.fetcher(variables) })

  const { result } = renderHook(() => usePage({ urlIdentifier: 'casino' }), { wrapper })
  expect(result.current.data).toEqual({ pageType: 'tabs' })
  expect(send).toHaveBeenCalledTimes(1)
})

test('a page whose type had to be found out first is not read again by its screen', async () => {
  answerPage('tabs')
  const { result } = renderHook(() => usePage({ urlIdentifier: 'casino' }), { wrapper })
  await waitFor(() => expect(result.current.data).toEqual({ pageType: 'tabs' }))

  const typed = renderHook(() => usePage({ urlIdentifier: 'casino', pageType: 'tabs' }), { wrapper })
  expect(typed.result.current.data).toEqual({ pageType: 'tabs' })
  expect(send).toHaveBeenCalledTimes(1)
  const other = renderHook(() => usePage({ urlIdentifier: 'casino', pageType: 'rich-text' }), { wrapper })
  await waitFor(() => expect(other.result.current.data).toBeDefined())
  expect(send).toHaveBeenCalledTimes(2)
})

test('a page of another kind is no page of promotions', async () => {
  answerPage('tabs')
  const { result } = renderHook(() => usePromoPage({ urlIdentifier: 'casino' }), { wrapper })
  await waitFor(() => expect(result.current).toMatchObject({ data: null, isError: false }))
})

test('players get their own banners, without those of other platforms', async () => {
  const picture = { url: 'https://images.example/a' }
  const banner = { image: picture, mobileImage: picture, videoV2: null, link: null, rive: null }
  const items = [
    { ...banner, platform: ['iOSApp'] },
    { ...banner, platform: ['AndroidApp', 'iOSApp'], rive: picture },
    { ...banner, mobileImage: null },
  ]
  send.mockImplementation(async () =>
    Response.json({ data: { bannerProfileCollection: { items: [{ bannersCollection: { items } }] } } }),
  )
  const profileIds = ['visitors', 'players']
  const { result } = renderHook(() => useContentfulBanners(profileIds), { wrapper })
  expect(result.current).toBeUndefined()
  await waitFor(() => expect(result.current).toEqual([expect.objectContaining({ rive: picture.url })]))

  act(() => useAuthStore.getState().setIsLoggedIn(true))
  await waitFor(() => expect(send).toHaveBeenCalledTimes(2))
  expect(sentVariables().map(({ authenticationStatus }) => authenticationStatus)).toEqual([
    'not_logged_in',
    'logged_in',
  ])
})
