import { formatDuration } from 'date-fns/formatDuration'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import { Digits } from '@/design-system/atoms/Digits'
import { IconSvg } from '@/design-system/atoms/IconSvg'
import { Typography } from '@/design-system/atoms/Typography'
import { useTimer } from '@/design-system/hooks/useTimer'
import { type TimerColor, useTimerColor } from '@/design-system/hooks/useTimerColor'
import { IconSource } from '@/design-system/icons'
import { useLocale } from '@/i18n/useLocale'

const texts = { xs: Typography.Subtitle2, s: Typography.Subtitle1, m: Typography.Display6 }

type TextTimerProps = {
  /** The end: milliseconds since 1970, or a date. */
  date: number | Date
  size?: keyof typeof texts
  /** Takes the place of the colour that follows the time left. */
  state?: TimerColor
  inverted?: boolean
  label?: string
  icon?: IconSource
  hideIcon?: boolean
  style?: StyleProp<ViewStyle>
}

const toTwoDigits = (value = 0) => String(Math.max(value, 0)).padStart(2, '0')

/** A countdown in one line. */
export function TextTimer({
  date,
  size = 's',
  state,
  inverted,
  label,
  icon = IconSource.Clock,
  hideIcon = false,
  style,
}: TextTimerProps) {
  const { color } = useUnistyles().theme
  const locale = useLocale()
  const timeLeft = useTimer(date)
  const timeColor = useTimerColor(timeLeft, { inverted })

  const { days = 0 } = timeLeft
  const [hours, minutes, seconds] = [timeLeft.hours, timeLeft.minutes, timeLeft.seconds].map(toTwoDigits)
  const Text = texts[size]

  return (
    <View style={[styles.row, style]}>
      {!hideIcon && <IconSvg source={icon} size={20} color={color.icon.secondary} />}
      {!!label && (
        <Text numberOfLines={1} style={styles.label}>
          {label}
        </Text>
      )}
      <Text numberOfLines={1} style={[styles.time, { color: color.text[`${state ?? timeColor}-primary`] }]}>
        {days > 0 && `${formatDuration({ days }, { locale })} `}
        <Digits>{days > 0 ? `${hours}:${minutes}` : `${hours}:${minutes}:${seconds}`}</Digits>
      </Text>
    </View>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  row: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: gridSize(0.5) },
  label: { flexShrink: 1 },
  time: { flexShrink: 0, fontWeight: 'bold' },
}))
