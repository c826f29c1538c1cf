import { View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import { SESSION_TIMER_REGION } from '@/core/base/constants'
import { formatDateTime } from '@/core/base/formatDateTime'
import { formatDuration } from '@/core/base/formatDuration'
import { formatTime } from '@/core/base/formatTime'
import { useLocale } from '@/core/base/useLocale'
import { useAuthStore } from '@/core/session/useAuthStore'
import { IconSvg } from '@/design-system/atoms/IconSvg'
import { Text } from '@/design-system/atoms/Text'
import { IconSource } from '@/design-system/icons'
import { useSessionTime } from './useSessionTime'

/** The clock that some licences want on every page, with the time spent since the login. */
export function SessionTimer() {
  const { left, right } = useSafeAreaInsets()
  const { code } = useLocale()
  const isLoggedIn = useAuthStore(state => state.auth.isLoggedIn)
  const { currentTime, duration, lastLogoutTime, startCurrentSession } = useSessionTime()

  const { locale, timeZone } = SESSION_TIMER_REGION ?? { locale: code, timeZone: undefined }
  const lastTime = lastLogoutTime ?? startCurrentSession

  return (
    <View style={styles.bar(left, right)}>
      <Cell icon={IconSource.FilledClock} text={formatTime(currentTime, locale, { timeZone })} />
      {isLoggedIn && <Cell icon={IconSource.DoorArrowRight} text={formatDuration(duration)} />}
      {isLoggedIn && (
        <Cell
          canWrap
          icon={IconSource.ClockHouse}
          text={lastTime ? formatDateTime(lastTime, locale, { timeZone }) : ''}
        />
      )}
    </View>
  )
}

function Cell({ icon, text, canWrap = false }: { icon: IconSource; text: string; canWrap?: boolean }) {
  const { color } = useUnistyles().theme
  return (
    <View style={[styles.cell, canWrap && styles.wrapping]}>
      <IconSvg source={icon} color={color.surface['white-constant']} />
      <Text.Body2Bold style={styles.text}>{text}</Text.Body2Bold>
    </View>
  )
}

const styles = StyleSheet.create(({ color, spacing: { gridSize } }) => ({
  bar: (left: number, right: number) => ({
    flexDirection: 'row',
    gap: gridSize(),
    paddingVertical: gridSize(2),
    paddingLeft: gridSize(3) + left,
    paddingRight: gridSize(3) + right,
    backgroundColor: color.surface.gradient.accent['brand-stop_1-default'],
  }),
  cell: { flexGrow: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: gridSize() },
  wrapping: { flexShrink: 1 },
  text: { flexShrink: 1, color: color.surface['white-constant'], fontVariant: ['tabular-nums'] },
}))
