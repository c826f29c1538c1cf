import { getBehindMs } from '@/base/time/clock'
import { version } from '@/base/version'
import { config } from '@/brands/config'
import { identity } from '@/login/identity'
import { tellLoginEnd } from '@/login/loginEnd'
import { useAuthStore } from '@/login/useAuthStore'
import { isOutage } from './outage'
import { sendRequest } from './sendRequest'

const send = jest.spyOn(globalThis, 'fetch')
const getToken = jest.spyOn(identity, 'getToken')
const clearCredentials = jest.spyOn(identity, 'clearCredentials')
const { setIsLoggedIn, setPrecondition } = useAuthStore.getState()

type Answer = { status: number; text?: string; type?: string }
const answerWith = (...answers: Answer[]) => {
  for (const { status, text, type = 'application/json; charset=utf-8' } of answers) {
    send.mockResolvedValueOnce(new Response(text, { status, headers: { 'content-type': type } }))
  }
}
const refusal = (message: string) => JSON.stringify({ code: 1, message })
const sentPaths = () => send.mock.calls.map(([address]) => String(address).replace('https://api.example/portalapi', ''))
const sentHeaders = (call = 0) => new Headers(send.mock.calls[call]![1]!.headers)

beforeEach(() => {
  send.mockReset()
  getToken.mockReset().mockResolvedValue('token')
  clearCredentials.mockReset().mockResolvedValue()
  jest.spyOn(console, 'error').mockReset()
  setIsLoggedIn(true)
  setPrecondition(undefined)
})

test.each([
  { status: 200, text: '{"a":1}', result: { a: 1 } },
  { status: 200, text: 'plain', type: 'text/plain', result: 'plain' },
  { status: 200, text: '', result: '' },
  { status: 200, text: 'null', result: '' },
  // Null becomes undefined, but the member stays.
  { status: 200, text: '{"a":null,"b":[null,{"c":null}]}', result: { a: undefined, b: [null, { c: undefined }] } },
  { status: 200, text: '{"a":null}', isForeign: true, result: { a: null } },
])('$status "$text" resolves', async ({ result, isForeign, ...answer }) => {
  answerWith(answer)
  await expect(sendRequest('/path', { isForeign })).resolves.toStrictEqual(result)
})

test.each([
  { status: 400, text: '{"type":"TooLong"}', error: { type: 'TooLong' } },
  { status: 401, text: refusal('Other'), error: { code: 1, message: 'Other' }, isLoggedIn: false },
  { status: 401, text: '', error: '', isLoggedIn: false },
  { status: 401, text: '{"code', error: '{"code', isLoggedIn: false },
  { status: 412, text: refusal('GeoBlocked'), error: { code: 1, message: 'GeoBlocked' }, precondition: 'GeoBlocked' },
  { status: 412, text: refusal('constructor'), error: { code: 1, message: 'constructor' } },
  { status: 412, text: 'GeoBlocked', type: 'text/plain', error: 'GeoBlocked' },
  { status: 429, text: '', error: '', precondition: 'TooManyRequests' },
  { status: 555, text: '<html>', error: '<html>', precondition: 'Maintenance' },
])('$status "$text" rejects', async ({ error, isLoggedIn = true, precondition, ...answer }) => {
  answerWith(answer)
  await expect(sendRequest('/path', {})).rejects.toEqual(error)
  expect(useAuthStore.getState().auth).toEqual({ isLoggedIn, precondition })
  expect(clearCredentials).toHaveBeenCalledTimes(isLoggedIn ? 0 : 1)
})

test.each([
  { method: 'GET', statuses: [502, 500], isRepeated: true },
  { method: 'GET', statuses: [404], isRepeated: false },
  { method: 'GET', statuses: [555], isRepeated: false },
  { method: 'POST', statuses: [502], isRepeated: false },
] as const)('$method answered $statuses is repeated: $isRepeated', async ({ method, statuses, isRepeated }) => {
  jest.useFakeTimers()
  answerWith(...statuses.map(status => ({ status, text: 'failed' })), { status: 200, text: '5' })
  const result = sendRequest('/path', { method }).catch(() => 'failed')
  await jest.runAllTimersAsync()
  jest.useRealTimers()
  expect(await result).toBe(isRepeated ? 5 : 'failed')
  expect(send).toHaveBeenCalledTimes(isRepeated ? 3 : 1)
})

test.each([
  { status: 400, text: '{"code":502}', isAnswered: true },
  { status: 403, text: 'Forbidden', type: 'text/plain', isAnswered: true },
  { status: 404, text: '', isAnswered: true },
  { status: 555, text: '', isAnswered: true },
  { status: 500, text: '{"type":"TooLate"}', isAnswered: false },
  { status: 503, text: '', isAnswered: false },
  { status: 200, text: '{"a":', isAnswered: false },
  // A bot wall, a gateway or a company's proxy.
  { status: 200, text: '\n<!DOCTYPE html><title>One moment</title>', type: 'text/html', isAnswered: false },
  { status: 200, text: '<html lang="en">', type: 'text/plain', isAnswered: false },
  { status: 403, text: '<!-- Blocked --><html>', type: 'text/html; charset=utf-8', isAnswered: false },
  { status: 429, text: '<html>', type: 'text/html', isAnswered: true },
])('somebody has answered $status "$text": $isAnswered', async ({ isAnswered, ...answer }) => {
  answerWith(answer)
  const error = await sendRequest('/path', { method: 'POST' }).catch(reason => reason)
  expect(isOutage(error)).toBe(!isAnswered)
})

test.each<{ headers: Record<string, string>; behindMinutes: number }>([
  { headers: { 'cache-control': 'public, max-age=600' }, behindMinutes: 0 },
  { headers: { age: '300' }, behindMinutes: 0 },
  { headers: { 'cache-control': 'private, max-age=0' }, behindMinutes: -5 },
])('after an answer with $headers the clock is set by $behindMinutes minutes', async ({ headers, behindMinutes }) => {
  const date = new Date(Date.now() - 300_000).toUTCString()
  send.mockResolvedValueOnce(new Response('', { headers: { date, ...headers } }))
  await sendRequest('/path', {})
  expect(Math.round(getBehindMs() / 60_000) + 0).toBe(behindMinutes)
})

test('what has been cancelled before it leaves is never sent', async () => {
  const controller = new AbortController()
  getToken.mockImplementation(async () => {
    controller.abort()
    return 'token'
  })
  await expect(sendRequest('/path', { method: 'POST', signal: controller.signal })).rejects.toBeInstanceOf(Error)
  expect(send).not.toHaveBeenCalled()
})

test('documents may take longer than other requests', async () => {
  jest.useFakeTimers()
  const signals: AbortSignal[] = []
  send.mockImplementation((_, request) => {
    signals.push(request!.signal!)
    return new Promise(() => {})
  })
  void sendRequest('/path', { method: 'POST', body: 'x' })
  void sendRequest('/path', { method: 'POST', body: 'x'.repeat(1e6) })
  await jest.advanceTimersByTimeAsync(120_000)
  jest.useRealTimers()
  expect(signals.map(({ aborted }) => aborted)).toEqual([true, false])
})

test('sends nothing during maintenance', async () => {
  setPrecondition('Maintenance')
  await expect(sendRequest('/authentication/logout', { method: 'POST' })).rejects.toBe(
    'Cancelled because of maintenance: POST /authentication/logout',
  )
  expect(getToken).not.toHaveBeenCalled()
  expect(send).not.toHaveBeenCalled()
})

describe('a lost session', () => {
  const lost = { status: 401, text: refusal('SessionNotFound') }

  test('is opened again, and the request repeated once', async () => {
    answerWith(lost, { status: 200 }, { status: 200, text: '5' })
    await expect(sendRequest('/path', { method: 'POST', body: 'x' })).resolves.toBe(5)
    expect(sentPaths()).toEqual(['/path', '/authentication/keepalive', '/path'])
    expect(send.mock.calls[2]).toEqual(send.mock.calls[0])
    expect(useAuthStore.getState().auth.isLoggedIn).toBe(true)
  })

  test('is known though its word comes as text', async () => {
    answerWith({ ...lost, type: 'text/plain' }, { status: 200 }, { status: 200, text: '5' })
    await expect(sendRequest('/path', {})).resolves.toBe(5)
  })

  test('ends the login when it stays lost', async () => {
    answerWith(lost, { status: 500 }, lost)
    await expect(sendRequest('/path', {})).rejects.toEqual({ code: 1, message: 'SessionNotFound' })
    expect(send).toHaveBeenCalledTimes(3)
    expect(clearCredentials).toHaveBeenCalledTimes(1)
  })

  test.each([
    { hasEnded: false, precondition: 'LoginSessionLimitReached' },
    { hasEnded: true, precondition: undefined },
  ])('by a used-up time limit is told to the app; login ended meanwhile: $hasEnded', async row => {
    answerWith(lost, { status: 412, text: refusal('LoginSessionLimitReached') }, { status: 200, text: '5' })
    getToken.mockResolvedValueOnce('token').mockImplementationOnce(async () => {
      if (row.hasEnded) tellLoginEnd()
      return 'token'
    })
    await expect(sendRequest('/path', {})).resolves.toBe(5)
    expect(useAuthStore.getState().auth.precondition).toBe(row.precondition)
  })
})

describe('the login', () => {
  test('stays when there is no connection to renew it', async () => {
    getToken.mockRejectedValue(new Error('offline'))
    await expect(sendRequest('/path', {})).rejects.toThrow('offline')
    expect(send).not.toHaveBeenCalled()
    expect(clearCredentials).not.toHaveBeenCalled()
  })

  test('stays when a read that an outage has spoiled goes out again after its token has expired', async () => {
    jest.useFakeTimers()
    let renew = (_: string) => {}
    send.mockImplementation(async (_, request) => {
      const isOld = new Headers(request!.headers).get('Authorization') === 'Bearer token'
      return new Response('5', { status: isOld ? 401 : 200, headers: { 'content-type': 'application/json' } })
    })
    answerWith({ status: 502 })
    const read = sendRequest('/path', {})
    await jest.advanceTimersByTimeAsync(0)
    getToken.mockReturnValue(new Promise(resolve => (renew = resolve)))
    await jest.advanceTimersByTimeAsync(500)
    renew('renewed')
    jest.useRealTimers()
    await expect(read).resolves.toBe(5)
    expect(clearCredentials).not.toHaveBeenCalled()
  })

  test('stays when its last token is refused while a new one is on its way', async () => {
    answerWith({ status: 401, text: '' })
    getToken.mockResolvedValueOnce('token').mockResolvedValue('renewed')
    await expect(sendRequest('/path', {})).rejects.toBe('')
    expect(clearCredentials).not.toHaveBeenCalled()
  })

  test.each([
    { status: 401, text: '' },
    { status: 412, text: refusal('AccountClosed') },
  ])('of the next player survives a late $status "$text" to the one before', async ({ status, text }) => {
    let refuse = (_: Response) => {}
    send.mockReturnValueOnce(new Promise(resolve => (refuse = resolve)))
    const late = sendRequest('/authentication/logout', { method: 'POST' })
    await new Promise(resolve => setTimeout(resolve))
    getToken.mockResolvedValue('next')
    answerWith({ status: 200 })
    await sendRequest('/path', {})

    refuse(new Response(text, { status, headers: { 'content-type': 'application/json' } }))
    await expect(late).rejects.toEqual(text && JSON.parse(text))
    expect(useAuthStore.getState().auth).toEqual({ isLoggedIn: true, precondition: undefined })
  })
})

test('a late answer does not bring back a condition that has ended', async () => {
  let refuse = (_: Response) => {}
  send.mockReturnValueOnce(new Promise(resolve => (refuse = resolve)))
  const late = sendRequest('/account/balance', {})
  await new Promise(resolve => setTimeout(resolve))
  setPrecondition('NeedsConsent')
  setPrecondition(undefined)

  refuse(new Response(refusal('NeedsConsent'), { status: 412, headers: { 'content-type': 'application/json' } }))
  await expect(late).rejects.toMatchObject({ message: 'NeedsConsent' })
  expect(useAuthStore.getState().auth.precondition).toBeUndefined()
})

test.each([
  { answer: '0', precondition: undefined },
  { answer: '1', precondition: 'Maintenance' },
])('once maintenance was over, the app closes again only if the switch says so: $answer', async row => {
  setPrecondition('Maintenance')
  setPrecondition(undefined)
  const now = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 10_001)
  answerWith({ status: 555, text: '' }, { status: 200, text: row.answer })
  await expect(sendRequest('/v2/games', {})).rejects.toBe('')
  await new Promise(resolve => setTimeout(resolve))
  expect(sentPaths()[1]).toMatch('/killswitch')
  expect(useAuthStore.getState().auth.precondition).toBe(row.precondition)
  now.mockRestore()
})

test('the headers of the caller win over the fixed ones', async () => {
  getToken.mockResolvedValue(undefined)
  answerWith({ status: 200 })
  await sendRequest('/path', { headers: { accept: 'text/plain', 'Content-Type': 'a/b' } })
  expect(Object.fromEntries(sentHeaders().entries())).toEqual({
    accept: 'text/plain',
    'content-type': 'a/b',
    'user-agent': 'test',
    'x-qv-darktheme': expect.stringMatching(/^(true|false)$/),
    'x-qv-deviceid': 'device',
    'x-qv-language': expect.stringMatching(/^[A-Z]{2}$/),
  })
})

test.each([
  { BUILD_MODE: 'release', approved: undefined, sent: 'secret' },
  { BUILD_MODE: 'release', approved: ['3.34', `${version}.1`], sent: 'secret' },
  { BUILD_MODE: 'release', approved: [version], sent: null },
  { BUILD_MODE: 'debug', approved: undefined, sent: null },
])('a $BUILD_MODE build with $approved approved sends the location secret: $sent', async given => {
  Object.assign(config, { BUILD_MODE: given.BUILD_MODE, GEOLOCATION_SECRET: 'secret' })
  answerWith({ status: 200 })
  await sendRequest('/path', {}, given.approved)
  expect(sentHeaders().get('Geolocation-Secret')).toBe(given.sent)
})
