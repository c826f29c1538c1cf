import { fireEvent, render, renderHook, screen, waitFor } from '@testing-library/react-native'
import { Text } from 'react-native'
import { useToasts } from '@/design-system/toasts/useToasts'
import { setupI18n } from '@/i18n/setupI18n'
import { forgetPickedFiles } from '@/platform/forgetPickedFiles'
import { permissions, type PermissionStatus } from '@/platform/permissions'
import { pickers } from '@/platform/pickers'
import { Camera } from './Camera'
import { readFileAsBase64 } from './readFileAsBase64'
import { useTellLostPhoto } from './takePhoto'

const mockNavigate = jest.fn()
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({ navigate: mockNavigate }),
}))

jest.mock('./readFileAsBase64', () => ({ readFileAsBase64: jest.fn(async () => 'ZmlsbQ==') }))

const photo = { uri: 'file:///photo', base64: 'cGhvdG8=', mimeType: 'image/jpeg', name: 'photo.jpg' }
const onPickedFile = jest.fn()

beforeAll(setupI18n)
beforeEach(() => {
  jest.clearAllMocks()
  useToasts.setState({ toasts: [] })
})

async function pressWith(status: PermissionStatus | undefined, answer: PermissionStatus) {
  jest.spyOn(permissions, 'check').mockImplementation(() => (status ? Promise.resolve(status) : new Promise(() => {})))
  const request = jest.spyOn(permissions, 'request').mockResolvedValue(answer)
  render(<Camera onPickedFile={onPickedFile} render={({ onSubmit }) => <Text onPress={onSubmit}>Photo</Text>} />)
  await waitFor(() => expect(permissions.check).toHaveBeenCalled())
  fireEvent.press(await screen.findByText('Photo'))
  await waitFor(() => expect(request.mock.calls.length + jest.mocked(pickers.takePhoto).mock.calls.length).toBeTruthy())
  await new Promise(resolve => setTimeout(resolve))
}

test.each<[PermissionStatus | undefined, PermissionStatus, 'photo' | 'settings' | 'nothing']>([
  ['granted', 'granted', 'photo'],
  ['denied', 'granted', 'photo'],
  ['denied', 'blocked', 'nothing'],
  // Allowed in the settings since the last look.
  ['blocked', 'granted', 'photo'],
  ['blocked', 'blocked', 'settings'],
  // Pressed before the first check has answered.
  [undefined, 'granted', 'photo'],
  [undefined, 'blocked', 'settings'],
])('with the permission %s and then %s the camera button leads to: %s', async (status, answer, result) => {
  jest.mocked(pickers.takePhoto).mockResolvedValue(photo)
  await pressWith(status, answer)
  expect(onPickedFile).toHaveBeenCalledTimes(result === 'photo' ? 1 : 0)
  expect(mockNavigate).toHaveBeenCalledTimes(result === 'settings' ? 1 : 0)
})

test('a file without content is not handed on', async () => {
  jest.spyOn(console, 'error').mockImplementation()
  jest.mocked(pickers.takePhoto).mockResolvedValue({ ...photo, base64: undefined })
  jest.mocked(readFileAsBase64).mockResolvedValueOnce('').mockResolvedValueOnce('')
  await pressWith('granted', 'granted')
  await pressWith('granted', 'granted')
  expect(onPickedFile).not.toHaveBeenCalled()
  expect(useToasts.getState().toasts).toMatchObject([{ id: 'LaunchCameraErrorToast', type: 'error' }])
})

test('a photo arrives as the upload forms send it, and no copy of it stays', async () => {
  jest.mocked(pickers.takePhoto).mockResolvedValue(photo)
  await pressWith('granted', 'granted')
  expect(onPickedFile).toHaveBeenCalledWith({ content: 'cGhvdG8=', mimeType: 'image/jpeg', name: 'photo.jpg' })
  expect(forgetPickedFiles).toHaveBeenCalledTimes(1)
})

test('who finds the app started anew behind the camera is asked for the photo again, once', async () => {
  jest.mocked(pickers.takePhoto).mockResolvedValueOnce(photo)
  await pressWith('granted', 'granted')
  renderHook(useTellLostPhoto)
  expect(useToasts.getState().toasts).toEqual([])

  jest.mocked(pickers.takePhoto).mockReturnValueOnce(new Promise(() => {}))
  await pressWith('granted', 'granted')
  renderHook(useTellLostPhoto)
  renderHook(useTellLostPhoto)
  expect(useToasts.getState().toasts).toMatchObject([{ description: expect.stringMatching(/Take the photo again/) }])
})

test.each([
  { size: 8_000_000, outcome: 'is handed on' },
  { size: 300_000_000, outcome: 'is refused: the phone has no room for its text' },
])('a film of $size bytes $outcome', async ({ size, outcome }) => {
  // Android's picker gives films no content.
  const film = { uri: 'file:///film.mp4', mimeType: 'video/mp4', name: null, base64: null, size }
  jest.mocked(pickers.takePhoto).mockResolvedValue(film)
  await pressWith('granted', 'granted')
  const isHandedOn = outcome === 'is handed on'
  expect(onPickedFile.mock.calls).toEqual(
    isHandedOn ? [[{ content: 'ZmlsbQ==', mimeType: 'video/mp4', name: '' }]] : [],
  )
  expect(useToasts.getState().toasts).toHaveLength(isHandedOn ? 0 : 1)
})
