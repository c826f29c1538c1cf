import { type StyleProp, View, type ViewStyle } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { Image } from '@/design-system/atoms/Image'
import { Typography } from '@/design-system/atoms/Typography'
import { Card } from '@/design-system/components/Card'
import { getImageCardHeight } from './imageCardSize'

export type ImageCardProps = {
  title: string
  /** Whether to show the title over a picture too. A card without a picture always shows it. */
  showTitle?: boolean
  imageUrl?: string | null
  thumbHash?: string | null
  /** A logo keeps its proportions and some room around it. */
  isLogo?: boolean
  width: number
  variant?: string | null
  style?: StyleProp<ViewStyle>
  onPress?: () => void
}

/** What the cards of categories, studios and themes take from the list around them. */
export type ImageCardLook = Pick<ImageCardProps, 'showTitle' | 'width' | 'variant' | 'style' | 'onPress'>

/** The share of the card that a logo takes. */
const LOGO_SCALE = 0.7

/** A picture that leads to a list of games. */
export function ImageCard({
  title,
  showTitle,
  imageUrl,
  thumbHash,
  isLogo,
  width,
  variant,
  style,
  onPress,
}: ImageCardProps) {
  const height = getImageCardHeight(width, variant)
  const scale = isLogo ? LOGO_SCALE : 1
  return (
    <Card aria-label={title} onPress={onPress} style={[styles.card, { width, height }, style]}>
      <View style={[styles.picture, isLogo && styles.logo]}>
        <Image
          source={{ uri: imageUrl }}
          thumbHash={thumbHash}
          width={width * scale}
          height={height * scale}
          resizeMode={isLogo ? 'contain' : 'cover'}
        />
      </View>
      {(showTitle || !imageUrl) && (
        <View style={styles.band}>
          <View style={styles.veil} />
          <Typography.Display6 numberOfLines={1} style={styles.title}>
            {title}
          </Typography.Display6>
        </View>
      )}
    </Card>
  )
}

const styles = StyleSheet.create(({ color, opacity, placeholder, spacing: { gridSize } }) => ({
  card: { backgroundColor: 'transparent', boxShadow: 'none', borderWidth: 0 },
  picture: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: placeholder },
  logo: { backgroundColor: color.surface['main-primary'] },
  band: { position: 'absolute', right: 0, bottom: 0, left: 0, paddingHorizontal: gridSize() },
  veil: {
    position: 'absolute',
    inset: 0,
    backgroundColor: color.surface['white-constant'],
    opacity: opacity.default / 100,
  },
  title: { color: color.surface['dark-constant'], fontWeight: 'bold', textAlign: 'center' },
}))
