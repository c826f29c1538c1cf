import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { useState } from 'react'
import { Text } from 'react-native'
import { useToasts } from '@/design-system/toasts/useToasts'
import { pickers } from '@/platform/pickers'
import { DocumentPicker } from './DocumentPicker'
import { FilePicker } from './FilePicker'
import { ImageLibrary } from './ImageLibrary'
import type { PickedFile } from './PickedFile'

const mockNavigate = jest.fn()
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({ navigate: mockNavigate }),
}))
jest.mock('./readFileAsBase64', () => ({ readFileAsBase64: async () => 'cGRm' }))

function Form() {
  const [file, setFile] = useState<PickedFile>()
  return (
    <>
      <FilePicker title="Bank statement" caption="Choose a file" value={file} onPickedFile={setFile} />
      <DocumentPicker
        onPickedFile={picked => mockNavigate.mock.lastCall[1].onPickedFile(picked)}
        render={({ launchDocumentPicker }) => <Text onPress={launchDocumentPicker}>Files</Text>}
      />
    </>
  )
}

test('a chosen document shows by its name until it is removed; a cancelled choice or one that is too large changes nothing', async () => {
  render(<Form />)
  fireEvent.press(screen.getByLabelText('Bank statement'))
  expect(mockNavigate.mock.lastCall[0]).toBe('FilePickerFormSheet')

  await act(async () => fireEvent.press(screen.getByText('Files')))
  expect(screen.getByText('Bank statement')).toBeOnTheScreen()
  expect(useToasts.getState().toasts).toEqual([])

  const document = { uri: 'file:///statement', mimeType: 'application/pdf', name: 'may.pdf' }
  jest.mocked(pickers.pickDocument).mockResolvedValueOnce({ ...document, size: 25_000_001 })
  await act(async () => fireEvent.press(screen.getByText('Files')))
  expect(screen.getByText('Bank statement')).toBeOnTheScreen()
  expect(useToasts.getState().toasts).toMatchObject([{ description: expect.stringMatching(/too large.* 25 MB/) }])

  jest.mocked(pickers.pickDocument).mockResolvedValueOnce(document)
  await act(async () => fireEvent.press(screen.getByText('Files')))
  expect(screen.getByText('may.pdf')).toBeOnTheScreen()
  expect(screen.queryByText('Choose a file')).toBeNull()

  fireEvent.press(screen.getByLabelText('Clear'))
  expect(screen.getByText('Bank statement')).toBeOnTheScreen()
})

test('a film from the gallery comes with its content, which the device leaves out', async () => {
  const film = { uri: 'file:///film.mp4', mimeType: 'video/mp4', base64: null, name: 'me.mp4' }
  jest.mocked(pickers.pickFromLibrary).mockResolvedValueOnce(film)
  const onPickedFile = jest.fn()
  render(
    <ImageLibrary
      onPickedFile={onPickedFile}
      render={({ launchImageLibrary }) => <Text onPress={launchImageLibrary}>Gallery</Text>}
    />,
  )
  await act(async () => fireEvent.press(screen.getByText('Gallery')))
  expect(onPickedFile).toHaveBeenCalledWith({ content: 'cGRm', mimeType: 'video/mp4', name: 'me.mp4' })
})
