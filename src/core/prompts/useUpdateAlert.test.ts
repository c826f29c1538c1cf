import { act, renderHook } from '@testing-library/react-native'
import { showAlert } from '@/platform/alert'
import { ApkDownloadError } from '@/platform/ApkDownloadError'
import { openAndroidPlayStore, openAppStore } from '@/platform/appUpdate'
import { useUpdateAlert } from './useUpdateAlert'

jest.mock('@/core/settings/useIsAppOutdated', () => ({ useIsAppOutdated: () => true }))

const getTitles = () => jest.mocked(showAlert).mock.calls.map(([{ title }]) => title)

test('an outdated version stays under the alert; a failed download can be repeated or left to the store', async () => {
  const failure = new ApkDownloadError('offline')
  jest.mocked(openAppStore).mockRejectedValueOnce(failure).mockRejectedValueOnce(failure)
  for (const answer of ['update', 'retry', 'playStore', 'update', undefined]) {
    jest.mocked(showAlert).mockResolvedValueOnce(answer)
  }
  const { unmount } = renderHook(() => useUpdateAlert())
  await act(async () => {})

  const [update, failed] = ['Update available', 'Update failed']
  expect(getTitles()).toEqual([update, failed, failed, update, update, update])
  expect(openAppStore).toHaveBeenCalledTimes(3)
  expect(openAndroidPlayStore).toHaveBeenCalledTimes(1)
  unmount()
})
