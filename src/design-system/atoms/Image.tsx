import { Image as ExpoImage } from 'expo-image'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { viaOrigin } from '@/platform/outside'
import { Picture, prefetchPicture } from '@/platform/Picture'
import { mapFileUri } from './mapFileUri'

/** A picture of the app, or the address of one. */
export type ImageSource = number | { uri?: string | null }

export type ImageProps = {
  source: ImageSource
  width: number
  height: number
  style?: StyleProp<ViewStyle>
  accessibilityLabel?: string
  resizeMode?: 'cover' | 'contain'
  /** A ThumbHash in Base64, drawn until the picture is there. */
  thumbHash?: string | null
  onLoad?: () => void
  /** Runs when nothing can be fetched from the address. */
  onError?: () => void
}

export function Image({
  source,
  width,
  height,
  style,
  accessibilityLabel,
  resizeMode = 'cover',
  thumbHash,
  onLoad,
  onError,
}: ImageProps) {
  if (typeof source === 'number') {
    return (
      <View style={[styles.box, { width, height }, style]}>
        <ExpoImage source={source} accessibilityLabel={accessibilityLabel ?? ''} contentFit={resizeMode} style={fill} />
      </View>
    )
  }

  // Drawings are shown as pictures, never as markup: what they hold cannot run.
  const isDrawing = !!source.uri?.endsWith('.svg')
  const address = mapFileUri(source.uri ?? '', isDrawing ? undefined : width)
  const placeholder = isBase64(thumbHash) ? thumbHash : undefined
  return (
    <View style={[!isDrawing && styles.box, { width, height }, style]}>
      {!!(address || placeholder) && (
        <Picture
          address={address ? viaOrigin(address) : undefined}
          fit={isDrawing ? 'contain' : resizeMode}
          thumbHash={placeholder}
          accessibilityLabel={accessibilityLabel}
          onLoad={onLoad}
          onError={onError}
        />
      )}
    </View>
  )
}

/** Fetches a picture before one of this width is drawn. */
export const prefetchImage = (uri: string, width: number) => prefetchPicture(viaOrigin(mapFileUri(uri, width)))

/** The image loader of the browser throws on a ThumbHash that it cannot read. */
const isBase64 = (text?: string | null): text is string =>
  !!text && /^(?:[a-z\d+/]{4})*(?:[a-z\d+/]{2}(?:==)?|[a-z\d+/]{3}=?)?$/i.test(text)

const fill = { width: '100%', height: '100%' } as const

const styles = StyleSheet.create({ box: { overflow: 'hidden' } })
