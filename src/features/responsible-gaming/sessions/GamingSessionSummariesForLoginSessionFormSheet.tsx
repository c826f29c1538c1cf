import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { format } from '@/base/format/format'
import { formatDuration, toDuration } from '@/base/format/formatDuration'
import { useNow } from '@/base/time/useNow'
import { EmptyState } from '@/common/reads/EmptyState'
import { ReadContent } from '@/common/reads/ReadContent'
import { useAuthenticatedStartup } from '@/core/account/useAuthenticatedStartup'
import { useOwnScreen } from '@/core/screens/useOwnScreen'
import { ActivityIndicator } from '@/design-system/atoms/ActivityIndicator'
import { Button } from '@/design-system/atoms/Button'
import { Typography } from '@/design-system/atoms/Typography'
import { Card } from '@/design-system/components/Card'
import { FormSheetScrollView } from '@/design-system/components/FormSheetScrollView'
import { SheetFooter } from '@/design-system/components/SheetFooter'
import { IconSource } from '@/design-system/icons'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import { useTranslation } from '@/i18n/useTranslation'
import { FigureRow } from './FigureRow'
import { useLoginSessionSummaries } from './useLoginSessionSummaries'

/** Tells a player under the Spanish licence from time to time how the login session has gone so far. */
export function GamingSessionSummariesForLoginSessionFormSheet() {
  const { t } = useTranslation()
  const { appLanguage } = useAppLanguage()
  const { close } = useOwnScreen()
  const now = useNow(1000)
  const { startCurrentSession: startedAtSeconds, allowedGames } = useAuthenticatedStartup() ?? {}
  const summaries = useLoginSessionSummaries()

  const getTotal = (amount: 'totalWinAmount' | 'totalBetAmount') =>
    summaries.data
      ? format(
          summaries.data.reduce((total, game) => total + (game[amount] ?? 0), 0),
          appLanguage,
        )
      : '-'
  const duration = startedAtSeconds ? toDuration(now - startedAtSeconds * 1000) : undefined

  return (
    <FormSheetScrollView background="main-primary" androidMinHeight="none" contentContainerStyle={styles.content}>
      <View style={styles.header}>
        <Typography.Display4 role="heading" style={[styles.bold, styles.centred]}>
          {t('actionSheets.gamingSessionSummariesForLoginSession.loginSessionRecapTitle')}
        </Typography.Display4>
        <Typography.Subtitle1 type="secondary" style={styles.centred}>
          {t('actionSheets.gamingSessionSummariesForLoginSession.loginSessionRecapDescription')}
        </Typography.Subtitle1>
      </View>
      <ReadContent
        read={summaries}
        loader={<ActivityIndicator />}
        empty={
          <EmptyState
            icon={IconSource.FlyingSaucer}
            title={t('actionSheets.gamingSessionSummariesForLoginSession.emptyStateTitle')}
          />
        }
      >
        {games =>
          games.map(({ gameName, totalWinAmount = 0, totalBetAmount = 0 }) => (
            <Card key={gameName} enableGutters contentContainerStyle={styles.game}>
              <Typography.Subtitle1 style={styles.bold}>{gameName}</Typography.Subtitle1>
              <FigureRow
                label={t('actionSheets.gamingSessionSummariesForLoginSession.gameWinningsLabel')}
                value={format(totalWinAmount, appLanguage)}
              />
              <FigureRow
                label={t('actionSheets.gamingSessionSummariesForLoginSession.gameWagersLabel')}
                value={format(totalBetAmount, appLanguage)}
              />
            </Card>
          ))
        }
      </ReadContent>
      <SheetFooter>
        <View style={styles.totals}>
          <FigureRow
            label={t('actionSheets.gamingSessionSummariesForLoginSession.totalWinningsLabel')}
            value={getTotal('totalWinAmount')}
          />
          <FigureRow
            label={t('actionSheets.gamingSessionSummariesForLoginSession.totalBetsLabel')}
            value={getTotal('totalBetAmount')}
          />
          <FigureRow
            label={t('actionSheets.gamingSessionSummariesForLoginSession.sessionDurationLabel')}
            value={formatDuration(duration)}
          />
        </View>
        <Button
          title={
            allowedGames?.isAllowedToPlay === false
              ? t('common.controls.close')
              : t('actionSheets.gamingSessionSummariesForLoginSession.continuePlayingButton')
          }
          onPress={close}
        />
      </SheetFooter>
    </FormSheetScrollView>
  )
}

const styles = StyleSheet.create(({ color, spacing: { gridSize } }) => ({
  content: { gap: gridSize(1.5) },
  header: { gap: gridSize(0.5) },
  bold: { fontWeight: 'bold' },
  centred: { textAlign: 'center' },
  game: { gap: gridSize(0.5), backgroundColor: color.surface.secondary },
  totals: { gap: gridSize(0.5), marginBottom: gridSize(0.5) },
}))
