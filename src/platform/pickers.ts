import { getDocumentAsync } from 'expo-document-picker'
import { launchCameraAsync, launchImageLibraryAsync, type ImagePickerOptions } from 'expo-image-picker'

/** Pictures come with their content in Base64; of films and documents there is only a local copy, at the address. */
export type PickedAsset = {
  base64?: string | null
  uri: string
  mimeType?: string
  name?: string | null
  /** In bytes. */
  size?: number | null
}

const options: ImagePickerOptions = { mediaTypes: ['images', 'videos'], base64: true }

async function pickMedia(launch: typeof launchCameraAsync): Promise<PickedAsset | undefined> {
  const asset = (await launch(options)).assets?.[0]
  return asset && { ...asset, name: asset.fileName, size: asset.fileSize }
}

/** The system's ways to choose one file; each answers with nothing when the player cancels. */
export const pickers = {
  takePhoto: () => pickMedia(launchCameraAsync),
  pickFromLibrary: () => pickMedia(launchImageLibraryAsync),
  pickDocument: async (): Promise<PickedAsset | undefined> =>
    (await getDocumentAsync({ type: ['image/*', 'application/pdf'], base64: false })).assets?.[0],
}
