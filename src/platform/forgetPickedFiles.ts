import { Paths } from 'expo-file-system'

/** What the pickers leave in the app's own cache, and the camera of pages. The player's photo or document lies elsewhere. */
const copies = /^(ImagePicker$|DocumentPicker$|image-|video-)/

/** Deletes the copies of what players have chosen, also those of earlier runs. */
export function forgetPickedFiles() {
  try {
    for (const entry of Paths.cache.list()) if (copies.test(entry.name)) entry.delete()
  } catch {
    // Android may just have cleared its cache. What is left goes the next time.
  }
}
