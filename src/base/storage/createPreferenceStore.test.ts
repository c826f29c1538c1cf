import { deviceStore } from './AppStorage'
import { createPreferenceStore } from './createPreferenceStore'

const initial = { isOn: false, seen: {} as Record<string, true>, lastId: undefined as number | undefined }

test.each([
  { stored: { isOn: true, seen: { a: true }, lastId: 3 }, read: { isOn: true, seen: { a: true }, lastId: 3 } },
  { stored: { isOn: 'yes', seen: null, lastId: {} }, read: initial },
  { stored: { isOn: true, seen: [], lastId: null }, read: { ...initial, isOn: true } },
  { stored: 'text', read: initial },
  { stored: null, read: initial },
])('of $stored on the device only what the app can use counts', ({ stored, read }) => {
  deviceStore.set('preferences', JSON.stringify(stored))
  const store = createPreferenceStore('preferences', initial, () => ({}))
  expect(store.getState()).toMatchObject(read)
})
