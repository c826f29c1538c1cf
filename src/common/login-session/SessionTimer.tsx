import { View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import { SESSION_TIMER_REGION } from '@/base/constants'
import { formatDateTime } from '@/base/format/formatDateTime'
import { formatDuration } from '@/base/format/formatDuration'
import { formatTime } from '@/base/format/formatTime'
import { IconSvg } from '@/design-system/atoms/IconSvg'
import { Text } from '@/design-system/atoms/Text'
import { Typography } from '@/design-system/atoms/Typography'
import { IconSource } from '@/design-system/icons'
import { useLocale } from '@/i18n/useLocale'
import { useTranslation } from '@/i18n/useTranslation'
import { useAuthStore } from '@/login/useAuthStore'
import { runningDigits } from '@/theme/typography'
import { useSessionTime } from './useSessionTime'

/** The clock that some licences want on every page, with the time spent since the login. */
export function SessionTimer() {
  const { t } = useTranslation()
  const { brandFill, onBrand } = useUnistyles().theme
  const { left, right } = useSafeAreaInsets()
  const { code } = useLocale()
  const isLoggedIn = useAuthStore(state => state.auth.isLoggedIn)
  const { currentTime, duration, lastLogoutTime, startCurrentSession } = useSessionTime()

  const { locale, timeZone } = SESSION_TIMER_REGION ?? { locale: code, timeZone: undefined }
  const lastTime = lastLogoutTime ?? startCurrentSession

  return (
    <View style={[styles.bar(left, right), { backgroundColor: brandFill }]}>
      <Figure
        color={onBrand}
        icon={IconSource.FilledClock}
        name={t('common.sessionTimer.timeLabel')}
        text={formatTime(currentTime, locale, { timeZone })}
      />
      {isLoggedIn && (
        <Figure
          color={onBrand}
          icon={IconSource.DoorArrowRight}
          name={t('common.sessionTimer.durationLabel')}
          text={formatDuration(duration)}
        />
      )}
      {isLoggedIn && (
        <Figure
          color={onBrand}
          icon={IconSource.ClockHouse}
          name={lastLogoutTime ? t('common.sessionTimer.lastLogoutLabel') : t('common.sessionTimer.loginLabel')}
          text={lastTime ? formatDateTime(lastTime, locale, { timeZone }) : ''}
        />
      )}
    </View>
  )
}

type FigureProps = { color: string; icon: IconSource; name: string; text: string }

function Figure({ color, icon, name, text }: FigureProps) {
  return (
    <View style={styles.figure}>
      <View style={styles.name}>
        <IconSvg source={icon} size={16} color={color} />
        <Typography.Subtitle2 numberOfLines={1} style={[styles.label, { color }]}>
          {name}
        </Typography.Subtitle2>
      </View>
      <Text.Body2Bold numberOfLines={1} style={[styles.text, { color }]}>
        {text}
      </Text.Body2Bold>
    </View>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  bar: (left: number, right: number) => ({
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-around',
    gap: gridSize(0.5),
    paddingVertical: gridSize(2),
    paddingLeft: gridSize(2) + left,
    paddingRight: gridSize(2) + right,
  }),
  figure: { alignItems: 'center', gap: gridSize(0.5) },
  name: { flexDirection: 'row', alignItems: 'center', gap: gridSize(0.5) },
  label: { flexShrink: 1 },
  text: runningDigits,
}))
