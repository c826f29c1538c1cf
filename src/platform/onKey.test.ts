import { DeviceEventEmitter } from 'react-native'
import { onKey } from './onKey'

test('a key is heard, a focus that has moved is not: a sheet that opens by itself takes it too', () => {
  const listener = jest.fn()
  const stop = onKey(listener)
  DeviceEventEmitter.emit('onHWKeyEvent', { eventType: 'focus', eventKeyAction: -1, tag: 7 })
  expect(listener).not.toHaveBeenCalled()
  DeviceEventEmitter.emit('onHWKeyEvent', { eventType: 'select', eventKeyAction: 0, tag: 7 })
  expect(listener).toHaveBeenCalledTimes(1)
  stop()
})
