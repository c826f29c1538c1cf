import type { ComponentProps, ReactNode } from 'react'
import { View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { StyleSheet } from 'react-native-unistyles'
import { IconButton } from '@/design-system/atoms/IconButton'
import { useSystemBarsStyle } from '@/design-system/hooks/useSystemBarsStyle'
import { IconSource } from '@/design-system/icons'
import { FormSheetToastHost } from '@/design-system/toasts/FormSheetToastHost'
import { useTranslation } from '@/i18n/useTranslation'
import type { BoosterPackEntry } from '@/store/booster-pack-client/records'
import { BoosterPackAnimation } from './BoosterPackAnimation'

type BoosterPackModalProps = {
  /** The pack; without it the frame is empty. */
  riveProps?: Omit<ComponentProps<typeof BoosterPackAnimation>, 'renderMode'>
  renderMode?: BoosterPackEntry['renderMode']
  dismiss?: () => unknown
  /** Above the animation. */
  children?: ReactNode
}

/** A booster pack on the whole screen. */
export function BoosterPackModal({ riveProps, renderMode, dismiss, children }: BoosterPackModalProps) {
  const { t } = useTranslation()
  const { top, right } = useSafeAreaInsets()
  useSystemBarsStyle({ hidden: true })

  return (
    <View style={styles.screen}>
      {riveProps && (
        <BoosterPackAnimation
          key={riveProps.boosterPackId}
          {...riveProps}
          renderMode={renderMode}
          autoPlay
          errorTextStyle={styles.errorText}
        />
      )}
      {children}
      {dismiss && (
        <IconButton
          variant="neutral"
          source={IconSource.Close}
          accessibilityLabel={t('common.controls.close')}
          onPress={() => void dismiss()}
          style={styles.close(top, right)}
        />
      )}
      <FormSheetToastHost />
    </View>
  )
}

const styles = StyleSheet.create(({ color, spacing: { gridSize } }) => ({
  screen: { flex: 1, backgroundColor: color.surface['white-constant'] },
  close: (top: number, right: number) => ({ position: 'absolute', top: gridSize(3) + top, right: gridSize(3) + right }),
  errorText: { color: color.surface['dark-constant'] },
}))
