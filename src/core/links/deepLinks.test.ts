import { Linking } from 'react-native'
import { useAuthStore } from '@/login/useAuthStore'
import { getDeepLinkPath, getHostnameLinkPath, isHostnameLink } from './addresses'
import { openOnSite, setIsPaidOutside } from './brandSite'
import { getAccess, getScreenHint } from './deepLinkGate'
import { openExternal } from './openExternal'

const mockOpenInBrowser = jest.fn()
jest.mock('@/platform/openInBrowser', () => ({ openInBrowser: (address: string) => mockOpenInBrowser(address) }))

test.each([
  ['https://www.brand.example/casino?x=1', '/casino?x=1'],
  ['https://stg.www.brand.example/casino', '/casino'],
  ['HTTPS://WWW.BRAND.EXAMPLE/casino', '/casino'],
  ['https://www.brand.example.evil/casino', undefined],
  ['https://evil.example/www.brand.example/register', undefined],
  ['https://www.brand.example:x@evil.example/register', undefined],
  ['https://user@www.brand.example/register', undefined],
  ['http://www.brand.example/casino', undefined],
  ['javascript://www.brand.example/%0aalert(1)', undefined],
  ['https://evil.example/?next=https://www.brand.example/account', undefined],
])('an incoming %s has the path %s', (address, path) => {
  expect(getDeepLinkPath(address)).toBe(path)
})

test.each([
  ['www.brand.example/help', true, '/help'],
  [' https://WWW.brand.example:8443/help#a ', true, '/help#a'],
  ['https://www.brand.example', true, '/'],
  ['https://ppr.www.brand.example/help', false, 'https://ppr.www.brand.example/help'],
  ['https://www.brand.example:x@evil.example/', false, 'https://www.brand.example:x@evil.example/'],
  ['/help', false, '/help'],
])('a tapped %s leads to the brand: %s', (address, isOurs, path) => {
  expect(isHostnameLink(address, 'www.brand.example')).toBe(isOurs)
  expect(getHostnameLinkPath(address, 'www.brand.example')).toBe(path)
})

test.each([
  ['/forgotpassword?a=b', 'forgot-password'],
  ['/nl/register/x', 'signup'],
  ['/game/a/b', 'login'],
  ['/nl/account', 'login'],
  // The way back from the bank.
  ['/nl/verifications/bankaccounts?code=a', 'login'],
  ['/NL/account', undefined],
  ['/accounts', undefined],
  ['/lobby/a/b', undefined],
])('%s asks for the page %s', (path, screenHint) => {
  expect(getScreenHint(path)).toBe(screenHint)
})

test.each([
  ['/nl/register', 'signup', 'closed'],
  ['/forgotpassword', 'forgot-password', 'closed'],
  ['/account', 'login', 'open'],
  ['/help', 'open', 'open'],
])('%s is %s to a visitor and %s to a player', (path, ...passages) => {
  const { setIsLoggedIn } = useAuthStore.getState()
  const found = [false, true].map(isLoggedIn => {
    setIsLoggedIn(isLoggedIn)
    return getAccess(path)
  })
  expect(found).toEqual(passages)
})

test.each([
  ['https://help.example', 'content', true],
  ['tel:+3212345', 'content', true],
  ['bankapp://pay', 'content', false],
  ['bankapp://pay', 'payment', true],
  [' javascript:alert(1)', 'payment', false],
  ['intent://scan#Intent;end', 'payment', false],
  ['file:///etc/passwd', 'payment', false],
] as const)('%s of a %s page leaves the app: %s', async (address, source, isOpened) => {
  expect(await openExternal(address, source)).toBe(isOpened)
})

const intent = (options: string) => `intent://pay?id=1#Intent;${options};end`
test.each([
  [intent('package=bank.example;scheme=bankapp'), ['bankapp://pay?id=1']],
  [
    intent('scheme=missing;S.browser_fallback_url=https%3A%2F%2Fbank.example%2F%3Fa%3D1%26b%3D2'),
    ['missing://pay?id=1', 'https://bank.example/?a=1&b=2'],
  ],
  [intent('scheme=file;S.browser_fallback_url=javascript%3Aalert(1)'), []],
])('a payment page that asks for %s gets %j', async (address, opened) => {
  jest.spyOn(console, 'warn').mockImplementation(() => {})
  const openURL = jest.spyOn(Linking, 'openURL').mockReset()
  openURL.mockImplementation(async url => url.startsWith('missing:') && Promise.reject(new Error('No Activity found')))
  expect(await openExternal(address, 'payment')).toBe(opened.length > 0)
  expect(openURL.mock.calls.flat()).toEqual(opened)
})

test.each([
  ['https://www.brand.example', 'content', true],
  ['https://stg.www.brand.example/a', 'content', true],
  ['https://help.example', 'content', false],
  // A bank may lead back to the app.
  ['https://www.brand.example/deposit', 'payment', false],
] as const)(
  '%s of a %s page opens in the browser even where an app claims it: %s',
  async (address, source, isBrowser) => {
    jest.spyOn(Linking, 'openURL').mockReset().mockResolvedValue(true)
    mockOpenInBrowser.mockReset()
    await openExternal(address, source)
    expect(mockOpenInBrowser).toHaveBeenCalledTimes(isBrowser ? 1 : 0)
  },
)

test.each([
  { comes: 'from an e-mail', isPaidOutside: false, opened: 1 },
  { comes: 'from the bank to a player who pays there', isPaidOutside: true, opened: 0 },
])('a link $comes to a page that the app lacks opens $opened browsers', async ({ isPaidOutside, opened }) => {
  mockOpenInBrowser.mockReset()
  setIsPaidOutside(() => isPaidOutside)
  expect(openOnSite(`https://www.brand.example/account/email/confirmation?paid=${isPaidOutside}`)).toBe(true)
  expect(mockOpenInBrowser).toHaveBeenCalledTimes(opened)
})

test.each([
  ['www.helpline.example/chat?a=1', 'https://www.helpline.example/chat?a=1'],
  [' help@helpline.example ', 'mailto:help@helpline.example'],
  ['www.helpline.example:x@evil.example', undefined],
  ['javascript:alert("a@b.example")', undefined],
])('an editor who writes %s means %s', async (address, opened) => {
  const openURL = jest.spyOn(Linking, 'openURL').mockReset().mockResolvedValue(true)
  await openExternal(address)
  expect(openURL.mock.calls.flat()).toEqual(opened ? [opened] : [])
})
