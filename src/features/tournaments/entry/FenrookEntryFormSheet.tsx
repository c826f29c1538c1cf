import { type InvalidateOptions, type QueryClient, useQueryClient } from '@tanstack/react-query'
import { useEffect, useEffectEvent } from 'react'
import { StyleSheet } from 'react-native-unistyles'
import { getNow } from '@/base/time/clock'
import { useNow } from '@/base/time/useNow'
import { useGetReasonsNotAllowedToPlayLabel } from '@/common/play/useGetReasonsNotAllowedToPlayLabel'
import { Alert } from '@/common/sheets/Alert'
import { refreshMoney } from '@/core/reading/refreshes'
import { useFreshTerms } from '@/core/reading/useFreshTerms'
import { useOwnScreen } from '@/core/screens/useOwnScreen'
import { useParams } from '@/core/screens/useParams'
import { showPlayerToast } from '@/core/session/showPlayerToast'
import { FormSheetScrollView } from '@/design-system/components/FormSheetScrollView'
import { TextTimer } from '@/design-system/components/TextTimer'
import { useTranslation } from '@/i18n/useTranslation'
import { getGetAuthenticatedStartupQueryKey } from '@/store/api/authentication'
import { getGetFenrookTournamentV2QueryKey, useGetFenrookTournamentV2 } from '@/store/api/fenrook-tournaments'
import type { AuthenticatedStartup } from '@/store/operations/authentication'
import { useTournamentPhase } from '../useTournamentPhase'
import { useFenrookEntry } from './useFenrookEntry'
import { useFenrookQuestion } from './useFenrookQuestion'
import { FENROOK_TOAST_ID, useFenrookRegistration } from './useFenrookRegistration'

/** Who buys an entry later than that must know how little can still be played. */
const NEAR_END_MS = 10 * 60_000

/** The question before an entry is bought, or what stands in its way. It closes once there is nothing left to ask. */
export function FenrookEntryFormSheet() {
  const { t } = useTranslation()
  const client = useQueryClient()
  const { close } = useOwnScreen()
  const { tournament: opened } = useParams('FenrookEntryFormSheet')
  const tournament = useGetFenrookTournamentV2(opened.id).data ?? opened
  const entry = useFenrookEntry(tournament)

  const refresh = (client: QueryClient, options?: InvalidateOptions) =>
    Promise.all([
      refreshMoney(client, options),
      client.invalidateQueries({ queryKey: getGetFenrookTournamentV2QueryKey(opened.id) }, options),
      client.invalidateQueries({ queryKey: getGetAuthenticatedStartupQueryKey() }, options),
    ])
  const areTermsAsShown = useFreshTerms([entry.question, entry.availability.price], refresh, [tournament.end * 1000])
  const getReasonsLabel = useGetReasonsNotAllowedToPlayLabel()

  /** The permission of the first press may be old: a break that began elsewhere would cost the player the entry. */
  async function mayEnter() {
    if (!(await areTermsAsShown())) return false
    const startup = client.getQueryData<AuthenticatedStartup>(getGetAuthenticatedStartupQueryKey())
    if (startup?.allowedGames?.isAllowedToPlay !== false) return true
    const reason = getReasonsLabel(startup.allowedGames.reasonsNotAllowedToPlay)
    const description = t('promo.tournaments.notAllowedToPlayErrorMessage', { reason })
    showPlayerToast({ id: FENROOK_TOAST_ID, description, type: 'error' })
    void close()
    return false
  }
  const { run: enter, isRunning } = useFenrookRegistration(tournament, mayEnter)
  const question = useFenrookQuestion(tournament, entry, () => enter())

  const phase = useTournamentPhase(tournament)
  const nearAt = tournament.end * 1000 - NEAR_END_MS
  const isEndNear = useNow(undefined, nearAt) >= nearAt
  const isOver = phase !== 'Active' || !question
  const leave = useEffectEvent(() => {
    void close()
    // A read at its end may have taken the question away just before.
    if (getNow() >= tournament.end * 1000)
      showPlayerToast({ id: FENROOK_TOAST_ID, description: t('promo.tournaments.endedMessage'), type: 'info' })
  })
  useEffect(() => {
    if (isOver) leave()
  }, [isOver])

  return (
    <FormSheetScrollView background="main-primary" androidMinHeight="none">
      {question && (
        <Alert onPressConfirm={close} onPressCancel={close} isLoading={isRunning} isRevocable {...question}>
          {isEndNear && (
            <TextTimer
              date={tournament.end * 1000}
              label={t('promo.tournaments.endsInTimerCaption')}
              style={styles.timer}
            />
          )}
        </Alert>
      )}
    </FormSheetScrollView>
  )
}

const styles = StyleSheet.create({ timer: { justifyContent: 'center' } })
