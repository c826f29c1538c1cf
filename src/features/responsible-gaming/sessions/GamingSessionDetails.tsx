import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { format } from '@/base/format/format'
import { formatTime } from '@/base/format/formatTime'
import type { usePollCurrentGamingSession } from '@/common/gaming-session/usePollCurrentGamingSession'
import { Typography } from '@/design-system/atoms/Typography'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import { useLocale } from '@/i18n/useLocale'
import { useTranslation } from '@/i18n/useTranslation'
import { FigureRow } from './FigureRow'

type Running = ReturnType<typeof usePollCurrentGamingSession>
type Ended = { amountBet?: number; amountWon?: number; sessionBalance: number }
type GamingSessionDetailsProps =
  | { summarizeDetails?: false; gamingSessionDetails: Running }
  /** For an ended session, which lacks some figures of a running one. */
  | { summarizeDetails: true; gamingSessionDetails: Ended }

/** What was bet and won in a gaming session, and for a running one what is left of it. */
export function GamingSessionDetails(props: GamingSessionDetailsProps) {
  const { t } = useTranslation()
  const { appLanguage } = useAppLanguage()
  const { amountBet = 0, amountWon = 0, sessionBalance } = props.gamingSessionDetails
  const isKnown = props.summarizeDetails || !!props.gamingSessionDetails.readAtMs
  const toMoney = (amount: number) => (isKnown ? format(amount, appLanguage) : '…')

  return (
    <View style={styles.column}>
      <Typography.Display6 role="heading" style={styles.title}>
        {t('games.gamingSessionDetails.sessionSummaryTitle')}
      </Typography.Display6>
      <FigureRow label={t('games.gamingSessionDetails.betsLabel')} value={toMoney(amountBet)} />
      <FigureRow label={t('games.gamingSessionDetails.winsLabel')} value={toMoney(amountWon)} />
      <FigureRow label={t('games.gamingSessionDetails.sessionBalanceLabel')} value={toMoney(sessionBalance)} />
      {!props.summarizeDetails && <RunningSession {...props.gamingSessionDetails} />}
    </View>
  )
}

function RunningSession({ remainingAmount, startTime, endTime, readAtMs }: Running) {
  const { t } = useTranslation()
  const { appLanguage } = useAppLanguage()
  const { code } = useLocale()
  // Figures that could not be read anew keep the time of the last answer.
  const times = [
    { label: t('games.gamingSessionDetails.lastUpdateGamingSessionLabel'), timeMs: readAtMs },
    { label: t('games.gamingSessionDetails.startGamingSessionLabel'), timeMs: startTime * 1000 },
    { label: t('games.gamingSessionDetails.endGamingSessionLabel'), timeMs: endTime * 1000 },
  ]
  return (
    <>
      <FigureRow
        label={t('games.gamingSessionDetails.remainingLabel')}
        value={readAtMs ? format(remainingAmount, appLanguage) : '…'}
      />
      {times.map(({ label, timeMs }) => (
        <FigureRow key={label} label={label} value={timeMs ? formatTime(timeMs, code) : '-'} />
      ))}
    </>
  )
}

const styles = StyleSheet.create(({ color, radius, spacing: { gridSize } }) => ({
  column: { gap: gridSize(), padding: gridSize(2), borderRadius: radius.brand, backgroundColor: color.surface.root },
  title: { fontWeight: 'bold' },
}))
