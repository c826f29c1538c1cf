import { formatDuration } from 'date-fns/formatDuration'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { useBalance } from '@/core/account/useBalance'
import { format } from '@/core/base/format'
import { useAppLanguage } from '@/core/base/useAppLanguage'
import { useLocale } from '@/core/base/useLocale'
import { useOwnScreen } from '@/core/screens/useOwnScreen'
import { useParams } from '@/core/screens/useParams'
import { useWrite } from '@/core/writing/useWrite'
import { Button } from '@/design-system/atoms/Button'
import { Typography } from '@/design-system/atoms/Typography'
import { FormSheetScrollView } from '@/design-system/components/FormSheetScrollView'
import { useTranslation } from '@/i18n/useTranslation'
import { useInitializeGamingSession } from '@/store/api/gaming-sessions'

const TIME_LIMIT = 3600
const NOTIFICATION_PERIOD = 900
const LOSS_SHARE = 0.25

/** Opens the gaming session that the Spanish licence demands before play. */
export function GamingSessionFormSheet() {
  const { t } = useTranslation()
  const params = useParams('GamingSessionFormSheet')
  const { close } = useOwnScreen()
  const { appLanguage } = useAppLanguage()
  const locale = useLocale()
  const { data: balance } = useBalance()
  const { mutateAsync } = useInitializeGamingSession()
  const lossLimit = Math.round((balance?.grandTotal ?? 0) * LOSS_SHARE * 100) / 100

  const { run, isRunning } = useWrite({
    run: () =>
      mutateAsync({
        data: {
          dgojGamingSessionRestrictions: { timeLimit: TIME_LIMIT, notificationPeriod: NOTIFICATION_PERIOD, lossLimit },
        },
      }),
    onSuccess() {
      close()
      params?.onSuccess?.()
    },
    toastId: 'GamingSessionToast',
    refusal: {
      group: 'actionSheets.gamingSessionOverview.gamingSessionErrorType',
      general: 'actionSheets.gamingSessionOverview.gamingSessionErrorType.genericError',
    },
  })

  const choices = [
    [t('actionSheets.gamingSession.timeLimit'), formatDuration({ hours: TIME_LIMIT / 3600 }, { locale })],
    [
      t('actionSheets.gamingSession.notificationFrequency'),
      formatDuration({ minutes: NOTIFICATION_PERIOD / 60 }, { locale }),
    ],
    [t('actionSheets.gamingSession.lossLimit'), format(lossLimit, appLanguage)],
  ]
  return (
    <FormSheetScrollView background="main-primary" contentContainerStyle={styles.content}>
      <Typography.Display4 role="heading" style={styles.bold}>
        {t('actionSheets.gamingSession.title')}
      </Typography.Display4>
      <Typography.Subtitle1 type="secondary">{t('actionSheets.gamingSession.description')}</Typography.Subtitle1>
      {choices.map(([question, answer]) => (
        <View key={question} style={styles.choice}>
          <Typography.Subtitle1 type="secondary">{question}</Typography.Subtitle1>
          <Typography.Display5 style={styles.bold}>{answer}</Typography.Display5>
        </View>
      ))}
      <Button
        title={t('actionSheets.gamingSession.startGamingSession')}
        loading={isRunning}
        disabled={!balance}
        onPress={() => run()}
      />
    </FormSheetScrollView>
  )
}

const styles = StyleSheet.create(({ color, radius, spacing: { gridSize } }) => ({
  content: { gap: gridSize(2) },
  bold: { fontWeight: 'bold' },
  choice: { gap: gridSize(0.5), padding: gridSize(2), borderRadius: radius.brand, backgroundColor: color.surface.root },
}))
