import { useGetReasonsNotAllowedToPlayLabel } from '@/common/play/useGetReasonsNotAllowedToPlayLabel'
import { ErrorStateActions } from '@/common/reads/ErrorStateActions'
import { useTranslation } from '@/i18n/useTranslation'
import { CannotUseBalancesForGameErrorScreen } from './CannotUseBalancesForGameErrorScreen'
import { FullScreen } from './FullScreen'
import { isGameLaunchError } from './isGameLaunchError'

type PlayGameErrorStateProps = { error: unknown; refetch: () => Promise<unknown>; goBack: () => void }

/** Shows instead of a game that did not start: the player's own reason, or that something went wrong. */
export function PlayGameErrorState({ error, refetch, goBack }: PlayGameErrorStateProps) {
  const { t } = useTranslation()
  const getReasonsLabel = useGetReasonsNotAllowedToPlayLabel()
  const header = t('games.playGame.errorStateHeader')

  if (!isGameLaunchError(error)) {
    return (
      <FullScreen>
        <ErrorStateActions
          header={header}
          informationText={t('games.playGame.errorStateInformationText')}
          goBack={goBack}
        />
      </FullScreen>
    )
  }
  if (!error.canUseBalancesForGame) return <CannotUseBalancesForGameErrorScreen refetch={refetch} goBack={goBack} />
  const reason = getReasonsLabel(error.reasonsNotAllowedToPlay)
  return (
    <FullScreen>
      <ErrorStateActions
        header={header}
        informationText={t('games.playGame.errorStateInformationTextNotAllowedToPlay', { reason })}
        reload={refetch}
        goBack={goBack}
      />
    </FullScreen>
  )
}
