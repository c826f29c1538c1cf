// In browsers with `navigator.connection`, the network library listens only to its events, and these don't tell that
// the connection is lost. So the browser's online and offline events are passed on to it.
const { connection } = navigator as { connection?: EventTarget }

for (const type of ['online', 'offline'])
  window.addEventListener(type, () => connection?.dispatchEvent(new Event('change')))
