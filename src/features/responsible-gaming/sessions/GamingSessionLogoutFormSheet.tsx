import { Fragment } from 'react'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { ELogoutMethod } from '@/base/enums'
import { format } from '@/base/format/format'
import { useAction } from '@/base/useAction'
import { EmptyState } from '@/common/reads/EmptyState'
import { ReadContent } from '@/common/reads/ReadContent'
import { useLogout } from '@/core/session/useLogout'
import { ActivityIndicator } from '@/design-system/atoms/ActivityIndicator'
import { Button } from '@/design-system/atoms/Button'
import { Divider } from '@/design-system/atoms/Divider'
import { Typography } from '@/design-system/atoms/Typography'
import { FormSheetScrollView } from '@/design-system/components/FormSheetScrollView'
import { SheetFooter } from '@/design-system/components/SheetFooter'
import { IconSource } from '@/design-system/icons'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import { useTranslation } from '@/i18n/useTranslation'
import type { GameSessionSummary } from '@/store/operations/game-session-summaries'
import { runningDigits } from '@/theme/typography'
import { useCountDown } from './useCountDown'
import { useLoginSessionSummaries } from './useLoginSessionSummaries'
import { useLogoutOnClose } from './useLogoutOnClose'

/** The Spanish licence wants a player to see what was bet and won before leaving. */
export function GamingSessionLogoutFormSheet() {
  const { t } = useTranslation()
  const { fullLogout } = useLogout()
  const summaries = useLoginSessionSummaries()
  const { run: logOut, isRunning } = useAction({ run: () => fullLogout(ELogoutMethod.UserAction), onError: () => {} })
  const countDown = useCountDown(logOut)
  useLogoutOnClose()

  return (
    <FormSheetScrollView androidMinHeight="none" contentContainerStyle={styles.content}>
      <View style={styles.header}>
        <Typography.Display4 role="heading" style={styles.title}>
          {t('actionSheets.gamingSessionLogout.title')}
        </Typography.Display4>
        <Typography.Subtitle1 role="timer" style={styles.countDown}>
          {t('actionSheets.gamingSessionLogout.youWillBeLoggedOutLabel', { countDown })}
        </Typography.Subtitle1>
      </View>
      <ReadContent
        read={summaries}
        loader={<ActivityIndicator />}
        empty={
          <EmptyState icon={IconSource.FlyingSaucer} title={t('actionSheets.gamingSessionLogout.emptyStateTitle')} />
        }
      >
        {games => <GamesTable games={games} />}
      </ReadContent>
      <SheetFooter>
        <Button
          type="secondary"
          iconLeft={IconSource.ArrowUUpLeft}
          title={t('actionSheets.gamingSessionLogout.logoutButton')}
          loading={isRunning}
          onPress={() => logOut()}
        />
      </SheetFooter>
    </FormSheetScrollView>
  )
}

function GamesTable({ games }: { games: GameSessionSummary[] }) {
  const { t } = useTranslation()
  const { appLanguage } = useAppLanguage()
  const header = [
    t('actionSheets.gamingSessionLogout.gameLabel'),
    t('actionSheets.gamingSessionLogout.winningsLabel'),
    t('actionSheets.gamingSessionLogout.wagersLabel'),
  ]
  const rows = games.map(({ gameName, totalWinAmount = 0, totalBetAmount = 0 }) => [
    gameName,
    format(totalWinAmount, appLanguage),
    format(totalBetAmount, appLanguage),
  ])
  return (
    <View>
      {[header, ...rows].map((cells, row) => (
        <Fragment key={row}>
          <View style={styles.row}>
            {cells.map((text, column) => (
              <Typography.Subtitle1 key={column} style={styles.cell}>
                {text}
              </Typography.Subtitle1>
            ))}
          </View>
          <Divider />
        </Fragment>
      ))}
    </View>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  content: { gap: gridSize(2) },
  header: { gap: gridSize() },
  title: { fontWeight: 'bold', textAlign: 'center' },
  countDown: { ...runningDigits, fontWeight: 'bold', textAlign: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', gap: gridSize(), paddingVertical: gridSize(1.5) },
  cell: { flex: 1, fontWeight: 'bold', textAlign: 'center' },
}))
