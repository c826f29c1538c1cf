export type PictureProps = {
  address: string
  fit: 'cover' | 'contain'
  /** A ThumbHash in Base64, drawn until the picture is there. */
  thumbHash?: string | null
  accessibilityLabel?: string
}
