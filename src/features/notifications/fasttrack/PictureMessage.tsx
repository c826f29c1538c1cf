import type { ReactNode } from 'react'
import { useWindowDimensions, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { StyleSheet } from 'react-native-unistyles'
import { IconButton } from '@/design-system/atoms/IconButton'
import { Image } from '@/design-system/atoms/Image'
import { Pressable } from '@/design-system/atoms/Pressable'
import { useSystemBarsStyle } from '@/design-system/hooks/useSystemBarsStyle'
import { IconSource } from '@/design-system/icons'
import { useTranslation } from '@/i18n/useTranslation'

type PictureMessageProps = {
  uri: string
  /** Read out in place of the picture. */
  label: string
  onPress: () => void
  dismiss: () => void
  /** Lies over the foot of the picture. */
  children?: ReactNode
}

/** A message that is all picture: it fills the screen and is pressed as a whole. */
export function PictureMessage({ uri, label, onPress, dismiss, children }: PictureMessageProps) {
  const { t } = useTranslation()
  const { width, height } = useWindowDimensions()
  const { top, right, bottom } = useSafeAreaInsets()
  useSystemBarsStyle({ hidden: true })

  return (
    <View style={styles.screen}>
      <Pressable role="button" aria-label={label} onPress={onPress} style={styles.fill}>
        <Image source={{ uri }} width={width} height={height} style={styles.fill} />
      </Pressable>
      <IconButton
        variant="neutral"
        source={IconSource.Close}
        accessibilityLabel={t('common.controls.close')}
        onPress={dismiss}
        style={styles.close(top, right)}
      />
      <View pointerEvents="none" style={styles.foot(bottom)}>
        {children}
      </View>
    </View>
  )
}

const styles = StyleSheet.create(({ color, spacing: { gridSize } }) => ({
  screen: { flex: 1, backgroundColor: color.surface.root },
  fill: { width: '100%', height: '100%' },
  close: (top: number, right: number) => ({ position: 'absolute', top: gridSize(3) + top, right: gridSize(3) + right }),
  foot: (bottom: number) => ({ position: 'absolute', right: 0, bottom: gridSize(3) + bottom, left: 0 }),
}))
