import { useAuthStore } from '@/core/session/useAuthStore'
import { Button } from '@/design-system/atoms/Button'
import { useTranslation } from '@/i18n/useTranslation'
import type { FenrookTournamentV2 } from '@/store/records/fenrook-tournaments'
import { useTournamentDetails } from '../useTournamentDetails'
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
  const { openDetails } = useTournamentDetails(tournament)
  const { title, isPending, isLoading, reload, onPress, canNotRegister } = useFenrookRegistrationFlow(tournament)

  if (!isLoggedIn) return <LogInButton />
  if (reload) return <ReloadButton reload={reload} />
  if (title || isLoading) return <Button title={title} loading={isPending || isLoading} onPress={onPress} />
  if (hideShowDetailsButton || (hideShowDetailsWhenCannotRegister && canNotRegister)) return null
  return <Button type="secondary" title={t('promo.tournaments.showDetailsButton')} onPress={openDetails} />
}
