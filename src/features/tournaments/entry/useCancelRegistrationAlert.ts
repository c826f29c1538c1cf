import { useUnistyles } from 'react-native-unistyles'
import { useTranslation } from '@/i18n/useTranslation'
import { showAlert } from '@/platform/alert'
import type { MultiplierTournamentV2 } from '@/store/operations/multiplier-tournaments'
import { useTournamentDetails } from '../useTournamentDetails'
import { useMultiplierTournamentCancellation } from './useMultiplierTournamentCancellation'

/** Ends the player's participation once the player has confirmed it. */
export function useCancelRegistrationAlert(tournament: MultiplierTournamentV2) {
  const { t } = useTranslation()
  const { appearance } = useUnistyles().theme
  const { openDetails } = useTournamentDetails(tournament)
  const { run, isRunning } = useMultiplierTournamentCancellation(tournament)

  async function ask() {
    const answer = await showAlert({
      title: t('promo.tournaments.cancelRegisterMultiplierTournamentAlertTitle'),
      message: t('promo.tournaments.cancelRegisterMultiplierTournamentAlertMessage'),
      buttons: [
        {
          key: 'continue',
          label: t('promo.tournaments.cancelRegisterMultiplierTournamentAlertCancelButton'),
          isCancel: true,
          isPreferred: true,
        },
        { key: 'end', label: t('promo.tournaments.cancelRegisterMultiplierTournamentAlertConfirmButton') },
      ],
      isCancelable: true,
      appearance,
    })
    if (answer === 'continue') openDetails()
    if (answer === 'end') await run()
  }
  return { ask, isRunning }
}
