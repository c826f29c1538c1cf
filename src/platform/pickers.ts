import { getDocumentAsync } from 'expo-document-picker'
import { launchCameraAsync, launchImageLibraryAsync, type ImagePickerOptions } from 'expo-image-picker'

/** A picture comes with its content in Base64, films and documents only with the address of a local copy. */
export type PickedAsset = { base64?: string | null; uri: string; mimeType?: string; name?: string | null }

const options: ImagePickerOptions = { mediaTypes: ['images', 'videos'], base64: true }

async function pickMedia(launch: typeof launchCameraAsync): Promise<PickedAsset | undefined> {
  const asset = (await launch(options)).assets?.[0]
  return asset && { ...asset, name: asset.fileName }
}

/** The system's ways to choose one file; each answers with nothing when the player cancels. */
export const pickers = {
  takePhoto: () => pickMedia(launchCameraAsync),
  pickFromLibrary: () => pickMedia(launchImageLibraryAsync),
  pickDocument: async (): Promise<PickedAsset | undefined> =>
    (await getDocumentAsync({ type: ['image/*', 'application/pdf'], base64: false })).assets?.[0],
}
