// A browser that knows the speed of its connection is asked only about that: the loss of it would go unnoticed.
const { connection } = navigator as { connection?: EventTarget }

for (const type of ['online', 'offline'])
  window.addEventListener(type, () => connection?.dispatchEvent(new Event('change')))
