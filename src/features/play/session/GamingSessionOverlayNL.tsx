import { View } from 'react-native'
import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import { SESSION_TIMER_REGION } from '@/base/constants'
import { formatDuration } from '@/base/format/formatDuration'
import { formatTime } from '@/base/format/formatTime'
import { useResponsibleGamingPage } from '@/common/gaming-session/useResponsibleGamingPage'
import { useSessionTime } from '@/common/login-session/useSessionTime'
import { Link } from '@/design-system/components/Link'
import { IconSource } from '@/design-system/icons'
import { useLocale } from '@/i18n/useLocale'
import { useTranslation } from '@/i18n/useTranslation'
import { useAuthStore } from '@/login/useAuthStore'
import { OverlayFigure } from './OverlayFigure'

/** Above a game under the Dutch licence: the time, how long the player has been logged in, and the way to help. */
export function GamingSessionOverlayNL() {
  const { t } = useTranslation()
  const { code } = useLocale()
  const iconSize = useUnistyles().theme.spacing.gridSize(1.5)
  const isLoggedIn = useAuthStore(state => state.auth.isLoggedIn)
  const { currentTime, duration } = useSessionTime()
  const { hasPage, openPage } = useResponsibleGamingPage()

  return (
    <View style={styles.bar}>
      <OverlayFigure
        icon={IconSource.Clock}
        iconSize={iconSize}
        // The same time as on all other pages.
        text={formatTime(currentTime, SESSION_TIMER_REGION?.locale ?? code, {
          second: undefined,
          timeZone: SESSION_TIMER_REGION?.timeZone,
        })}
      />
      {isLoggedIn && (
        <OverlayFigure
          icon={IconSource.SignOutBold}
          iconSize={iconSize}
          text={formatDuration(duration, false)}
          accessibilityLabel={t('actionSheets.gamingSessionSummariesForLoginSession.sessionDurationLabel')}
        />
      )}
      {isLoggedIn && hasPage && (
        <Link typeStyle="subtitle2" onPress={openPage} style={styles.link}>
          {t('common.responsibleGamingLabel')}
        </Link>
      )}
    </View>
  )
}

const styles = StyleSheet.create(({ color, spacing: { gridSize } }) => ({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: gridSize(2),
    paddingHorizontal: gridSize(2),
    backgroundColor: color.surface['dark-constant'],
  },
  // High enough for a finger.
  link: { paddingVertical: gridSize(1.5), color: color.surface['white-constant'], textDecorationLine: 'none' },
}))
