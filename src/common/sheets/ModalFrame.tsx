import type { ReactNode } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { StyleSheet } from 'react-native-unistyles'
import { IconButton, type IconButtonProps } from '@/design-system/atoms/IconButton'
import { useSystemBarsStyle } from '@/design-system/hooks/useSystemBarsStyle'
import { IconSource } from '@/design-system/icons'
import { useTranslation } from '@/i18n/useTranslation'

type ModalFrameProps = {
  /** Without it there is no button to close the screen. */
  dismiss?: () => void
  /** The neutral button can also be seen on a picture. */
  closeVariant?: IconButtonProps['variant']
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** Takes the whole screen, without system bars, and is closed in its upper corner. */
export function ModalFrame({ dismiss, closeVariant = 'neutral', style, children }: ModalFrameProps) {
  const { t } = useTranslation()
  const { top, right } = useSafeAreaInsets()
  useSystemBarsStyle({ hidden: true })

  return (
    <View style={[styles.screen, style]}>
      {children}
      {dismiss && (
        <IconButton
          variant={closeVariant}
          source={IconSource.Close}
          accessibilityLabel={t('common.controls.close')}
          onPress={() => dismiss()}
          style={[styles.close(top, right), closeVariant === 'simple' && styles.clear]}
        />
      )}
    </View>
  )
}

const styles = StyleSheet.create(({ color, spacing: { gridSize } }) => ({
  screen: { flex: 1, backgroundColor: color.surface.root },
  close: (top: number, right: number) => ({ position: 'absolute', top: gridSize(3) + top, right: gridSize(3) + right }),
  // Texts that scroll below the button don't show through it.
  clear: { backgroundColor: color.surface.root },
}))
