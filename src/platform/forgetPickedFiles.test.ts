import { Directory, Paths } from 'expo-file-system'

const { forgetPickedFiles } = jest.requireActual<typeof import('./forgetPickedFiles')>('./forgetPickedFiles')

test('the copies of what a player has chosen go, and nothing else', () => {
  for (const name of ['DocumentPicker', 'image_manager_disk_cache']) {
    const folder = new Directory(Paths.cache, name)
    folder.create()
    folder.createFile('passport.jpeg', 'image/jpeg')
  }
  Paths.cache.createFile('image-123.jpg', 'image/jpeg')
  forgetPickedFiles()
  expect(Paths.cache.list().map(({ name }) => name)).toEqual(['image_manager_disk_cache'])
})
