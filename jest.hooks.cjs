beforeAll(() => require('./src/i18n/setupI18n').setupI18n())

// The app ends with the tests of a file. What it still waits for would keep the process open.
const { setTimeout: start, clearTimeout: stop } = globalThis
const timers = []
globalThis.setTimeout = (...request) => {
  const timer = start(...request)
  timers.push(timer)
  return timer
}
afterAll(() => timers.forEach(timer => stop(timer)))
