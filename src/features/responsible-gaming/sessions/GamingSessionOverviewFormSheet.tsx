import { StyleSheet } from 'react-native-unistyles'
import { GAMING_SESSION_REFUSAL, getSessionId } from '@/common/gaming-session/gamingSession'
import { useGamingSession } from '@/common/gaming-session/useGamingSession'
import { usePollCurrentGamingSession } from '@/common/gaming-session/usePollCurrentGamingSession'
import { resetTo } from '@/core/links/navigationRef'
import { type Refresh, useRefreshInFront } from '@/core/reading/useRefreshInFront'
import { useCloseWhen } from '@/core/screens/useCloseWhen'
import { useOwnScreen } from '@/core/screens/useOwnScreen'
import { useParams } from '@/core/screens/useParams'
import { useWrite } from '@/core/writing/useWrite'
import { Button } from '@/design-system/atoms/Button'
import { Typography } from '@/design-system/atoms/Typography'
import { FormSheetScrollView } from '@/design-system/components/FormSheetScrollView'
import { Note } from '@/design-system/components/Note'
import { SheetFooter } from '@/design-system/components/SheetFooter'
import { useSystemBarsStyle } from '@/design-system/hooks/useSystemBarsStyle'
import { useFormatMoment } from '@/i18n/useFormatMoment'
import { useTranslation } from '@/i18n/useTranslation'
import { useAuthStore } from '@/login/useAuthStore'
import { device } from '@/platform/device'
import {
  getGetActiveGamingSessionQueryKey,
  useGetActiveGamingSessionHook,
  useTerminateGamingSessionHook,
} from '@/store/api/gaming-sessions'
import { hasNone } from '@/store/helpers/nothing'
import { GamingSessionDetails } from './GamingSessionDetails'

const refreshSession: Refresh = (client, options) =>
  client.invalidateQueries({ queryKey: getGetActiveGamingSessionQueryKey() }, options)

/** How the running gaming session stands, with the way to end it. It may run on another device. */
export function GamingSessionOverviewFormSheet() {
  const { t } = useTranslation()
  const { activeGamingSessionExistsOnDifferentDevice: isElsewhere, handleGamingSessionTerminationByUser } =
    useParams('GamingSessionOverviewFormSheet') ?? {}
  const formatMoment = useFormatMoment()
  const { close } = useOwnScreen()
  const session = usePollCurrentGamingSession()
  const { data, refetch } = useGamingSession()
  const terminate = useTerminateGamingSessionHook()
  const readSession = useGetActiveGamingSessionHook()
  useSystemBarsStyle({ hidden: true })

  const overview = data?.dgojGamingSessionOverview
  const active = overview?.active
  const sessionId = active && getSessionId(active)
  useRefreshInFront(refreshSession)

  /** The back end ends whichever session runs, and this one may have given way to the next on another device. */
  async function isStillRunning() {
    const current = (await refetch()).data?.dgojGamingSessionOverview?.active
    return !!current && getSessionId(current) === sessionId
  }
  const { run: endSession, isRunning } = useWrite({
    changes: ['gamingSession'],
    guard: isStillRunning,
    run: () => terminate(),
    lookUp: { find: async () => hasNone((await readSession()).dgojGamingSessionOverview, 'active') },
    onSuccess: () => handleGamingSessionTerminationByUser?.(),
    toastId: 'GamingSessionToast',
    refusal: GAMING_SESSION_REFUSAL,
    refresh: refreshSession,
  })
  const pauseSeconds = Number(active?.restrictions?.nextSessionRestriction ?? 0)

  // However the session ends, the sheet closes once that is known, and the screen below shows what follows.
  const hasMoved = !isElsewhere && !!active?.deviceId && active.deviceId !== device.id
  const isGone = (hasNone(overview, 'active') || hasMoved) && !isRunning
  const isLoggedIn = useAuthStore(state => state.auth.isLoggedIn)
  useCloseWhen(!isLoggedIn || isGone)

  return (
    <FormSheetScrollView background="main-primary" androidMinHeight="none" contentContainerStyle={styles.content}>
      <Typography.Display4 role="heading" style={styles.title}>
        {t(
          isElsewhere
            ? 'actionSheets.gamingSessionOverview.activeGamingSessionFoundTitle'
            : 'actionSheets.gamingSessionOverview.currentGamingSessionTitle',
        )}
      </Typography.Display4>
      {/* The session may be over before the answer to its end is here. */}
      {!!session.startTime && <GamingSessionDetails gamingSessionDetails={session} />}
      {pauseSeconds > 0 && (
        <Note
          variant="warning"
          description={t('actionSheets.gamingSessionOverview.blockAfterEndNote', {
            date: formatMoment(session.now / 1000 + pauseSeconds)!,
          })}
        />
      )}
      <SheetFooter>
        {isElsewhere ? (
          <Button
            title={t('actionSheets.gamingSessionOverview.closeGameButton')}
            disabled={isRunning}
            onPress={() => resetTo({ name: 'Root' })}
          />
        ) : (
          <Button
            title={t('actionSheets.gamingSessionOverview.continueGamingSessionButton')}
            disabled={isRunning}
            onPress={close}
          />
        )}
        <Button
          type="secondary"
          title={t('actionSheets.gamingSessionOverview.endGamingSessionButton')}
          loading={isRunning}
          onPress={() => endSession()}
        />
      </SheetFooter>
    </FormSheetScrollView>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  content: { gap: gridSize(2) },
  title: { fontWeight: 'bold' },
}))
