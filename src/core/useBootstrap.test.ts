import { renderHook, waitFor } from '@testing-library/react-native'
import { Linking } from 'react-native'
import { push } from '@/platform/push'
import { launch } from './links/launchAddress'
import { useBootstrap } from './useBootstrap'

const url = 'https://www.brand.example/en/help'

test('each window finds out what opened it, also if the code ran before there was one', async () => {
  let hasWindow = false
  let openWindow = () => {}
  // So Android answers: it waits for a window with the link, but not with the notification.
  jest.spyOn(Linking, 'getInitialURL').mockImplementation(async () => {
    await new Promise<void>(resolve => (openWindow = resolve))
    hasWindow = true
    return null
  })

  for (const address of [url, `${url}#contact`]) {
    hasWindow = false
    launch.address = undefined
    jest.spyOn(push, 'getInitialUrl').mockImplementation(async () => (hasWindow ? address : undefined))
    const { result, unmount } = renderHook(() => useBootstrap(Promise.resolve()))
    openWindow()
    await waitFor(() => expect(result.current).toBe(true))
    expect(launch.address).toBe(address)
    unmount()
  }
})
