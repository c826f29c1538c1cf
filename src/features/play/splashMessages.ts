/** Passes on to the app what the quiz, or a frame inside it, posts to its own window. */
export const closeScript = `
window.addEventListener('message', function (event) {
  var data = event.data
  var isClose = typeof data === 'string' ? data.toLowerCase() === 'close' : !!data && data.type === 'close'
  if (isClose) window.ReactNativeWebView.postMessage(JSON.stringify({ type: 'close' }))
})
true`

/** Whether the page asks to be closed; anything may come from it. */
export function isCloseMessage(message: string) {
  try {
    return (JSON.parse(message) as { type?: unknown } | null)?.type === 'close'
  } catch {
    return false
  }
}
