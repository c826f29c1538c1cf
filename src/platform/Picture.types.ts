export type PictureProps = {
  /** Without one the ThumbHash stands alone. */
  address?: string
  fit: 'cover' | 'contain'
  /** A ThumbHash in Base64, drawn until the picture is there, and where it never comes. */
  thumbHash?: string | null
  accessibilityLabel?: string
  /** Runs when the picture itself is there. */
  onLoad?: () => void
  onError?: () => void
}
