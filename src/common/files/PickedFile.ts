/** A file that the player chose, as the upload forms send it. */
export type PickedFile = {
  /** Base64, without the prefix of a data address. */
  content: string
  mimeType: string
  name: string
}

/** Tells one file from another; its content would be long. */
export const getFileMark = ({ name, mimeType, content }: PickedFile) => [name, mimeType, content.length]
