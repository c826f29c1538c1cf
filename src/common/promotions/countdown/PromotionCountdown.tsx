import { formatDuration as formatInWords } from 'date-fns/formatDuration'
import { View } from 'react-native'
import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import { formatDuration } from '@/base/format/formatDuration'
import { Digits } from '@/design-system/atoms/Digits'
import { IconSvg } from '@/design-system/atoms/IconSvg'
import { Text } from '@/design-system/atoms/Text'
import { useTimer } from '@/design-system/hooks/useTimer'
import { useTimerColor } from '@/design-system/hooks/useTimerColor'
import { IconSource } from '@/design-system/icons'
import { useLocale } from '@/i18n/useLocale'
import { useRefreshPromotionsAtEnd } from './useRefreshPromotionsAtEnd'

type PromotionCountdownProps = {
  /** Milliseconds since 1970. */
  date: number
  label: string
}

/** How long the player waits for a promotion: whole days first, then a clock. */
export function PromotionCountdown({ date, label }: PromotionCountdownProps) {
  const { color } = useUnistyles().theme
  const locale = useLocale()
  const timeLeft = useTimer(date)
  useRefreshPromotionsAtEnd(date)
  const state = useTimerColor(timeLeft, { inverted: true })
  const { days = 0 } = timeLeft

  return (
    <View style={styles.row}>
      <IconSvg source={IconSource.Clock} color={color.icon.secondary} size={20} />
      <Text.Body2 style={styles.label}>{label}</Text.Body2>
      <Text.Body2Bold style={{ color: color.text[`${state}-primary`] }}>
        {days >= 1 ? formatInWords({ days }, { locale }) : <Digits>{formatDuration(timeLeft)}</Digits>}
      </Text.Body2Bold>
    </View>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: gridSize(0.5) },
  label: { opacity: 0.7 },
}))
