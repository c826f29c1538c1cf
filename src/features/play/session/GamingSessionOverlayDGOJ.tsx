import { useNavigation } from '@react-navigation/native'
import { useWindowDimensions, View } from 'react-native'
import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import { format } from '@/base/format/format'
import { formatDuration, toDuration } from '@/base/format/formatDuration'
import { formatTime } from '@/base/format/formatTime'
import { usePollCurrentGamingSession } from '@/common/gaming-session/usePollCurrentGamingSession'
import { Button } from '@/design-system/atoms/Button'
import { Typography } from '@/design-system/atoms/Typography'
import { IconSource } from '@/design-system/icons'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import { useLocale } from '@/i18n/useLocale'
import { useTranslation } from '@/i18n/useTranslation'
import { useAuthStore } from '@/login/useAuthStore'
import { breakpoints } from '@/theme'
import { runningDigits } from '@/theme/typography'
import { OverlayFigure } from './OverlayFigure'
import { useGamingSessionNotifications } from './useGamingSessionNotifications'

type GamingSessionOverlayDGOJProps = { handleGamingSessionTerminationByUser: () => void }

/** Above a game under the Spanish licence: how the gaming session stands, and the way to end it. */
export function GamingSessionOverlayDGOJ({ handleGamingSessionTerminationByUser }: GamingSessionOverlayDGOJProps) {
  const { t } = useTranslation()
  const { code } = useLocale()
  const navigation = useNavigation()
  const isLoggedIn = useAuthStore(state => state.auth.isLoggedIn)
  const isNarrow = useWindowDimensions().width <= breakpoints.regular.max['device-width'].xs
  const session = usePollCurrentGamingSession()
  useGamingSessionNotifications()
  if (!isLoggedIn) return null

  const time = (
    <Typography.Subtitle1 style={styles.time}>
      {formatTime(session.now, code, { second: undefined })}
    </Typography.Subtitle1>
  )
  const button = (
    <Button
      mini
      type="tertiary"
      title={t('common.createNewGamingSession')}
      titleStyle={styles.buttonTitle}
      style={styles.button}
      onPress={() => navigation.navigate('GamingSessionOverviewFormSheet', { handleGamingSessionTerminationByUser })}
    />
  )
  if (isNarrow)
    return (
      <View style={styles.bar}>
        <View style={styles.row}>
          {time}
          {button}
        </View>
        <Figures {...session} />
      </View>
    )
  return (
    <View style={[styles.bar, styles.row]}>
      {time}
      <Figures {...session} />
      {button}
    </View>
  )
}

function Figures(session: ReturnType<typeof usePollCurrentGamingSession>) {
  const { t } = useTranslation()
  const { appLanguage } = useAppLanguage()
  const iconSize = useUnistyles().theme.spacing.gridSize(2)
  const { amountBet, amountWon, sessionBalance, remainingAmount, startTime, now, readAtMs } = session
  const amounts = [
    { icon: IconSource.CoinsMinus, amount: amountBet, label: t('games.gamingSessionDetails.betsLabel') },
    { icon: IconSource.CoinsPlus, amount: amountWon, label: t('games.gamingSessionDetails.winsLabel') },
    {
      icon: IconSource.CoinVertical,
      amount: sessionBalance,
      label: t('games.gamingSessionDetails.sessionBalanceLabel'),
    },
    { icon: IconSource.Wallet, amount: remainingAmount, label: t('games.gamingSessionDetails.remainingLabel') },
  ]
  return (
    <View style={styles.figures}>
      {amounts.map(({ icon, amount, label }) => (
        <View key={icon} style={styles.figure}>
          <OverlayFigure
            bold
            icon={icon}
            iconSize={iconSize}
            // The amounts are unknown until the session has been read.
            text={readAtMs ? format(amount, appLanguage) : '…'}
            accessibilityLabel={label}
          />
        </View>
      ))}
      {!!startTime && (
        <View style={styles.figure}>
          <OverlayFigure
            bold
            icon={IconSource.Clock}
            iconSize={iconSize}
            text={formatDuration(toDuration(now - startTime * 1000))}
            accessibilityLabel={t('common.sessionTimer.durationLabel')}
          />
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create(({ color, spacing: { gridSize } }) => ({
  bar: {
    paddingVertical: gridSize(0.5),
    paddingHorizontal: gridSize(2),
    backgroundColor: color.surface['dark-constant'],
  },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: gridSize(2) },
  time: { color: color.surface['white-constant'], ...runningDigits },
  // The margin lines up the button's text with the edge of the bar's content.
  button: { marginRight: -gridSize(2) },
  buttonTitle: { color: color.text['success-primary'] },
  // Each figure has a line on its left. That of the first in a row falls outside of the box.
  figures: { flexShrink: 1, flexDirection: 'row', flexWrap: 'wrap', overflow: 'hidden' },
  figure: {
    flexGrow: 1,
    alignItems: 'center',
    marginLeft: -1,
    marginVertical: gridSize(0.5),
    paddingHorizontal: gridSize(0.5),
    borderLeftWidth: 1,
    borderColor: color.border['divider-light'],
  },
}))
