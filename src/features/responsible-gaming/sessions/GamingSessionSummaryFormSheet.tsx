import { useNavigationState } from '@react-navigation/native'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { useGamingSession } from '@/common/gaming-session/useGamingSession'
import { ReadContent } from '@/common/reads/ReadContent'
import { useIsOnBreak } from '@/core/account/useAuthenticatedStartup'
import { resetTo } from '@/core/links/navigationRef'
import { mapRead } from '@/core/reading/mapRead'
import { useCloseWhen } from '@/core/screens/useCloseWhen'
import { useOwnScreen } from '@/core/screens/useOwnScreen'
import { ActivityIndicator } from '@/design-system/atoms/ActivityIndicator'
import { Button } from '@/design-system/atoms/Button'
import { Typography } from '@/design-system/atoms/Typography'
import { FormSheetScrollView } from '@/design-system/components/FormSheetScrollView'
import { SheetFooter } from '@/design-system/components/SheetFooter'
import { useAnnouncement } from '@/design-system/hooks/useAnnouncement'
import { useTranslation } from '@/i18n/useTranslation'
import { useAuthStore } from '@/login/useAuthStore'
import { BlockedSessionsNote } from './BlockedSessionsNote'
import { GamingSessionDetails } from './GamingSessionDetails'
import { useGetPreviousGamingSession } from './useGetPreviousGamingSession'

/** Tells how the gaming session went that has just ended. Above a game it offers another, unless the player has blocked that. */
export function GamingSessionSummaryFormSheet() {
  const { t } = useTranslation()
  const { close, replace } = useOwnScreen()
  // Above anything else, such as a payment, these ways on would close it.
  const isAboveGame = useNavigationState(({ routes }) => routes.at(-2)?.name === 'PlayGame')
  useAnnouncement(t('actionSheets.gamingSessionSummary.summaryDescription'))
  const session = useGamingSession()
  const { previousGamingSession, isRestrictedByPreviousSession } = useGetPreviousGamingSession()
  const isOnBreak = useIsOnBreak()
  useCloseWhen(!useAuthStore(state => state.auth.isLoggedIn))

  return (
    <FormSheetScrollView background="main-primary" androidMinHeight="none" contentContainerStyle={styles.content}>
      <View style={styles.header}>
        <Typography.Display4 role="heading" style={styles.title}>
          {t('actionSheets.gamingSessionSummary.summaryTitle')}
        </Typography.Display4>
        <Typography.Subtitle1 type="secondary" style={styles.centred}>
          {t('actionSheets.gamingSessionSummary.summaryDescription')}
        </Typography.Subtitle1>
      </View>
      <ReadContent
        read={mapRead(session, answer => answer.dgojGamingSessionOverview?.previous ?? null)}
        loader={<ActivityIndicator />}
      >
        {({ currentState, endBalance }) => (
          <GamingSessionDetails
            summarizeDetails
            gamingSessionDetails={{ ...currentState, sessionBalance: endBalance }}
          />
        )}
      </ReadContent>
      <BlockedSessionsNote />
      <SheetFooter>
        {isAboveGame && previousGamingSession && !isRestrictedByPreviousSession && !isOnBreak && (
          <Button
            title={t('actionSheets.gamingSessionSummary.newSessionButton')}
            onPress={() => replace('GamingSessionFormSheet')}
          />
        )}
        {isAboveGame ? (
          <Button
            type="secondary"
            title={t('actionSheets.gamingSessionSummary.backToHomeButton')}
            onPress={() => resetTo({ name: 'Root' })}
          />
        ) : (
          <Button title={t('common.controls.close')} onPress={close} />
        )}
      </SheetFooter>
    </FormSheetScrollView>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  content: { gap: gridSize(2) },
  header: { gap: gridSize(0.5) },
  title: { fontWeight: 'bold', textAlign: 'center' },
  centred: { textAlign: 'center' },
}))
