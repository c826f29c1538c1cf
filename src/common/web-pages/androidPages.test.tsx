import { useNetInfo } from '@react-native-community/netinfo'
import { act, render, screen } from '@testing-library/react-native'
import { BackHandler, DeviceEventEmitter } from 'react-native'
import BatchedBridge from 'react-native/Libraries/BatchedBridge/BatchedBridge'
import { onActivity } from '@/core/session/presence/playerActivity'
import { setupI18n } from '@/i18n/setupI18n'
import { Footer } from './Footer'
import { WebView } from './WebView'

const mockAnswer = jest.fn()
const mockOpenLink = jest.fn()
jest.mock('react-native-webview/lib/NativeRNCWebViewModule', () => ({
  shouldStartLoadWithLockIdentifier: (isAllowed: boolean) => mockAnswer(isAllowed),
}))
jest.mock('@/platform/WebView', () => jest.requireActual('@/platform/WebView'))
jest.mock('@/core/links/useOpenLink', () => ({ useOpenLink: () => mockOpenLink }))
jest.mock('@/core/settings/useConfigurationSettings', () => ({ useConfigurationSettings: () => undefined }))

const getPage = () => screen.UNSAFE_getByType('RNCWebView' as never)

/** What the web view's Android part sends, with the members that it has there. */
const createEvent = (url: string, more?: object) => ({
  nativeEvent: { target: 1, url, loading: false, title: '', canGoBack: false, canGoForward: false, ...more },
  persist() {},
  isDefaultPrevented: () => false,
})
const tell = (name: string, url: string, more?: object) => act(() => getPage().props[name](createEvent(url, more)))
type Listener = (event: object) => void
const call = (name: string, url: string, more: object) =>
  act(() => {
    const listeners = BatchedBridge.getCallableModule('RNCWebViewMessagingModule') as Record<string, Listener>
    listeners[name]!({ ...createEvent(url, more), messagingModuleName: getPage().props.messagingModuleName })
  })
function ask(url: string) {
  call('onShouldStartLoadWithRequest', url, { lockIdentifier: 1 })
  return mockAnswer.mock.lastCall[0]
}

beforeAll(setupI18n)
beforeEach(() => mockOpenLink.mockClear())

test('the footer gets its height from a sender without a path, and its view shows no other page', () => {
  render(<Footer />)
  call('onMessage', 'https://evil.example', { data: '{"event":"qv-footerHeight","height":9}' })
  call('onMessage', 'https://www.brand.example', { data: '{"event":"qv-footerHeight","height":120}' })
  expect(screen.toJSON()).toMatchObject({ children: [{ props: { style: { height: 120 } } }] })
  expect(ask('https://www.brand.example/nl/private-footer')).toBe(true)
  expect(ask('https://other.example/')).toBe(false)
  expect(mockOpenLink.mock.calls).toEqual([['https://other.example/']])
})

test('a footer that found no connection comes with it', () => {
  const net = jest.mocked(useNetInfo).mockReturnValue({ type: 'none', isInternetReachable: false } as never)
  const { rerender } = render(<Footer />)
  tell('onLoadingError', 'https://www.brand.example/', { code: -2, description: 'net::ERR_INTERNET_DISCONNECTED' })
  screen.getByText(/Something went wrong/)
  net.mockReturnValue({ type: 'wifi', isInternetReachable: true } as never)
  rerender(<Footer />)
  expect(getPage()).toBeTruthy()
})

const brand = 'https://www.brand.example/'

test.each([
  { page: 'the footer', element: <Footer /> },
  { page: 'an embedded page', element: <WebView source={{ uri: 'https://promo.example/' }} /> },
])('a player stays when the site redirects $page to the home page', ({ element }) => {
  render(element)
  expect(ask(brand)).toBe(false)
  expect(mockOpenLink).not.toHaveBeenCalled()
})

test('a link to the home page works on a page that has loaded', () => {
  render(<WebView source={{ uri: 'https://promo.example/' }} />)
  tell('onLoadingFinish', 'https://promo.example/')
  expect(ask(brand)).toBe(false)
  expect(mockOpenLink.mock.calls).toEqual([[brand]])
})

test.each([
  ['by a form, which is never asked about', () => {}],
  ['before the app has answered', ask],
])('a page that goes back to the brand %s ends, once', (_way, goBack) => {
  const onExit = jest.fn()
  render(<WebView source={{ html: '<form>', baseUrl: brand }} onExit={onExit} />)
  tell('onLoadingStart', 'about:blank')
  tell('onLoadingFinish', 'about:blank')
  tell('onLoadingStart', `${brand}#rules`)
  tell('onLoadingStart', 'https://pay.example/')
  expect(onExit).not.toHaveBeenCalled()

  goBack(`${brand}en/paid`)
  tell('onLoadingStart', `${brand}en/paid`)
  expect(onExit).toHaveBeenCalledTimes(1)
  expect(mockOpenLink.mock.calls).toEqual([[`${brand}en/paid`]])
})

/** The page, with the script that the app runs in it. */
function runPage(document?: object) {
  const listeners: Record<string, Listener> = {}
  const listen = (type: string, listener: Listener) => (listeners[type] = listener)
  const postMessage = (data: string) => call('onMessage', 'https://game.example', { data })
  const run = new Function('addEventListener', 'ReactNativeWebView', 'document', getPage().props.injectedJavaScript)
  run(listen, { postMessage }, document)
  return listeners
}

test('who presses or types in a page without a touch is no idle player; what the page does itself counts for nothing', () => {
  const onMessage = jest.fn()
  const onUse = jest.fn()
  const stop = onActivity(onUse)
  render(<WebView source={{ uri: 'https://game.example/' }} onMessage={onMessage} />)
  const listeners = runPage()
  listeners.click!({ isTrusted: false })
  // So a frame would say it, which doesn't get the app's script.
  call('onMessage', 'https://ad.example', { data: 'app-activity' })
  expect(onUse).not.toHaveBeenCalled()
  listeners.click!({ isTrusted: true })
  listeners.keydown!({ isTrusted: true })
  expect(onUse).toHaveBeenCalledTimes(2)
  expect(onMessage).toHaveBeenCalledTimes(1)
  stop()
})

test('"back" leaves the film that fills the screen, and only then the page', () => {
  const leavePage = jest.fn(() => true)
  BackHandler.addEventListener('hardwareBackPress', leavePage)
  const pressBack = () => act(() => DeviceEventEmitter.emit('hardwareBackPress'))
  render(<WebView source={{ uri: 'https://film.example/' }} canFillScreen />)
  const document = { fullscreenElement: {} as object | null }
  const { fullscreenchange: change } = runPage(document)
  change!({})
  pressBack()
  expect(leavePage).not.toHaveBeenCalled()
  document.fullscreenElement = null
  change!({})
  pressBack()
  expect(leavePage).toHaveBeenCalledTimes(1)
})

test('a page that does not load can be loaded again, and the web view adds no words of its own', () => {
  render(<WebView source={{ uri: 'https://game.example/' }} />)
  tell('onLoadingFinish', 'https://game.example/')
  tell('onLoadingError', 'https://game.example/', { code: -2, description: 'net::ERR_INTERNET_DISCONNECTED' })
  expect(screen.queryByText(/Domain/)).toBeNull()
  expect(screen.getByRole('button')).toBeOnTheScreen()
})
