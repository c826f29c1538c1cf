import { View } from 'react-native'
import { type EdgeInsets, useSafeAreaInsets } from 'react-native-safe-area-context'
import { StyleSheet } from 'react-native-unistyles'
import { IconButton } from '@/design-system/atoms/IconButton'
import { useSystemBarsStyle } from '@/design-system/hooks/useSystemBarsStyle'
import { IconSource } from '@/design-system/icons'
import { JackpotWonRiveWrapper } from '@/features/jackpots/board/JackpotWonRiveWrapper'
import { useTranslation } from '@/i18n/useTranslation'

type JackpotWonModalProps = {
  riveSrc: string
  amount: string
  jackpotName?: string
  dismiss: () => void
  onError: () => void
}

/** A jackpot win as an animation that fills the screen. */
export function JackpotWonModal({ dismiss, ...win }: JackpotWonModalProps) {
  const { t } = useTranslation()
  useSystemBarsStyle({ hidden: true })
  return (
    <View style={styles.screen}>
      <JackpotWonRiveWrapper {...win} onClose={dismiss} />
      <IconButton
        variant="neutral"
        source={IconSource.Close}
        accessibilityLabel={t('common.controls.close')}
        onPress={dismiss}
        style={styles.close(useSafeAreaInsets())}
      />
    </View>
  )
}

const styles = StyleSheet.create(({ color, spacing: { gridSize } }) => ({
  screen: { flex: 1, backgroundColor: color.surface.root },
  close: ({ top, right }: EdgeInsets) => ({ position: 'absolute', top: gridSize(3) + top, right: gridSize(3) + right }),
}))
