import { closeScript, isCloseMessage } from './splashMessages'

test.each([
  ['{"type":"close"}', true],
  ['{"type":"Close"}', false],
  ['null', false],
  ['close', false],
])('the app hears %s: closes %s', (message, closes) => {
  expect(isCloseMessage(message)).toBe(closes)
})

test.each([
  ['CLOSE', true],
  ['closed', false],
  [{ type: 'close' }, true],
  [{ type: 'Close' }, false],
  [null, false],
])('the page posts %j to its window: closes %s', (data, closes) => {
  const postMessage = jest.fn()
  let listen = (_event: { data: unknown }) => {}
  const page = {
    addEventListener: (_type: string, listener: typeof listen) => (listen = listener),
    ReactNativeWebView: { postMessage },
  }
  // oxlint-disable-next-line no-new-func -- The script runs in a page of its own.
  new Function('window', closeScript)(page)
  listen({ data })
  expect(postMessage).toHaveBeenCalledTimes(closes ? 1 : 0)
})
