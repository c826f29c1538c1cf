import type { QueryClient } from '@tanstack/react-query'
import { useCallback } from 'react'
import { config } from '@/brands/config'
import { UserAuthenticationWrapper } from '@/common/account/UserAuthenticationWrapper'
import { refreshMoney } from '@/core/reading/refreshes'
import { useOwnScreen } from '@/core/screens/useOwnScreen'
import { useParams } from '@/core/screens/useParams'
import { useTellTournamentEnd } from '@/features/tournaments/useTellTournamentEnd'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import {
  getGetFenrookTournamentRankingInfiniteQueryKey,
  getPlayFenrookTournamentQueryKey,
  usePlayFenrookTournamentHook,
} from '@/store/api/tournament-play'
import { LaunchedPage } from './LaunchedPage'
import { PlayedAlone } from './PlayedAlone'
import { PlayedWhileAllowed } from './PlayedWhileAllowed'

/** Plays a tournament on its own page. */
export const PlayTournamentScreenWithAuthentication = () => (
  <UserAuthenticationWrapper>
    <PlayedWhileAllowed>
      <PlayedAlone>
        <PlayTournament />
      </PlayedAlone>
    </PlayedWhileAllowed>
  </UserAuthenticationWrapper>
)

function PlayTournament() {
  const { tournamentId } = useParams('PlayTournament')
  const { appLanguage: language } = useAppLanguage()
  const { close } = useOwnScreen()
  useTellTournamentEnd(Number(tournamentId))
  const launch = usePlayFenrookTournamentHook()
  const body = { tournamentId }
  const params = { language, exitUrl: `https://${config.HOSTNAME}` }
  const refresh = useCallback(
    (client: QueryClient) => {
      void refreshMoney(client)
      void client.invalidateQueries({ queryKey: getGetFenrookTournamentRankingInfiniteQueryKey(tournamentId) })
    },
    [tournamentId],
  )

  return (
    <LaunchedPage
      keyPrefix="promo.tournaments.playTournament"
      queryKey={getPlayFenrookTournamentQueryKey(body, params)}
      launch={request => launch(body, params, request)}
      refresh={refresh}
      background="black"
      goBack={close}
    />
  )
}
