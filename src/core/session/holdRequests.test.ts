import { onlineManager } from '@tanstack/react-query'
import { holdRequests } from './holdRequests'

test('requests go on once every reason to hold them has ended', () => {
  holdRequests('offline', true)
  holdRequests('TooManyRequests', true)
  holdRequests('offline', false)
  expect(onlineManager.isOnline()).toBe(false)
  holdRequests('TooManyRequests', false)
  expect(onlineManager.isOnline()).toBe(true)
})
