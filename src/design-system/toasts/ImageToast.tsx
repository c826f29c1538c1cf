import { useWindowDimensions } from 'react-native'
import Animated, { FadeInUp, FadeOutUp } from 'react-native-reanimated'
import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import { IconButton } from '@/design-system/atoms/IconButton'
import { Image } from '@/design-system/atoms/Image'
import { IconSource } from '@/design-system/icons'
import { useTranslation } from '@/i18n/useTranslation'
import { ToastProgressBar } from './ToastProgressBar'

type ImageToastProps = { imageUrl: string; duration: number; marginTop: number; hide: () => void }

/** A message that is all picture. */
export function ImageToast({ imageUrl, duration, marginTop, hide }: ImageToastProps) {
  const { t } = useTranslation()
  const { color, spacing } = useUnistyles().theme
  const { width } = useWindowDimensions()

  return (
    <Animated.View role="alert" entering={FadeInUp} exiting={FadeOutUp} style={[styles.card, { marginTop }]}>
      <Image
        source={{ uri: imageUrl }}
        width={width}
        height={spacing.gridSize(14)}
        style={styles.picture}
        onError={hide}
      />
      <IconButton
        variant="neutral"
        source={IconSource.Close}
        color={color.icon.primary}
        accessibilityLabel={t('common.controls.close')}
        onPress={hide}
        style={styles.close}
      />
      <ToastProgressBar duration={duration} contentKey={imageUrl} />
    </Animated.View>
  )
}

const styles = StyleSheet.create(({ radius, spacing: { gridSize } }) => ({
  card: { marginHorizontal: gridSize(2), overflow: 'hidden', borderRadius: radius.xl },
  picture: { width: '100%' },
  close: { position: 'absolute', top: gridSize(2), right: gridSize(2) },
}))
