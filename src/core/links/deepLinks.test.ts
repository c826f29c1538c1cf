import { Linking } from 'react-native'
import { useAuthStore } from '@/core/session/useAuthStore'
import { getDeepLinkPath, getHostnameLinkPath, isHostnameLink } from './addresses'
import { getPassage, getScreenHint } from './deepLinkGate'
import { deepLinks } from './deepLinks'
import { openExternal } from './openExternal'
import { resolveDeepLink } from './resolveDeepLink'

test('every link opens its own screen, with and without a language', () => {
  for (const { route, path } of deepLinks) {
    const example = `/${path.replace(/\/:\w+\?/g, '').replaceAll(/:(\w+)/g, 'some-$1')}`
    expect([example, resolveDeepLink(example)?.name]).toEqual([example, route])
    expect([example, resolveDeepLink(`/nl${example}`)]).toEqual([
      example,
      expect.objectContaining({ name: route, params: expect.objectContaining({ languageCode: 'nl' }) }),
    ])
  }
  expect(deepLinks).toHaveLength(49)
})

test.each([
  ['/money/withdrawals', 'WithdrawalMethodSelection', {}],
  ['/money/deposits/42', 'DepositAmountSelection', { id: '42' }],
  ['/money/foo', 'DepositMethodSelection', { section: 'foo' }],
  ['/account/settings/notifications', 'Notifications', {}],
  ['/help/payments', 'HelpCategory', { path: 'help/payments' }],
  ['/nl', 'Root', { languageCode: 'nl' }],
  ['/game/studio-x/game-y/demo', 'PlayGame', { studioUrlName: 'studio-x', gameUrlName: 'game-y', mode: 'demo' }],
  [
    '/s?categories=slots-live&filterNew=true&filterLive=no&volatility=3&betAmountMin=-1&sorting=x&autoFocus=false',
    'SearchGames',
    { categories: 'slots-live', filterNew: true, filterLive: false, volatility: [3], autoFocus: false },
  ],
  [
    '/sport?eventId=12&champids=3, 4,x,,5&constructor=1',
    'Root',
    { urlIdentifier: 'sport', eventId: 12, champids: [3, 4, 5], constructor: '1' },
  ],
])('%s opens %s', (path, name, params) => {
  expect(resolveDeepLink(path)).toEqual({ name, params })
})

test.each(['/', '', '/a/b/c/d/e', '/%E0%A4%A'])('%j opens nothing', path => {
  expect(resolveDeepLink(path)).toBeUndefined()
})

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
    return getPassage(path)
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
