import { ErrorStateActions } from '@/common/reads/ErrorStateActions'
import { useTranslation } from '@/i18n/useTranslation'
import { CannotUseBalancesForGameErrorScreen } from './CannotUseBalancesForGameErrorScreen'
import { FullScreen } from './FullScreen'
import { isGameLaunchError } from './isGameLaunchError'
import { NotAllowedToPlayState } from './NotAllowedToPlayState'

type PlayGameErrorStateProps = {
  error: unknown
  /** Whether the game was running before. */
  wasRunning: boolean
  refetch: () => Promise<unknown>
  goBack: () => void
}

/** Shows instead of a game that did not start: the player's own reason, or that something went wrong. */
export function PlayGameErrorState({ error, wasRunning, refetch, goBack }: PlayGameErrorStateProps) {
  const { t } = useTranslation()

  if (!isGameLaunchError(error)) {
    return (
      <FullScreen>
        <ErrorStateActions
          header={t('games.playGame.errorStateHeader')}
          informationText={t('games.playGame.errorStateInformationText')}
          reload={wasRunning ? refetch : undefined}
          goBack={goBack}
        />
      </FullScreen>
    )
  }
  if (!error.canUseBalancesForGame) return <CannotUseBalancesForGameErrorScreen refetch={refetch} goBack={goBack} />
  return <NotAllowedToPlayState reasons={error.reasonsNotAllowedToPlay} refetch={refetch} goBack={goBack} />
}
