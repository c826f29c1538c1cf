import { Button } from '@/design-system/atoms/Button'
import { useTranslation } from '@/i18n/useTranslation'
import { useAuthStore } from '@/login/useAuthStore'
import type { FenrookTournamentV2 } from '@/store/operations/fenrook-tournaments'
import { useTournamentDetails } from '../useTournamentDetails'
import { useTournamentPhase } from '../useTournamentPhase'
import { ClosedEntry } from './ClosedEntry'
import { LogInButton } from './LogInButton'
import { ReloadButton } from './ReloadButton'
import type { TournamentButtonsProps } from './TournamentButtons'
import { useFenrookRegistrationFlow } from './useFenrookRegistrationFlow'

export function FenrookTournamentPlayButton({
  tournament,
  hideShowDetailsButton,
  hideShowDetailsWhenCannotRegister,
}: TournamentButtonsProps<FenrookTournamentV2>) {
  const { t } = useTranslation()
  const isLoggedIn = useAuthStore(state => state.auth.isLoggedIn)
  const phase = useTournamentPhase(tournament)
  const { openDetails } = useTournamentDetails(tournament)
  const { title, isPending, isLoading, reload, onPress, status } = useFenrookRegistrationFlow(tournament)

  if (!isLoggedIn) return <LogInButton />
  // After the end nothing is sold, whatever was read before.
  if (phase === 'Active') {
    if (reload) return <ReloadButton reload={reload} />
    if (title || isLoading) return <Button title={title} loading={isPending || isLoading} onPress={onPress} />
  }
  const isClosed = phase === 'Finished' || status?.registrationStatus === 'CanNotRegister'
  if (hideShowDetailsButton || (hideShowDetailsWhenCannotRegister && isClosed))
    return phase === 'Active' ? <ClosedEntry status={status} /> : null
  return <Button type="secondary" title={t('promo.tournaments.showDetailsButton')} onPress={openDetails} />
}
